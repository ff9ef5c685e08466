// What the player has earned: money, rounds, hosts and businesses. Every change is kept at once.
import type { Known, Standing } from '../kit/outside/social/players.ts';
import {
  addBankCards,
  type Bank,
  type Business,
  type BusinessTable,
  collect,
  LONGEST_TERM,
  newDeposit,
  newTable,
  recalcPlus,
} from './rules/business.ts';
import * as save from './save.ts';
import { GlobalSettings, now } from './session.ts';

export const GameData = {
  /** A bigint, so that even the largest fortune is exact to the dollar. */
  money: 0n,
  /** Questions passed in all finished rounds, and the number of those rounds. */
  questions: 0,
  round: 0,
  last_login: '0',
  /** Hosts won on the ladder of daily rewards. */
  host2: false,
  host3: false,
  /** Rounds that have reached an end screen since the page was opened. */
  roundInGameAll: 0,
  inv: newTable(),
  /** The score server's lists; null where the page has no score server. */
  highScoresList: null as Known<Standing>[] | null,
  highFriendsScoresList: null as Known<Standing>[] | null,
  lastGorvane: null as Known<Standing>[] | null,

  initGameData(): void {
    Object.assign(GameData, save.progress());
    GameData.invest.load();
  },

  /** Switches to this player's own save: several players may share a browser. */
  switchPlayer(player: string): void {
    if (!save.switchPlayer(player)) return;
    GlobalSettings.getSettingsFromLS();
    GameData.initGameData();
  },

  /** Credits a finished round: its prize, and how many questions it counts for. */
  putScore(money: number, questions: number): void {
    GameData.money += BigInt(money);
    GameData.questions += questions;
    GameData.round += 1;
    save.keepMoney(GameData.money);
    save.keepRounds(GameData.questions, GameData.round);
  },

  /** Saves what no tap has saved; called every 30 seconds. */
  putScoreInvestOk(): void {
    GameData.invest.save();
    console.log(GameData.inv);
  },

  /** The operations of the business side-game. A business or the bank is passed as its record in `inv`. */
  invest: {
    activeUpgrade(business: Business): void {
      GameData.invest.quest(business);
    },

    /** Gives a business or the bank a free level. */
    quest(record: Business | Bank): void {
      record.level += 1;
      recalcPlus(GameData.inv);
      GameData.invest.save();
    },

    addCards(business: Business, count: number): void {
      business.cards = (business.cards ?? 0) + count;
      GameData.invest.save();
    },

    addCardsAuto(bank: Bank, count: number): void {
      addBankCards(bank, count);
      GameData.invest.save();
    },

    /** Places all the money in the bank for `hours`, at an interest of `perc` percent. */
    addDepos(perc: number, hours: number): void {
      GameData.inv.bank.deposit = newDeposit(GameData.money, perc, hours, now());
      GameData.money = 0n;
      GameData.invest.save();
    },

    /**
     * Seconds until the deposit's term is over. If more than the longest term is left, the clock was ahead
     * when the money was placed: the deposit then gets a new end.
     */
    deposLeft(): number {
      const { deposit } = GameData.inv.bank;
      const time = now();
      if (deposit.expTime > time + LONGEST_TERM) {
        deposit.expTime = time + LONGEST_TERM;
        GameData.invest.save();
      }
      return deposit.expTime - time;
    },

    takeDepos(): void {
      GameData.money += collect(GameData.inv.bank);
      GameData.invest.save();
    },

    /** Goes on with the table that earns more. The deposit of the other one is paid out. */
    join(table: BusinessTable): void {
      const { inv } = GameData;
      const [better, other] = table.plusInSec < inv.plusInSec ? [inv, table] : [table, inv];
      GameData.money += collect(other.bank);
      GameData.inv = better;
    },

    /** Starts the income of the businesses, once a visit. It goes on during rounds. */
    start(): void {
      if (GameData.inv.init) return;
      GameData.inv.init = 1;
      setInterval(() => {
        GameData.money += BigInt(GameData.inv.plusInSec);
        save.keepMoney(GameData.money);
      }, 1000);
      setInterval(GameData.putScoreInvestOk, 30_000);
    },

    save(): void {
      save.keepFortune(GameData.inv, GameData.money);
    },

    load(): void {
      GameData.inv = save.businesses();
    },
  },
};
