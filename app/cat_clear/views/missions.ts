// The missions window: three rows, one for each track. Missions that have been met are stamped and paid as
// soon as the rows are there; then the next ones come in.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import { fitLine } from '../../kit/screen/fit-line.ts';
import { takeNoTaps } from '../../kit/screen/motions.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { type Goal, MISSION_PAYS, rowLook, type Track } from '../rules/missions.ts';
import type { LangData } from '../texts.ts';
import { openWindow } from './game-window.ts';
import { write } from './lettering.ts';

export interface MissionsPlan {
  data: { gold: number };
  lang: LangData;
  goals: () => Record<Track, Goal>;
  /** Pays for this mission. */
  claim: (id: number) => void;
  /** Called after all have been paid: from now on, `goals` has to return the next ones. */
  claimed: () => void;
}

export function openMissions(state: State, plan: MissionsPlan): void {
  const { data, lang } = plan;
  let list: MissionList;
  openWindow(state, {
    sheets: ['grounds'],
    ground: 'missions',
    title: lang.MISSIONS_LABEL,
    back: 'btnMissionsBack',
    data,
    build: (panel) => {
      list = new MissionList(state, plan);
      panel.add(list.group);
    },
    onBack: (panel) => list.leave(panel),
  });
}

const TRACKS: readonly Track[] = ['kittens', 'score', 'extra'];
const ROW = { from: -650, x: 170, to: 1500, y: 147, step: 127 };
const COMES = { duration: 600, each: 300 };
const GOES = { duration: 300, each: 100 };
const STAMPED_FOR = 2000;
const CLOSES_AFTER = 600;

interface Row {
  group: Phaser.GameObjects.Container;
  tick: Phaser.GameObjects.Sprite;
  goal: Goal;
}

class MissionList {
  readonly group: Phaser.GameObjects.Container;
  private rows: Row[] = [];
  /** True while rows are on their way, or being paid. */
  private isBusy = true;

  constructor(
    private readonly state: State,
    private readonly plan: MissionsPlan,
  ) {
    this.group = state.add.container();
    this.bring();
  }

  leave(panel: Panel): void {
    if (this.isBusy) return;
    takeNoTaps(panel.root);
    this.slide(ROW.to, GOES);
    this.state.time.delayedCall(CLOSES_AFTER, () => panel.close());
  }

  private bring(): void {
    const goals = this.plan.goals();
    this.rows = TRACKS.map((track, i) => this.row(track, goals[track], i));
    this.group.removeAll(true).add(this.rows.map(({ group }) => group));
    this.slide(ROW.x, COMES, () => this.claim());
  }

  private claim(): void {
    const { state, plan, rows } = this;
    const met = rows.filter(({ goal }) => goal.met);
    for (const { goal } of met) plan.claim(goal.id);
    for (const { goal, tick } of rows) if (goal.met || goal.id === 0) stamp(tick);
    this.isBusy = met.length > 0;
    if (!this.isBusy) return;
    state.time.delayedCall(STAMPED_FOR, () => {
      plan.claimed();
      this.slide(ROW.to, GOES, () => this.bring());
    });
  }

  /** Slides the rows to `x`, one after the other. */
  private slide(x: number, { duration, each }: typeof COMES, onEnd?: () => void): void {
    this.rows.forEach(({ group }, i) => {
      const onComplete = i === this.rows.length - 1 ? onEnd : undefined;
      this.state.tweens.add({
        targets: group,
        x,
        duration,
        delay: i * each,
        ease: 'Bounce.easeOut',
        onComplete,
      });
    });
  }

  private row(track: Track, goal: Goal, i: number): Row {
    const { state } = this;
    const { atlas, size, y } = rowLook(track, goal);
    const tick = state.add.sprite(494, 0, 'missionTick').setOrigin(0).setVisible(false);
    const text = write(state, 130, y, this.plan.lang.missions[goal.id]!, size, 'left');
    const pays = goal.id > 0 ? [write(state, 490, 33, MISSION_PAYS, 26, 'left')] : [];
    const group = state.add.container(ROW.from, ROW.y + i * ROW.step, [
      state.add.image(0, 0, 'missionRow').setOrigin(0),
      state.add.image(9, 9, atlas).setOrigin(0),
      fitLine(text, 338),
      ...pays,
      tick,
    ]);
    return { group, tick, goal };
  }
}

const stamp = (tick: Phaser.GameObjects.Sprite) =>
  play(tick.setVisible(true), { name: 'mission_complete', to: 14, rate: 15, once: true });
