// What grows or lives on one plot. It sways, hops when its profit is taken, and is gone once it is harvested.
import Phaser from 'phaser';
import { pop } from '../../../kit/screen/motions.ts';
import { tap } from '../../../kit/screen/tap.ts';
import type { PlantedUnit } from '../../rules/field/plots/plot-units.ts';
import { picture } from '../pieces/build.ts';
import { fling } from '../pieces/fling.ts';
import type { Screen } from '../screen.ts';
import { kindLooks } from './kind-looks.ts';
import { PlotPositionTable } from './plots.ts';

/** Half a sway, in milliseconds: it is faster during the harvest, and a little faster after it. */
const CALM = { plants: 800, single: 1000, hurried: 100 };
const HOP = { each: 100, latest: 100, height: 10, growth: 0.2 };
/** A single one breathes: it grows wider and flatter by so much. */
const BREATH = 0.05;
const THROW = {
  speedX: [-100, 100],
  speedY: [-700, -500],
  gravity: 1500,
  scale: [0.7, 0.8],
  lasts: 900,
} as const;
const THROWN_AT_MOST = 10;

interface Sprite {
  image: Phaser.GameObjects.Image;
  y: number;
  /** The angles that it sways between; none for what breathes. */
  sway?: readonly [from: number, to: number];
  /** Not all hop at once. */
  delay: number;
}

export class PlotUnit extends Phaser.GameObjects.Container {
  private sprites: Sprite[] = [];
  private calm?: Phaser.Tweens.Tween;
  private hop?: Phaser.Tweens.Tween;
  private flying = 0;
  /** `size` is what the harvest has left of them. */
  private readonly pose = { calm: 0, hop: 0, size: 1 };

  constructor(
    readonly screen: Screen,
    private readonly unit: PlantedUnit,
  ) {
    const { x, y } = PlotPositionTable[unit.plotNumber]!;
    super(screen, x, y);
    const { pictures } = screen.page;
    const sheets = [`${unit.plotType}Plot`];
    void pictures.load(this, sheets).then(() => this.scene && this.draw());
    this.once(Phaser.GameObjects.Events.DESTROY, (_: unknown, withState: boolean) => {
      if (!withState) pictures.free(this);
    });
  }

  /** Comes into sight. */
  toggle(): void {
    pop(this, { from: 0.6 });
  }

  toggleUnit(): void {
    if (this.hop?.isPlaying()) return;
    const duration = HOP.latest + 2 * HOP.each;
    this.hop = this.screen.tweens.add({
      targets: this.pose,
      hop: { from: 0, to: duration },
      duration,
      onUpdate: () => this.stand(),
    });
  }

  emitUnit(): void {
    if (this.flying === THROWN_AT_MOST) return;
    this.flying++;
    const thrown = fling(this, -4, -68, ['unitsAtlas', this.unit.plotType], THROW);
    thrown.once(Phaser.GameObjects.Events.DESTROY, () => this.flying--);
  }

  harvestUnit(): void {
    this.calm?.pause();
    this.screen.tweens.chain({
      targets: this.pose,
      tweens: [
        { size: 1.2, duration: 100, onUpdate: () => this.stand() },
        { size: 0, duration: 150, onUpdate: () => this.stand() },
      ],
    });
  }

  reuseUnit(): void {
    this.pose.size = 1;
    this.calm?.resume();
    this.stand();
  }

  setPace(halfSway: number): void {
    if (this.calm) this.calm.timeScale = this.usualPace / halfSway;
  }

  private get usualPace(): number {
    return Array.isArray(kindLooks[this.unit.plotType]) ? CALM.plants : CALM.single;
  }

  private draw(): void {
    const { screen, unit } = this;
    const { plotNumber, plotType } = unit;
    const look = kindLooks[plotType];
    const isFenced = 'fenced' in look;
    const [left, top] = isFenced ? [-102, -66] : [-84, -48];
    const add = (x: number, y: number, frame: string, by: 'corner' | 'foot' = 'corner') => {
      const image = picture(left + x, top + y, 'plotUnitAtlas', frame, { by })(screen);
      this.add(image);
      return image;
    };
    const ground = isFenced
      ? add(33, 26, `${plotType}G`)
      : add(0, plotType === 'butterfly' ? -5 : 0, `${plotType}G`);
    if (isFenced) add(0, -10, `${plotType}F`);
    tap(ground, `plot${plotNumber}`, () => screen.farm.farm.plots.plotUnits.actionUnitTap(plotNumber), {
      on: 'press',
    });
    const stand = (x: number, y: number, sway?: readonly [number, number]): Sprite => ({
      image: add(x, y, plotType, 'foot'),
      y: top + y,
      ...(sway && { sway }),
      delay: Phaser.Math.Between(0, HOP.latest),
    });
    this.sprites =
      'x' in look ? [stand(look.x, look.y)] : look.map(([x, y, from, to]) => stand(x, y, [from, to]));
    this.calm = screen.tweens.add({
      targets: this.pose,
      calm: 1,
      duration: this.usualPace,
      yoyo: true,
      repeat: -1,
      onUpdate: () => this.stand(),
    });
    this.once(Phaser.GameObjects.Events.DESTROY, () => screen.tweens.killTweensOf(this.pose));
    this.toggle();
  }

  private stand(): void {
    const { calm, hop, size } = this.pose;
    for (const { image, y, sway, delay } of this.sprites) {
      const time = Math.max(0, hop - delay);
      const jump = Math.max(0, 1 - Math.abs(time / HOP.each - 1));
      const scale = size * (1 + HOP.growth * jump);
      const breath = sway ? 0 : BREATH * calm;
      if (sway) image.setAngle(sway[0] + (sway[1] - sway[0]) * calm);
      image.setScale(scale * (1 + breath), scale * (1 - breath)).setY(y - HOP.height * jump);
    }
  }
}

export const PACES = { harvest: CALM.hurried, after: CALM.plants };
