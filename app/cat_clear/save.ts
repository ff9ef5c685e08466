// The player's save: its keys in the store, and all that changes it, such as a finished round, the shop, the chest and
// the missions. In the VK edition our server hears of each change.
import type { Query } from '../kit/outside/score-server.ts';
import { deviceStore, type Store } from '../kit/page/store.ts';
import type { Random } from '../kit/rules/chance.ts';
import { LENT_ROUNDS, type Prize, prizeOf, waitAfter } from './rules/chest.ts';
import {
  type Gear,
  ITEM_NUMBERS,
  ITEMS,
  type ItemNumber,
  type Kind,
  type Levels,
  placeOf,
  type Slot,
  TOP_LEVEL,
  upgradePrice,
} from './rules/items.ts';
import { nextLevelPrice } from './rules/levels.ts';
import { type Deeds, MISSION_PAYS } from './rules/missions.ts';
import type { RoundResult } from './rules/round.ts';
import { timeIn, timeText } from './rules/times.ts';

/** A save as the store has it: texts by key. */
export type SaveTexts = Record<string, string>;

/** What a new player's store starts with; `setDataToLS` adds `soc_id`, and fills in the two times. */
const NEW_RECORD: SaveTexts = {
  score: '0',
  gold: '500',
  kitty: '0',
  platform: 'vk-and',
  time_note: '0',
  round: '0',
  sunduk_count: '0',
  bonus_time: '0',
  bonus_gold: '0',
  bomb: '0',
  friends: '0',
  bonus_friends: '0',
  profit: '0',
  mission: '0',
  item: '',
  batut: '0',
  obuv: '0',
  last_login: '',
  sunduk_time: '',
  ...Object.fromEntries(ITEM_NUMBERS.map((item) => [`item${item}`, '-1'])),
};
/** Coins of a save whose `gold` is missing or can't be read. */
const LOST_GOLD = 100;
const SHARING_PAYS = 200;
const MISSIONS_DONE = /^0(\.\d+)*$/;

type Count = 'score' | 'gold' | 'kitty' | 'round' | 'sunduk_count' | 'bonus_gold' | 'bonus_time' | 'bomb';

/** Our server, which keeps the save in the VK edition. It also draws the coins in the chest. */
export interface SaveServer {
  /** Reports a change by the server's name for it. The values of `signed` are sent with a signature. */
  tell(method: string, signed: Query | null, more?: Query): void;
  /** Opens the chest. `prize`: coins, or 0 for an item; `next_time`: when the chest may be opened again. */
  sunduk(): Promise<{ prize: number; next_time: string }>;
}

/** Lasts through all rounds of a visit. */
export class GameData implements Gear {
  score: number;
  /** Includes the coins of the running round; the store gets those when no kitten is in the air any more. */
  gold: number;
  /** Kittens rescued in all rounds. Buying a level adds those that were missing. */
  kitty: number;
  /** `kitty` when the last round started. */
  old_kitty: number;
  round: number;
  /** Bombs caught before this visit; those caught since are only in the store. */
  readonly bomb: number;
  readonly last_login: number;
  sunduk_count: number;
  sunduk_time: number;
  mission: string;
  obuv: Slot;
  batut: Slot;
  readonly itemsArr: Levels;

  bonusObuv: Slot = 0;
  bonusObuvTime = 0;
  bonusBatut: Slot = 0;
  bonusBatutTime = 0;
  newBestCount = 0;
  soundEnabled = true;
  private firstStartShown = false;
  private secondStartShown = false;

  constructor(
    private readonly store: Store = deviceStore,
    private readonly clock: () => number = Date.now,
    private readonly random: Random = Math.random,
    private readonly server?: SaveServer,
  ) {
    if (!store.read('soc_id')) this.setDataToLS();
    this.score = this.count('score');
    this.gold = this.count('gold');
    this.kitty = this.count('kitty');
    this.old_kitty = this.kitty;
    this.round = this.count('round');
    this.bomb = this.count('bomb');
    this.last_login = this.firstLogin();
    this.sunduk_count = this.count('sunduk_count');
    this.sunduk_time = timeIn(store.read('sunduk_time')) ?? 0;
    this.mission = this.missions();
    this.obuv = this.slot('obuv');
    this.batut = this.slot('batut');
    this.itemsArr = Object.fromEntries(ITEM_NUMBERS.map((item) => [item, this.level(item)])) as Levels;
  }

  /** Call this before each round: an item lent by the chest stays for one more round, or goes back. */
  beginRound(): void {
    if (this.bonusObuvTime > 0) this.bonusObuvTime -= 1;
    else this.bonusObuv = 0;
    if (this.bonusBatutTime > 0) this.bonusBatutTime -= 1;
    else this.bonusBatut = 0;
  }

