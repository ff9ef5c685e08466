// The quiz show's keys in the store. The first visit that misses a key writes its default.
import { recordUnder } from '../kit/page/records.ts';
import { deviceStore } from '../kit/page/store.ts';
import { textOf } from '../kit/rules/record-text.ts';
import { type BusinessTable, newTable, tableFrom } from './rules/business.ts';
import { afterReward, type Ladder, visit } from './rules/daily.ts';
import type { Host } from './session.ts';

/** The keys of which each player has their own. The sound switch is the device's. */
const PLAYERS_OWN = [
  ...['gd_money', 'gd_questions', 'gd_last_login', 'gd_round', 'gd_host2', 'gd_host3'],
  ...['host', 'inv', 'questDate', 'questCount'],
];

/** Whether the store can be written. */
export const probe = (): boolean => deviceStore.write('lsEnabled', 'true');

export function settings() {
  const host = deviceStore.readOr('host', 'host1');
  return {
    soundEnabled: deviceStore.readOr('soundEnabled', 1) !== '0',
    traningComplete: deviceStore.readOr('traningComplete', 1) === '1',
    host: (host === 'host2' || host === 'host3' ? host : 'host1') as Host,
  };
}

export const keepSound = (on: boolean): void => void deviceStore.write('soundEnabled', on ? 1 : 0);
export const keepTraningComplete = (): void => void deviceStore.write('traningComplete', 1);
export const keepHost = (host: Host): void => void deviceStore.write('host', host);

export function progress() {
  const money = deviceStore.readExact('gd_money', 0n);
  const count = (key: string) => Math.max(0, deviceStore.readWhole(key, 0));
  return {
    money: money < 0n ? 0n : money,
    questions: count('gd_questions'),
    last_login: deviceStore.readOr('gd_last_login', 0),
    round: count('gd_round'),
    host2: deviceStore.readOr('gd_host2', 'false') === 'true',
    host3: deviceStore.readOr('gd_host3', 'false') === 'true',
  };
}

export const keepRounds = (questions: number, round: number): void => {
  deviceStore.write('gd_questions', questions);
  deviceStore.write('gd_round', round);
};
export const keepHostWon = (host: 'host2' | 'host3'): void => void deviceStore.write(`gd_${host}`, 'true');

const inv = recordUnder('inv', {});

/** Stores the businesses and the money together or not at all: the bank's deposit comes out of the money. */
export const keepFortune = (table: BusinessTable, money: bigint): void =>
  void deviceStore.writeTogether({ inv: textOf(table), gd_money: money });

/** Stores the money. While the device refuses the businesses' record, the money waits with it. */
export function keepMoney(money: bigint): void {
  const waiting = deviceStore.refused('inv');
  deviceStore.writeTogether({ ...(waiting && { inv: waiting }), gd_money: money });
}

export function businesses(): BusinessTable {
  if (!inv.isKept()) inv.keep(newTable());
  return tableFrom(inv.load());
}

/** Switches to this player's own save. Returns whether it is another one now. */
export const switchPlayer = (player: string): boolean =>
  deviceStore.switchPlayer('vantry', PLAYERS_OWN, player);

/** Counts today's visit on the ladder of daily rewards. Returns the day to reward, or null if none is due. */
export function dayReached(now: number): number | null {
  const stored: Partial<Ladder> = {
    questDate: soundNumber('questDate', Number.MAX_SAFE_INTEGER),
    questCount: soundNumber('questCount', 9),
  };
  const { questDate, questCount, rewarded } = visit(stored, now);
  deviceStore.write('questDate', questDate);
  deviceStore.write('questCount', afterReward(questCount));
  return rewarded ? questCount : null;
}

/** Reads a whole number from 1 to `greatest`. Anything else in the store counts as missing. */
function soundNumber(key: string, greatest: number): number | undefined {
  const number = Number.parseInt(deviceStore.read(key) ?? '', 10);
  return number >= 1 && number <= greatest ? number : undefined;
}
