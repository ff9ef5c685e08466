// The sounds of the start page: quizzes, chests and pets.
import { buzz } from './kit/effects/machines.ts';
import { chestOfCoins, chime, fanfare, rightAnswer } from './kit/effects/rewards.ts';
import { pop, whoosh } from './kit/effects/touch.ts';
import { listed } from './kit/page.ts';
import { cow, dog, donkey, purringKitten } from './kit/voices/farm-animals.ts';
import { blend } from './kit/wave.ts';

const quizShowRight = () =>
  blend(
    [chime('vibraphone', 'c5 e5 g5 c6', 0.09, 0.9)],
    [chime('glockenspiel', 'r:3 c7 g6 c7', 0.09, 0.6), 0.4],
  );

/** `soundWin` lies in `win.mp3`, `winner` in `winner.mp3`. */
const fileOf = (key: string) =>
  `sound/${key.replace(/^sound(.)/, (_, letter: string) => letter.toLowerCase())}.mp3`;

export const sounds = listed(fileOf, {
  small: {
    tsShow: () => whoosh(),
    bbDesks: () => pop(),
  },
  answer: {
    soundWin: rightAnswer,
    soundLose: () => buzz(),
    trivia_right: quizShowRight,
    trivia_wrong: () => buzz(0.7, 270),
    uiReplen: chestOfCoins,
    soundCat2: purringKitten,
    soundDog: () => dog(1.15),
    soundCow: () => cow(),
    soundDonkey: () => donkey(),
  },
  big: { winner: fanfare },
});
