// The sounds of the start page: quizzes, chests and pets.
import { cow, dog, donkey, kitten, purr } from './kit/animals.ts';
import { buzzer, chestOfCoins, chime, fanfare, rightAnswer, wrongAnswer } from './kit/effects/rewards.ts';
import { pop, whoosh } from './kit/effects/touch.ts';
import type { PageSounds } from './kit/page.ts';
import { blend } from './kit/wave.ts';

export const sounds: PageSounds = {
  soundWin: { file: 'sound/win.mp3', class: 'answer', recipe: rightAnswer },
  soundLose: { file: 'sound/lose.mp3', class: 'answer', recipe: wrongAnswer },
  trivia_right: {
    file: 'sound/trivia_right.mp3',
    class: 'answer',
    recipe: () =>
      blend(
        [chime('vibraphone', 'c5 e5 g5 c6', 0.09, 0.9)],
        [chime('glockenspiel', 'r:3 c7 g6 c7', 0.09, 0.6), 0.4],
      ),
  },
  trivia_wrong: { file: 'sound/trivia_wrong.mp3', class: 'answer', recipe: () => buzzer(0.6) },
  tsShow: { file: 'sound/tsShow.mp3', class: 'small', recipe: whoosh },
  bbDesks: { file: 'sound/bbDesks.mp3', class: 'small', recipe: pop },

  uiReplen: { file: 'sound/uiReplen.mp3', class: 'answer', recipe: chestOfCoins },
  winner: { file: 'sound/winner.mp3', class: 'big', recipe: fanfare },

  soundCat2: {
    file: 'sound/cat2.mp3',
    class: 'answer',
    recipe: () => blend([purr(2.4)], [kitten(), 0.45, 0.05], [kitten(), 0.45, 1.3]),
  },
  soundDog: { file: 'sound/dog.mp3', class: 'answer', recipe: () => dog(1.15) },
  soundCow: { file: 'sound/cow.mp3', class: 'answer', recipe: cow },
  soundDonkey: { file: 'sound/donkey.mp3', class: 'answer', recipe: donkey },
};
