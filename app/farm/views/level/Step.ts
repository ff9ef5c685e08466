// A step of the ladder: its level, the level's reward, and a light that rises with the player's level points.
import Phaser from 'phaser';
import { pop, popOut } from '../../../kit/screen/motions.ts';
import type { LevelRow } from '../../rules/level/level-bars.ts';
import { capital } from '../../texts/kind-names.ts';
import { build, picture, words } from '../pieces/build.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';
import { REWARDS } from './rewards.ts';

/** The distance from one step to the next. */
export const STEP = 238;
const FULL = 239;

export class Step extends Phaser.GameObjects.Container {
  private readonly bar: Phaser.GameObjects.Image;
  private readonly reward: Layer;
  /** The grey shape of a reward that isn't reached yet. The farm, which is always there, has none. */
  private readonly shape: Phaser.GameObjects.Image | null = null;

  constructor(
    private readonly screen: Screen,
    { level, opened, progress, type, xp }: LevelRow,
  ) {
    super(screen);
    const { type: names } = screen.language.texts.game.level.levelBars;
    const { bar } = build(this, {
      dusk: picture(1, 0, 'levelAtlas', 'levelBarBg'),
      bar: picture(1, FULL, 'levelAtlas', 'levelBarBar'),
      frame: picture(0, 0, 'levelAtlas', 'levelBarBorder'),
      badge: picture(34, 204, 'levelAtlas', 'levelBarBadge'),
      level: words(72, 238, 30, { text: String(level), edge: ['#1F4F9A', 4] }),
      points: words(72, 290, 26, { text: `${xp} XP`, room: 98 }),
      name: words(272, 290, 26, { text: names[type], room: 250 }),
    });
    this.bar = bar.setOrigin(0, 1);
    this.rise(progress);
    this.reward = screen.add.container(280, 170);
    this.add(this.reward);
    this.drawReward(type);
    if (type === 'farm') return;
    const tint = picture(280, 170, 'levelAtlas', `levelBar${capital(type)}Tint`, { by: 'middle' });
    this.shape = build(this, { tint }).tint.setVisible(!opened);
    this.reward.setVisible(opened);
  }

  rise(progress: number): void {
    const height = Math.round((FULL * progress) / 100);
    this.bar.setVisible(height > 0);
    if (height > 0) this.bar.setDisplaySize(this.bar.displayWidth, height);
  }

  /** Celebrates a level that was just reached: in a turning light the grey shape becomes the reward. */
  celebrate(): void {
    const { reward, screen, shape } = this;
    if (!shape) return;
    shape.setVisible(true);
    reward.setVisible(false);
    const { tweens } = screen;
    const { arrow, light } = build(this, {
      light: picture(280, 180, 'levelAtlas', 'levelBarLight', { by: 'middle' }),
      arrow: picture(280, 220, 'levelAtlas', 'levelBarArrow', { by: 'middle' }),
    });
    this.moveBelow(shape, light);
    tweens.add({ targets: light, angle: 90, duration: 4000, onComplete: () => light.destroy() });
    tweens.add({ targets: light, alpha: 0, delay: 2500, duration: 1000 });
    arrow.setAlpha(0);
    tweens.add({ targets: arrow, y: 120, delay: 500, duration: 2000, onComplete: () => arrow.destroy() });
    tweens.add({ targets: arrow, alpha: 1, delay: 500, duration: 500, hold: 500, yoyo: true });
    const come = () => pop(reward, { from: 0.2, up: 150, back: 50 });
    popOut(shape, { peak: 1, up: 1, delay: 1000, onEnd: come });
  }

  private drawReward(type: LevelRow['type']): void {
    const { middle, parts } = REWARDS[type];
    for (const { frame, x, y, to, scale = 1, delay = 0 } of parts) {
      const name = `levelBar${capital(type)}${frame}`;
      const [left, top] = middle;
      const { thing } = build(this.reward, {
        thing: picture(x - left, y - top, 'levelAtlas', name, { by: 'middle', scale }),
      });
      if (!to) continue;
      const place = {
        ...to,
        ...(to.x !== undefined && { x: to.x - left }),
        ...(to.y !== undefined && { y: to.y - top }),
      };
      this.screen.tweens.add({ targets: thing, ...place, duration: 500, delay, yoyo: true, repeat: -1 });
    }
  }
}