  /**
   * Whether the round starts at once, without an ad first. With `showGameADS`, only the first round of a
   * visit does, and one more if the player owns neither the light sneakers nor the magnet.
   */
  prePlayCheck(showGameADS: boolean): boolean {
    if (!this.firstStartShown) {
      this.firstStartShown = true;
      return true;
    }
    if (this.round >= 2 && !this.secondStartShown && this.itemsArr[1] < 0 && this.itemsArr[6] < 0) {
      this.secondStartShown = true;
      return true;
    }
    return !showGameADS;
  }

  /** What the cat is drawn with: a lent item hides the player's own. */
  get look(): { obuv: Slot; batut: Slot } {
    return { obuv: this.bonusObuv || this.obuv, batut: this.bonusBatut || this.batut };
  }

  /** Puts an item on, or takes it off; lent items go back. */
  putOn(item: ItemNumber): void {
    const { kind, slot } = placeOf(item);
    this.bonusObuv = 0;
    this.bonusBatut = 0;
    this[kind] = this[kind] === slot ? 0 : slot;
    this.store.write(kind, this[kind]);
  }

  /** Tells our server what the cat wears. Call this when a shelf of the shop closes. */
  setShop(): void {
    const { batut, obuv } = this;
    this.server?.tell('shop', null, { batut, obuv });
  }

  /** Returns false when the player has too few coins, or owns the item already. */
  buyitem(item: ItemNumber): boolean {
    const { price: cost } = ITEMS[item];
    if (this.itemsArr[item] >= 0 || !this.pay(cost)) return false;
    this.setLevel(item, 0);
    this.server?.tell('buyitem', { item, cost });
    return true;
  }

  grade(item: ItemNumber): boolean {
    const level = this.itemsArr[item];
    const price = upgradePrice(item, level);
    if (level < 0 || price === null || !this.pay(price)) return false;
    this.setLevel(item, level + 1);
    this.server?.tell('grade', { item });
    return true;
  }

  /** Buys the rest of the way to the next level. */
  lvlUp(): boolean {
    const price = nextLevelPrice(this.kitty);
    if (!price || !this.pay(price)) return false;
    this.kitty += price;
    this.store.write('kitty', this.kitty);
    this.server?.tell('lvlUp', null);
    return true;
  }

  /**
   * Saves a round's kittens, coins and score, so that leaving before its result doesn't lose them. Call this when
   * no kitten is in the air any more, and again for each coin of the statue.
   */
  keepRound({ score, kittens }: RoundResult): void {
    this.store.write('gold', this.gold);
    this.store.write('kitty', this.kitty + kittens);
    this.store.write('round', this.round + 1);
    this.store.write('score', Math.max(this.score, score));
  }

  /** Saves a finished round whole, once, when its result shows. Returns whether the score is a new best. */
  putScore(result: RoundResult): boolean {
    const { score, kittens, bombs, bonusGold, bonusTime } = result;
    const isBest = score > this.score;
    const { score: old_score, gold, round } = this;
    const [bonus_time, bonus_gold] = [Number(bonusTime), Number(bonusGold)];
    this.server?.tell(
      'putScore',
      { score, old_score, gold, kitty: kittens, bonus_time, bonus_gold, bomb: bombs },
      { round },
    );
    this.keepRound(result);
    this.kitty += kittens;
    this.round += 1;
    this.store.write('bomb', this.count('bomb') + bombs);
    this.store.write('bonus_gold', this.count('bonus_gold') + bonus_gold);
    this.store.write('bonus_time', this.count('bonus_time') + bonus_time);
    this.store.write('item', this.ownedItems());
    if (!isBest) return false;
    this.score = score;
    this.newBestCount += 1;
    return true;
  }

  /** The whole save, for our server, which gives the items back only as `item`: the store's is of the last round. */
  get record(): SaveTexts {
    return { ...wholeSave((key) => this.store.read(key)), item: this.ownedItems() };
  }

  /** Whether our server's copy goes on in place of this save: it has more rounds. */
  isBehind({ round }: SaveTexts): boolean {
    return Number(round) > this.round;
  }

  /** Switches to this player's own save, and returns it: several players may share a device. */
  switchPlayer(player: string): GameData {
    const keys = ['soc_id', ...Object.keys(NEW_RECORD)];
    return this.store.switchPlayer('cat_clear', keys, player) ? this.reopened() : this;
  }

  /** Puts our server's copy in the place of this save, and returns it opened. */
  giveWayTo(copy: SaveTexts): GameData {
    this.store.writeTogether(wholeSave((key) => copy[key]));
    return this.reopened();
  }

  private reopened(): GameData {
    const { store, clock, random, server, soundEnabled } = this;
    return Object.assign(new GameData(store, clock, random, server), { soundEnabled });
  }

