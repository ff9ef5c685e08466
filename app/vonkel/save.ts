// The player's save: the levels won, the score, and the sound switch.
import type { Analytics } from '../kit/outside/analytics/analytics.ts';
import type { Person } from '../kit/outside/social/network.ts';
import type { Known, Standing } from '../kit/outside/social/players.ts';
import { recordUnder } from '../kit/page/records.ts';
import { deviceStore, type Store } from '../kit/page/store.ts';
import { count, type Shaped, shaped } from '../kit/rules/shape.ts';
import { LEVELS } from './rules/level-map.ts';
import type { ScoreLine } from './rules/round.ts';

/** A line of the score server's lists. */
export interface HighScore extends Standing {
  scores: number | string;
}

const NEW_RECORD = {
  /** The highest open level; one above the last once all are won. */
  level: (stored: unknown) => Math.min(Math.max(1, count(1)(stored)), LEVELS + 1),
  scores: count(),
  /** Nothing starts without it, and nothing takes any. */
  energy: count(999),
};

export type Progress = Shaped<typeof NEW_RECORD>;

/** Whoever else keeps the progress, where the player comes through a social network. */
export interface ProgressKeeper {
  putScore(progress: Progress): void;
  putEnergy(progress: Progress): void;
}

/** Lives as long as the visit; levels and duels come and go. */
export class GameData {
  readonly data;
  /** The level being played. */
  currentRound = 1;
  sound: boolean;
  /** The map shows how much there is. */
  onEnergy: () => void = () => {};
  keeper: ProgressKeeper | null = null;
  /** Who plays, and with whom: only a network knows. */
  userData: Person | null = null;
  highScoresUsers: readonly Known<HighScore>[] = [];
  highFriendsScoresUsers: readonly Known<HighScore>[] = [];
  inviteFriendsData: readonly Person[] = [];
  /** A friend hears how a duel with him ended, as in "7:5", where the player signed in with VK. */
  tellFriend: ((friend: Person, hasWon: boolean, counts: string) => void) | null = null;
  /** Posts a win where the player's friends read it. */
  share: ((text: string) => void) | null = null;
  /** 0: the day's present is due. */
  dayBonus?: number;
  private readonly record;

  constructor(
    private readonly analytics: Analytics,
    private readonly store: Store = deviceStore,
  ) {
    this.record = recordUnder('data_vonkel', NEW_RECORD, store);
    this.data = this.record.load();
    this.sound = store.read('sound') !== '0';
  }

  /** Records a won level, and tells what the win popup says of it. Only a first win counts. */
  winRound(seconds: number, lives: number): ScoreLine {
    const isFirst = this.data.level === this.currentRound;
    const scores = seconds * lives;
    if (isFirst) {
      this.data.scores += scores;
      this.openNextLevel();
      this.analytics.report('Round', { Round: this.currentRound });
    }
    this.keeper?.putScore(this.data);
    return isFirst ? { label: 'winGameEnd', scores } : { label: 'winGameEnd2', scores: this.data.scores };
  }

  /** A won duel brings no points. */
  winPvpRound(): void {
    if (this.data.level === this.currentRound) this.openNextLevel();
  }

  addEnergy(energy: number): void {
    this.data.energy += energy;
    this.saveData();
    this.keeper?.putEnergy(this.data);
    this.onEnergy();
  }

  /** On a shared browser each player goes on from his own progress. */
  belongTo(player: string): void {
    if (this.record.handTo(player)) Object.assign(this.data, this.record.load());
  }

  /** What is known elsewhere counts for this visit, as far as it is sound. */
  take(progress: Record<keyof Progress, unknown>): void {
    Object.assign(this.data, shaped(NEW_RECORD, progress));
  }

  saveData(): void {
    this.record.keep(this.data);
  }

  switchSound(): void {
    this.sound = !this.sound;
    this.store.write('sound', this.sound ? 1 : 0);
  }

  private openNextLevel(): void {
    this.data.level += 1;
    this.saveData();
  }
}
