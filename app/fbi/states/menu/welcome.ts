// The farmer welcomes new players on the map, sends them to the lesson, and after it to the first level. He
// also says farewell to players who have solved everything.
import { reportToFacebook } from '../../../kit/outside/facebook-events.ts';
import { signIn } from '../../../kit/outside/game-service.ts';
import { FriendsData } from '../../friends.ts';
import { isSocial } from '../../rules/platform.ts';
import { LAST_LEVEL } from '../../rules/progress.ts';
import { hearPushes, tagPlayer } from '../../services/push.ts';
import { report } from '../../services/reports.ts';
import { system } from '../../services/system.ts';
import { session } from '../../session.ts';
import { UserData } from '../../user-data.ts';
import { callFarmer } from './call-farmer.ts';
import { offerDailyReward } from './daily-reward.ts';
import type { MapScreen } from './screen.ts';

const COMES_AFTER = 1000;
const PROMISED_COINS = 100;
/** Above the first pin. */
const HAND = { x: 274, y: 970 };

/** Lets the farmer receive a new player, before or after the lesson. Returns whether the player is new. */
export function welcome(screen: MapScreen): boolean {
  const { settings, game } = UserData;
  if (settings.training !== 0) return false;
  if (game.level > 1) {
    UserData.skipTut();
    return false;
  }
  if (settings.trainingContinue === 0) sendToLesson(screen);
  else challenge(screen);
  return true;
}

function sendToLesson(screen: MapScreen): void {
  void callFarmer(screen, COMES_AFTER, (talk) => {
    screen.expectLevel(0);
    const onEnd = () => talk.awaitTap(() => talk.close(() => screen.startLevel(0)));
    talk.say(screen.texts.tutNewHi, { gesture: 'speaks', onEnd });
  });
}

function challenge(screen: MapScreen): void {
  void callFarmer(screen, COMES_AFTER, (talk) => {
    signIn();
    const { tutChallenge, tutYes } = screen.texts;
    const leave = () => screen.later(700, () => talk.close(() => endLesson(screen)));
    talk.say(tutChallenge, { gesture: 'speaks', onEnd: () => talk.offer(tutYes, leave, 'dlTutBtnOk') });
  });
}

function endLesson(screen: MapScreen): void {
  UserData.settings.training = 1;
  UserData.saveSettings();
  hearPushes();
  tagPlayer('traning', 1);
  offerDailyReward(screen, () => screen.expectLevel(1));
  report('trainingNew', { step: '10' });
  if (session.pushed === 'traning') {
    session.pushed = '';
    UserData.addCoins(PROMISED_COINS);
    screen.topBar.showCoins(UserData.game.coins);
  }
  FriendsData.social?.welcome?.();
  screen.later(1000, () => {
    screen.block(false);
    screen.point(HAND.x, HAND.y);
    session.isPointed = true;
  });
}

/** Call this when a pin is tapped: reports, once, that the player has followed the hand. */
export function followHand(): void {
  if (!session.isPointed) return;
  session.isPointed = false;
  report('trainingNew', { step: '11' });
  reportToFacebook('fb_mobile_tutorial_completion', { step: '17' });
}

export function sayFarewell(screen: MapScreen): void {
  const { game, settings } = UserData;
  const isAsked = game.level > LAST_LEVEL && settings.alreadyRate === 0;
  if (!isAsked || isSocial(system.platform) || system.environment !== 'and') return;
  void callFarmer(screen, COMES_AFTER, (talk) => {
    report('rate', { open: 'ok' });
    const onEnd = () => talk.awaitTap(() => talk.close(() => screen.block(false)));
    talk.say(screen.texts.tutEnd, { gesture: 'hints', onEnd });
  });
}
