// The player's save: the levels won, the score, and the sound switch.
import type { Analytics } from '../kit/outside/analytics/analytics.ts';
import type { Person } from '../kit/outside/social/network.ts';
import type { Known, Standing } from '../kit/outside/social/players.ts';
import { recordUnder } from '../kit/page/records.ts';
import { deviceStore, type Store } from '../kit/page/store.ts';
import { count, type Shaped, shaped } from '../kit/rules/shape.ts';
import { LEVELS } from './rules/level-map.ts';
import type { ScoreLine } from './rules/round.ts';

/** A player in the score server's lists. */
export interface HighScore extends Standing {
  scores: number | string;
}

const NEW_RECORD = {
  /** The highest open level; one above the last once all are won. */
  level: (stored: unknown) => Math.min(Math.max(1, count(1)(stored)), LEVELS + 1),
  scores: count(),
  /** Without energy no level starts, but playing takes none. */
  energy: count(999),
};

export type Progress = Shaped<typeof NEW_RECORD>;

/** The score server, which also keeps the progress of players who come through a social network. */
export interface ProgressKeeper {
  putScore(progress: Progress): void;
  putEnergy(progress: Progress): void;
}

/** The player's data while the page is open, across all levels and duels. */
export class GameData {
  readonly data;
  /** The level being played. */
  currentRound = 1;
  sound: boolean;
  /** Called when the energy has changed. The map sets this, and shows the new number. */
  onEnergy: () => void = () => {};
  keeper: ProgressKeeper | null = null;
  /** The player, then three lists of other players: only a social network knows them. */
  userData: Person | null = null;
  highScoresUsers: readonly Known<HighScore>[] = [];
  highFriendsScoresUsers: readonly Known<HighScore>[] = [];
  inviteFriendsData: readonly Person[] = [];
  /** Tells a friend how a duel with them ended, as in "7:5". Null unless the player signed in with VK. */
  tellFriend: ((friend: Person, hasWon: boolean, counts: string) => void) | null = null;
  /** Posts a text for the player's friends. Null without a social network. */
  share: ((text: string) => void) | null = null;
  /** Invites a friend to the game, or lets the player choose whom. Null without a social network. */
  invite: ((text: string, friend?: string) => void) | null = null;
  /** 0 if the daily reward is due. */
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

  /** Records a won level, and returns the score line for the win popup. Only a level's first win counts. */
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

  /** Records a won duel. It opens the next level, but brings no points. */
  winPvpRound(): void {
    if (this.data.level === this.currentRound) this.openNextLevel();
  }

  addEnergy(energy: number): void {
    this.data.energy += energy;
    this.saveData();
    this.keeper?.putEnergy(this.data);
    this.onEnergy();
  }

  /** Switches to this player's own progress: several players may share a browser. */
  switchPlayer(player: string): void {
    if (this.record.switchPlayer(player)) Object.assign(this.data, this.record.load());
  }

  /**
   * Joins in the score server's progress, as far as it is sound; `saveData` then stores it. Of levels and of points the
   * higher number counts: some may have been won while the server didn't answer, or before the player signed in.
   */
  take(progress: Record<keyof Progress, unknown>): void {
    const { level, scores, energy } = this.data;
    const known = shaped(NEW_RECORD, progress);
    const isAhead = level > known.level;
    Object.assign(this.data, {
      level: Math.max(level, known.level),
      scores: Math.max(scores, known.scores),
      energy: isAhead ? Math.max(energy, known.energy) : known.energy,
    });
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
