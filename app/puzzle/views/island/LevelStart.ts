// The window before a level: its goals, and the boosters that the player may take along.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import { tap } from '../../../kit/screen/tap.ts';
import { isOpen } from '../../rules/story/trades.ts';
import { texts } from '../../session.ts';
import { button } from '../button.ts';
import { GameWindow } from '../GameWindow.ts';
import type { GoalLeft } from '../GoalsPanel.ts';
import { goalRow, sheetsOf } from './goal-row.ts';
import { onPaper, rimmed } from './words.ts';

export interface LevelStartPlan {
  level: number;
  goals: readonly GoalLeft[];
  /** How many of each booster the player has; asked again after each purchase. */
  owned: () => readonly number[];
  /** Called when the player taps a booster of which they have none. */
  onMissing: (kind: number) => void;
  onPlay: (selectedBusters: readonly boolean[]) => void;
  onClose: () => void;
}

const BADGE = { x: 46, y: 34 };

export class LevelStart {
  private readonly window: GameWindow;
  private readonly selected = [false, false, false];
  private readonly badges: (Phaser.GameObjects.Container | undefined)[] = [];

  constructor(
    private readonly state: State,
    private readonly plan: LevelStartPlan,
  ) {
    const { level, goals, onClose } = plan;
    // Before the first level the window can't be closed: the player can only play.
    const isFirst = level === 1;
    this.window = new GameWindow(state, 'levelStart', {
      title: `${texts.levelTitle}${level}`,
      share: 0.6,
      lower: 3,
      sheets: ['levelStart', ...sheetsOf(goals)],
      hasCross: !isFirst,
      closesBeside: isFirst ? 'never' : 'once open',
      build: (add) =>
        add(
          ...goalRow(state, goals, -94, 80),
          onPaper(state, 0, -36, texts.chooseBoosters, 21),
          ...[0, 1, 2].map((kind) => this.slot(kind)),
          button(state, 'levelPlay', texts.play, () => this.play(), {
            fontSize: 30,
            width: 250,
            height: 62,
          }).setY(127),
        ),
      onClose,
    });
  }

  /** Shows anew which boosters are chosen and how many there are; call this after a purchase. */
  addLabelBuster(): void {
    for (const [kind, badge] of this.badges.entries()) if (badge) this.mark(kind, badge);
  }

  private slot(kind: number): Phaser.GameObjects.Container {
    const { state, plan } = this;
    const { add } = state;
    const isLocked = !isOpen(kind, plan.level);
    const picture = add.image(0, 0, 'ui02', `buster${kind + 1}${isLocked ? '_block' : ''}`);
    const slot = add
      .container((kind - 1) * 126, 36, picture)
      .setSize(100, 100)
      .setScale(1.04);
    if (isLocked) return slot.setAlpha(0.6);
    const badge = add.container(BADGE.x, BADGE.y);
    this.badges[kind] = badge;
    this.mark(kind, badge);
    return tap(slot.add(badge), `booster${kind + 1}`, () => this.choose(kind));
  }

  private choose(kind: number): void {
    this.state.page.sounds.play('click');
    if (this.plan.owned()[kind] === 0) {
      this.plan.onMissing(kind);
      return;
    }
    this.selected[kind] = !this.selected[kind];
    this.addLabelBuster();
  }

  private mark(kind: number, badge: Phaser.GameObjects.Container): void {
    const { add } = this.state;
    badge.removeAll(true);
    if (this.selected[kind]) {
      badge.add(add.image(0, 0, 'ui02', 'selectBuster'));
      return;
    }
    const count = this.plan.owned()[kind] || '+';
    badge.add([
      add.image(0, 0, 'ui02', 'countBuster'),
      rimmed(this.state, 0, -1, count, 18, { rim: '#0b4a54' }),
    ]);
  }

  private play(): void {
    if (!this.window.fullOpen) return;
    this.window.close();
    this.plan.onPlay(this.selected);
  }
}
