// What the player has earned: money, rounds, hosts and businesses. Every change is kept at once.
import type { Known, Standing } from '../kit/outside/social/players.ts';
import {
  addBankCards,
  type Bank,
  type Business,
  collect,
  LONGEST_TERM,
  newDeposit,
  newTable,
  recalcPlus,
} from './rules/business.ts';
import * as save from './save.ts';
import { now } from './session.ts';

export const GameData = {
  /** Whatever its size, no dollar gets lost. */
  money: 0n,
  /** Questions and rounds that finished rounds have added up to. */
  questions: 0,
  round: 0,
  last_login: '0',
  /** Hosts won on the ladder of daily rewards. */
  host2: false,
  host3: false,
  /** Rounds that have reached an end screen since the page was opened. */
  roundInGameAll: 0,
  inv: newTable(),
  /** The score server's lists, where the page is set up for one. */
  highScoresList: null as Known<Standing>[] | null,
  highFriendsScoresList: null as Known<Standing>[] | null,
  lastGorvane: null as Known<Standing>[] | null,

  initGameData(): void {
    Object.assign(GameData, save.progress());
    GameData.invest.load();
  },

  /** Credits a finished round: its prize, and how many questions it counts for. */
  putScore(money: number, questions: number): void {
    GameData.money += BigInt(money);
    GameData.questions += questions;
    GameData.round += 1;
    save.keepMoney(GameData.money);
    save.keepRounds(GameData.questions, GameData.round);
  },

  /** From time to time, for what no tap has saved. */
  putScoreInvestOk(): void {
    GameData.invest.save();
    console.log(GameData.inv);
  },

  /** The side-game's operations; each takes a record of `inv`. */
  invest: {
    activeUpgrade(business: Business): void {
      GameData.invest.quest(business);
    },

    /** A free level, for a business or the bank. */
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

    /** All the money goes to the bank for that many hours. */
    addDepos(perc: number, hours: number): void {
      GameData.inv.bank.deposit = newDeposit(GameData.money, perc, hours, now());
      GameData.money = 0n;
      GameData.invest.save();
    },

    /**
     * Seconds until the deposit's term is over. More than the longest term is left only where the clock was ahead when
     * the money was placed: such a deposit gets a new end.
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

    /** Starts the income, once for each visit of the page: it goes on during rounds. */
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
      save.keepBusinesses(GameData.inv);
      save.keepMoney(GameData.money);
    },

    load(): void {
      GameData.inv = save.businesses();
    },
  },
};
