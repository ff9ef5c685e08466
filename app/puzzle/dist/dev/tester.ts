// Source, not a build's output. Reports the player, their first steps, each purchase and each new level to
// our analytics, devtodev. Only the development pages do so, and only if the frame around them brings devtodev.
import { settings } from '../../../kit/outside/settings.ts';
import { localMode } from '../../editions.ts';
import { player } from '../../player.ts';
import { GOODS, type Goods } from '../../rules/story/trades.ts';
import './tester.css';

interface Sum {
  currency: 'money';
  amount: number;
}

interface Devtodev {
  init(apiKey: string, user: { userId: string }): void;
  /** Without this, devtodev takes the time in full screen for time away from the game. */
  setFullScreenMode(isOn: boolean): void;
  setCurrentLevel(level: number): void;
  tutorialCompleted(step: number): void;
  levelUp(level: number, balance: Sum[]): void;
  inAppPurchase(item: string, type: string, count: number, price: Sum[]): void;
}

export const devtodev = (): Devtodev | undefined => (globalThis as { devtodev?: Devtodev }).devtodev;

const money = (amount: number): Sum[] => [{ currency: 'money', amount }];

function typeOf(goods: Goods): string {
  const { busters, moves } = GOODS[goods];
  return busters ? 'busters' : moves ? 'steps' : 'lives';
}

let countStepLearning = 0;
/** True in a newcomer's first visit: only then the steps of the tutorial are reported. */
let firstSession = false;

function recordStepLearning(isTutorial: boolean): void {
  const { level } = player.dataBD;
  countStepLearning += 1;
  if (countStepLearning === 1) {
    firstSession = level === 1;
    if (!localMode) devtodev()?.setCurrentLevel(level);
  }
  if (!isTutorial || firstSession) devtodev()?.tutorialCompleted(countStepLearning);
}

/** Starts the reports. Returns the tester's id in the network, as the page's address has it. */
export function meetTester(): string {
  const [, viewer = ''] = /[?&]viewer_id=([^&=]*)/.exec(location.search) ?? [];
  devtodev()?.init(settings.analytics.devtodev.apiKey, { userId: viewer });
  addEventListener('resize', () => devtodev()?.setFullScreenMode(Boolean(document.fullscreenElement)));
  player.recordStepLearning = recordStepLearning;
  player.onTrade = (goods) => devtodev()?.inAppPurchase(goods, typeOf(goods), 1, money(GOODS[goods].price));
  player.onLevelUp = (level, coins) => devtodev()?.levelUp(level, money(coins));
  return viewer;
}
