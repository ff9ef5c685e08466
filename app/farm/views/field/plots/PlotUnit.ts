// The plants or the animal on one plot. They sway, hop when their profit is taken, and vanish at the harvest.
import Phaser from 'phaser';
import type { Area } from '../../../../kit/screen/area.ts';
import { pop } from '../../../../kit/screen/motions.ts';
import { tap } from '../../../../kit/screen/tap.ts';
import { plotSheet } from '../../../assets.ts';
import type { PlantedUnit } from '../../../rules/field/plots/plot-units.ts';
import { bring } from '../../pieces/bring.ts';
import { picture } from '../../pieces/build.ts';
import { fling } from '../../pieces/fling.ts';
import type { Screen } from '../../screen.ts';
import { type KindLook, kindLooks } from './kind-looks.ts';
import { PLOT, PlotArea, PlotPositionTable } from './positions.ts';

/** Half a sway, in milliseconds. */
const CALM = { plants: 800, single: 1000 };
export const PACES = { harvest: 100, afterHarvest: 800 };

/** A plant rises for `each` milliseconds and falls as long. Some start up to `latest` milliseconds later. */
const HOP = { each: 100, latest: 100, height: 10, growth: 0.2 };
/** A single figure breathes instead of swaying: it grows wider and flatter by this part of its size. */
const BREATH = 0.05;

const THROW = {
  speedX: [-100, 100],
  speedY: [-700, -500],
  gravity: 1500,
  scale: [0.7, 0.8],
  lasts: 900,
} as const;
const THROWN_AT_MOST = 10;

/** The tap area of a plot with an animal. It includes the animal, which stands before the plot behind. */
const WITH_ANIMAL: Area = [
  [0, 58],
  [48, 28],
  [48, -42],
  [140, -42],
  [140, 28],
  [188, 58],
  [94, 116],
];

interface Figure {
  image: Phaser.GameObjects.Image;
  /** The image's `y` while it doesn't hop. */
  y: number;
  hopsAfter: number;
  sway?: readonly [from: number, to: number];
}

export class PlotUnit extends Phaser.GameObjects.Container {
  private readonly look: KindLook;
  /** The ground's upper left corner, counted from the plot's middle. */
  private readonly corner: readonly [x: number, y: number];
  private figures: Figure[] = [];
  private calm: Phaser.Tweens.Tween;
  /** The values that tweens change: sway from 0 to 1, hop in milliseconds, and the size that is left. */
  private readonly pose = { calm: 0, hop: 0, size: 1 };
  private thrown = 0;

  constructor(
    readonly screen: Screen,
    private readonly unit: PlantedUnit,
  ) {
    const { x, y } = PlotPositionTable[unit.plotNumber]!;
    super(screen, x, y);
    this.look = kindLooks[unit.plotType];
    this.corner = 'fenced' in this.look ? [-102, -66] : [-84, -48];
    this.calm = screen.tweens.add({
      targets: this.pose,
      calm: 1,
      duration: this.pace,
      yoyo: true,
      repeat: -1,
      onUpdate: () => this.stand(),
    });
    const { pictures } = screen.page;
    this.once(Phaser.GameObjects.Events.DESTROY, (_: unknown, withState: boolean) => {
      screen.tweens.killTweensOf(this.pose);
      if (!withState) pictures.free(this);
    });
    void bring(this, [plotSheet(unit.plotType)]).then((isThere) => isThere && this.draw());
  }

  /** Pops into sight. */
  toggle(): void {
    pop(this, { from: 0.6 });
  }

  /** Stops the sway while nobody can see the plot. */
  rest(isResting: boolean): void {
    if (isResting) this.calm.pause();
    else if (this.pose.size > 0) this.calm.resume();
  }

  toggleUnit(): void {
    if (this.pose.hop > 0) return;
    const duration = HOP.latest + 2 * HOP.each;
    this.screen.tweens.add({
      targets: this.pose,
      hop: duration,
      duration,
      onComplete: () => {
        this.pose.hop = 0;
      },
    });
  }

  emitUnit(): void {
    if (this.thrown === THROWN_AT_MOST) return;
    this.thrown++;
    const [left, top] = this.corner;
    fling(this, left + 80, top - 20, ['unitsAtlas', this.unit.plotType], THROW).once(
      Phaser.GameObjects.Events.DESTROY,
      () => this.thrown--,
    );
  }

  /** The last tap of the harvest takes the plants away: only the ground stays. */
  harvestUnit(): void {
    this.calm.pause();
    const onUpdate = () => this.stand();
    this.screen.tweens.chain({
      targets: this.pose,
      tweens: [
        { size: 1.2, duration: 100, onUpdate },
        { size: 0, duration: 150, onUpdate },
      ],
    });
  }

  reuseUnit(): void {
    this.pose.size = 1;
    this.calm.resume();
  }

  /** Each half of a sway takes so many milliseconds from now on. */
  setPace(halfSway: number): void {
    this.calm.timeScale = this.pace / halfSway;
  }

  private get pace(): number {
    return 'x' in this.look ? CALM.single : CALM.plants;
  }

  private draw(): void {
    const { look, screen } = this;
    const { plotNumber, plotType } = this.unit;
    const isFenced = 'fenced' in look;
    if (isFenced) this.put(33, 26, `${plotType}G`);
    else this.put(0, plotType === 'butterfly' ? -5 : 0, `${plotType}G`);
    if (isFenced) this.put(0, -10, `${plotType}F`);
    this.figures =
      'x' in look
        ? [this.figure(look.x, look.y)]
        : look.map(([x, y, from, to]) => ({ ...this.figure(x, y), sway: [from, to] }));
    this.stand();
    const collect = () => screen.farm.farm.plots.plotUnits.actionUnitTap(plotNumber);
    const area = 'x' in look ? WITH_ANIMAL : PlotArea;
    tap(this.setSize(PLOT.width, PLOT.height), `plot${plotNumber}`, collect, {
      on: 'press',
      slides: true,
      area,
    });
    this.toggle();
  }

  private figure(x: number, y: number): Figure {
    const image = this.put(x, y, this.unit.plotType, 'foot');
    return { image, y: image.y, hopsAfter: Phaser.Math.Between(0, HOP.latest) };
  }

  private put(x: number, y: number, frame: string, by?: 'foot'): Phaser.GameObjects.Image {
    const [left, top] = this.corner;
    const image = picture(left + x, top + y, 'plotUnitAtlas', frame, by && { by })(this.screen);
    this.add(image);
    return image;
  }

  private stand(): void {
    const { calm, hop, size } = this.pose;
    for (const { image, y, sway, hopsAfter } of this.figures) {
      const jump = Math.max(0, 1 - Math.abs((hop - hopsAfter) / HOP.each - 1));
      const scale = size * (1 + HOP.growth * jump);
      const breath = sway ? 0 : BREATH * calm;
      if (sway) image.angle = sway[0] + (sway[1] - sway[0]) * calm;
      image.setScale(scale * (1 + breath), scale * (1 - breath));
      image.y = y - HOP.height * jump;
    }
  }
}
