// Sends collected things to their goals, which count them on arrival. After a win they all fly as coins.
import type { State } from '../../../kit/screen/state.ts';
import type { TilePos } from '../../rules/field/places.ts';
import { CHEST_TILE, COLER, getObject, ROUNDER, ROWER } from '../../rules/tables/tiles.ts';
import { frameRate } from '../../session.ts';
import { goalFrame } from '../looks.ts';
import type { Field } from './Field.ts';
import { Flights } from './Flights.ts';
import type { LevelPanel } from './LevelPanel.ts';

/** Things that don't fly: their goals count them as soon as they break. */
const FLIES_NOT = [CHEST_TILE, 116];
/** The only things that bring a coin after a win. */
const BOMBS = [ROWER, COLER, ROUNDER];

export class Harvest {
  private readonly flights: Flights;

  constructor(
    state: State,
    private readonly field: Field,
    private readonly panel: LevelPanel,
  ) {
    this.flights = new Flights(state);
  }

  /** True when nothing is flying any more. */
  get isIn(): boolean {
    return this.flights.isEmpty;
  }

  update(ms: number): void {
    this.flights.update(ms);
  }

  /** Collects a thing, and what it brings. */
  collect(cid: number, from: TilePos): void {
    for (const goal of this.panel.goalsFor(cid)) this.send(cid, from, goal);
    for (const [item, count] of Object.entries(getObject(cid).items ?? {}))
      for (let i = 0; i < count; i += 1) this.collect(Number(item), from);
  }

  private send(cid: number, from: TilePos, goal: number): void {
    const { panel, field } = this;
    const target = panel.targetOf(goal);
    if (!target || (!panel.countsCoins && panel.leftOf(goal) === 0)) return;
    if (FLIES_NOT.includes(cid) || frameRate.animationGameOff) {
      this.count(cid, goal);
      return;
    }
    const picture = panel.countsCoins
      ? (['bank', 'iconMoney'] as const)
      : (['tiles01', goalFrame(cid)] as const);
    const { tx, ty, scaleX } = target.getWorldTransformMatrix();
    const start = { ...field.spotOf(from), scale: field.scale / 2 };
    this.flights.send(picture, start, { x: tx, y: ty, scale: scaleX }, () => this.count(cid, goal));
  }

  private count(cid: number, goal: number): void {
    const { panel } = this;
    if (!panel.countsCoins) panel.showGoal(goal, Math.max(0, panel.leftOf(goal) - 1));
    else if (BOMBS.includes(cid)) panel.addCoin();
  }
}