  /**
   * Milliseconds until the chest opens, which is in the first full second after `sunduk_time`. If more than a
   * whole wait is left, the device's clock was ahead when the wait began: the wait then starts anew.
   */
  sundukWait(): number {
    const now = this.clock();
    const latest = now + waitAfter(this.sunduk_count);
    if (this.sunduk_time > latest) {
      this.sunduk_time = latest;
      this.store.write('sunduk_time', timeText(latest));
    }
    return Math.max(0, (Math.floor(this.sunduk_time / 1000) + 1) * 1000 - now);
  }

  /** Opens the chest. Returns null when it isn't time yet, or when the server doesn't answer. */
  async sunduk(): Promise<Prize | null> {
    if (this.sundukWait() > 0) return null;
    const { sunduk_count, sunduk_time } = this;
    this.sunduk_count += 1;
    this.sunduk_time = this.clock() + waitAfter(this.sunduk_count);
    const told = this.server && (await this.server.sunduk().catch(() => null));
    if (told === null) {
      Object.assign(this, { sunduk_count, sunduk_time });
      return null;
    }
    if (told) this.sunduk_time = timeIn(told.next_time) ?? this.sunduk_time;
    this.store.write('sunduk_count', this.sunduk_count);
    this.store.write('sunduk_time', timeText(this.sunduk_time));
    const prize = prizeOf(this.sunduk_count, this.itemsArr, this.random, told?.prize);
    if ('coins' in prize) this.earn(prize.coins);
    else this.lend(prize.item);
    return prize;
  }

  /** Pays the player for sharing the game. */
  viralCallback(): void {
    this.earn(SHARING_PAYS);
  }

  /** Notes that the player has gone to the app store to rate the game. */
  rated(): void {
    this.store.write('rateStatus', 1);
  }

  missionSet(mission: number): void {
    this.earn(MISSION_PAYS);
    this.mission += `.${mission}`;
    this.store.write('mission', this.mission);
    this.server?.tell('missionSet', { mission, nagrada: MISSION_PAYS });
  }

  /** What the missions are measured by. */
  get deeds(): Deeds {
    return {
      kittens: this.kitty,
      best: this.score,
      bombs: this.bomb,
      levels: { ...this.itemsArr },
      newBests: this.newBestCount,
      firstLogin: this.last_login,
      now: this.clock(),
    };
  }

  private setDataToLS(): void {
    const now = timeText(this.clock());
    const record = { soc_id: '0', ...NEW_RECORD, last_login: now, sunduk_time: now };
    for (const [key, text] of Object.entries(record)) this.store.write(key, text);
  }

  private lend(item: ItemNumber): void {
    const { kind, slot } = placeOf(item);
    if (kind === 'obuv') Object.assign(this, { bonusObuv: slot, bonusObuvTime: LENT_ROUNDS });
    else Object.assign(this, { bonusBatut: slot, bonusBatutTime: LENT_ROUNDS });
  }

  private earn(coins: number): void {
    this.gold += coins;
    this.store.write('gold', this.count('gold') + coins);
  }

  /** Takes a price, also from the coins of the running round, which the store doesn't hold yet. */
  private pay(price: number): boolean {
    if (this.gold < price) return false;
    this.gold -= price;
    this.store.write('gold', Math.max(0, this.count('gold') - price));
    return true;
  }

  private setLevel(item: ItemNumber, level: number): void {
    this.itemsArr[item] = level;
    this.store.write(`item${item}`, level);
  }

  /** The owned items as text. "1-0.5-2": item 1 without upgrades, item 5 with two. */
  private ownedItems(): string {
    const owned = ITEM_NUMBERS.filter((item) => this.itemsArr[item] >= 0);
    return owned.map((item) => `${item}-${this.itemsArr[item]}`).join('.') || 'false';
  }

  private count(key: Count): number {
    return Math.max(0, this.whole(key) ?? (key === 'gold' ? LOST_GOLD : 0));
  }

  private slot(key: Kind): Slot {
    const slot = this.whole(key) ?? 0;
    return slot === 1 || slot === 2 || slot === 3 ? slot : 0;
  }

  private level(item: ItemNumber): number {
    return Math.min(Math.max(-1, this.whole(`item${item}`) ?? -1), TOP_LEVEL);
  }

  /** Time of the first visit. If it is lost, today counts: the second day's mission can be met tomorrow. */
  private firstLogin(): number {
    const kept = timeIn(this.store.read('last_login'));
    if (kept !== null) return kept;
    const now = this.clock();
    this.store.write('last_login', timeText(now));
    return now;
  }

  private missions(): string {
    const claimed = this.store.read('mission') ?? '';
    return MISSIONS_DONE.test(claimed) ? claimed : '0';
  }

  private whole(key: string): number | null {
    const number = Number.parseInt(this.store.read(key) ?? '', 10);
    return Number.isSafeInteger(number) ? number : null;
  }
}

/** Returns every key of a save with the text that `read` finds; what is missing is as new. */
const wholeSave = (read: (key: string) => string | null | undefined): SaveTexts =>
  Object.fromEntries(Object.entries(NEW_RECORD).map(([key, text]) => [key, read(key) || text]));
