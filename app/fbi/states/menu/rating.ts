// Early in the game the farmer asks once how the player likes it, and later replies to the stars given.
import { RATING } from '../../rules/level-order.ts';
import { canBeRated, likesGame } from '../../services/ratings.ts';
import { UserData } from '../../user-data.ts';
import type { Choice, FarmerTalk } from '../../views/FarmerTalk.ts';
import { callFarmer } from './call-farmer.ts';
import type { MapScreen } from './screen.ts';

const ASKED_AT = 6;
const COMES_AFTER = 500;
/** Milliseconds from the player's answer until the buttons have gone. */
const ANSWERED = 900;

export function talkOfRating(screen: MapScreen): void {
  const { game, settings } = UserData;
  const { rate, finish } = settings.rateLevel;
  if (game.level !== ASKED_AT || finish || !canBeRated()) return;
  if (rate > 0) {
    thank(screen, rate);
  } else if (game.currentLevel === RATING) {
    // Back from the rating without a star given: that is an answer, too.
    UserData.rateLevel('finish');
  } else {
    offer(screen);
  }
}

function offer(screen: MapScreen): void {
  const { tutRateLevel, lvl777R, lvl777N } = screen.texts;
  void callFarmer(screen, COMES_AFTER, (talk) => {
    screen.expectLevel(RATING);
    const leave = (onLeft: () => void) => screen.later(ANSWERED, () => talk.close(onLeft));
    const refuse = () => {
      UserData.rateLevel('finish');
      leave(() => screen.block(false));
    };
    const choices: Choice[] = [
      {
        name: 'rateYesBtn',
        key: 'dlYesBtn',
        x: 376,
        caption: lvl777R,
        onTap: () => leave(() => screen.startLevel(RATING)),
      },
      { name: 'rateNoBtn', key: 'dlNoBtn', x: 164, caption: lvl777N, onTap: refuse },
    ];
    talk.say(tutRateLevel, { gesture: 'speaks', onEnd: () => talk.choose(choices) });
  });
}

function thank(screen: MapScreen, stars: number): void {
  const { tutRateLevelG, tutRateLevelB } = screen.texts;
  void callFarmer(screen, COMES_AFTER, (talk: FarmerTalk) => {
    UserData.rateLevel('finish');
    const onEnd = () => talk.awaitTap(() => talk.close(() => screen.block(false)));
    talk.say(likesGame(stars) ? tutRateLevelG : tutRateLevelB, { gesture: 'hints', onEnd });
  });
}
