// Reports the player, each purchase and each new level to our analytics, devtodev. Only the
// development pages do so, and only if the frame around them brings devtodev.
import { settings } from '../../../kit/outside/settings.ts';
import { player } from '../../player.ts';
import { GOODS, type Goods } from '../../rules/story/trades.ts';
import './tester.css';

interface Sum {
  currency: 'money';
  amount: number;
}

interface Devtodev {
  init(apiKey: string, user: { userId: string }): void;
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

/** Starts the reports. Returns the tester's id in the network, as the page's address has it. */
export function meetTester(): string {
  const [, viewer = ''] = /[?&]viewer_id=([^&=]*)/.exec(location.search) ?? [];
  devtodev()?.init(settings.analytics.devtodev.apiKey, { userId: viewer });
  player.onTrade = (goods) => devtodev()?.inAppPurchase(goods, typeOf(goods), 1, money(GOODS[goods].price));
  player.onLevelUp = (level, coins) => devtodev()?.levelUp(level, money(coins));
  return viewer;
}
