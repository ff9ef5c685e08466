// The player's save: the levels won, the score, and the sound switch.
import type { Analytics } from '../kit/outside/analytics/analytics.ts';
import { recordUnder } from '../kit/page/records.ts';
import { deviceStore, type Store } from '../kit/page/store.ts';
import { count } from '../kit/rules/shape.ts';
import { LEVELS } from './rules/level-map.ts';
import type { ScoreLine } from './rules/round.ts';

const NEW_RECORD = {
  /** The highest open level; one above the last once all are won. */
  level: (stored: unknown) => Math.min(Math.max(1, count(1)(stored)), LEVELS + 1),
  scores: count(),
  /** Nothing starts without it, and nothing takes any. */
  energy: count(999),
};

/** Lives as long as the visit; levels and duels come and go. */
export class GameData {
  readonly data;
  /** The level being played. */
  currentRound = 1;
  sound: boolean;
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
    if (this.data.level !== this.currentRound) return { label: 'winGameEnd2', scores: this.data.scores };
    const scores = seconds * lives;
    this.data.scores += scores;
    this.openNextLevel();
    this.analytics.report('Round', { Round: this.currentRound });
    return { label: 'winGameEnd', scores };
  }

  /** A won duel brings no points. */
  winPvpRound(): void {
    if (this.data.level === this.currentRound) this.openNextLevel();
  }

  switchSound(): void {
    this.sound = !this.sound;
    this.store.write('sound', this.sound ? 1 : 0);
  }

  private openNextLevel(): void {
    this.data.level += 1;
    this.record.keep(this.data);
  }
}
