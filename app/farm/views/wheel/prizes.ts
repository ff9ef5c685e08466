// The turning wheel with its prizes.
import type Phaser from 'phaser';
import { pulse } from '../../../kit/screen/motions.ts';
import type { Prize } from '../../rules/tables/wheel.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { burst } from '../pieces/fling.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

/** The fields clockwise from the top: where their words stand, from the wheel's middle, and their size. */
const FIELDS = [
  ['time', 1, -113, 30],
  ['key', 101, -59, 40],
  ['diamond', 99, 57, 40],
  ['coin', -1, 115, 40],
  ['moretime', -97, 57, 30],
  ['jackpot', -97, -57, 30],
] as const satisfies readonly (readonly [Prize | 'jackpot', number, number, number])[];
const FIELD = 360 / FIELDS.length;

const PICTURES: Readonly<Record<Prize, readonly [key: string, frame: string]>> = {
  time: ['wheelAtlas', 'clock'],
  key: ['birdAtlas', 'key'],
  diamond: ['wheelAtlas', 'diamond'],
  coin: ['pickerAtlas', 'coinPickerCoin'],
  moretime: ['wheelAtlas', 'clock'],
};
const THROW = {
  speedX: [-260, 260],
  speedY: [-620, -260],
  gravity: 1300,
  scale: [0.7, 1.1],
  lasts: 900,
  alpha: 0,
} as const;

export class WheelOfPrizes {
  private readonly roll: Layer;
  private readonly names: Readonly<Record<Prize | 'jackpot', Phaser.GameObjects.Text>>;
  private readonly arrow: Phaser.GameObjects.Image;

  constructor(
    private readonly screen: Screen,
    private readonly group: Layer,
    angle: number,
  ) {
    const { min } = screen.language.texts.game.wheel.wheelRolls;
    const texts = {
      time: `15 ${min}`,
      key: '1',
      diamond: '5',
      coin: '2X',
      moretime: `30 ${min}`,
      jackpot: '',
    };
    this.roll = screen.add.container(1, -491).setAngle(angle);
    group.add(this.roll);
    build(this.roll, { roll: picture(0, 0, 'wheelAtlas', 'roll', { by: 'middle' }) });
    const names = FIELDS.map(([prize, x, y, size], i) => {
      const text = words(x, y, size, {
        text: texts[prize],
        angle: FIELD * i,
        edge: ['#5B3F35', 4],
        room: 112,
      });
      return [prize, build(this.roll, { text }).text] as const;
    });
    this.names = Object.fromEntries(names) as typeof this.names;
    this.arrow = build(group, { arrow: picture(0, -491, 'wheelAtlas', 'arrow') }).arrow.setOrigin(0.5, 0.49);
  }

  set jackpot(sum: number) {
    say(this.names.jackpot, String(sum));
  }

  /**
   * Turns the wheel once, and on until the prize stands at the top, ever more slowly. `onEnd` gets the angle
   * at which the wheel rests.
   */
  spin(prize: Prize, onEnd: (angle: number) => void): void {
    const { roll, screen } = this;
    const rest = 360 - FIELD * FIELDS.findIndex(([name]) => name === prize);
    const onUpdate = () => this.feelFields();
    screen.tweens.chain({
      targets: roll.setAngle(0),
      tweens: [
        { angle: { from: 0, to: 360 }, duration: 3000, ease: 'Linear', onUpdate },
        { angle: { from: 0, to: rest }, duration: 12.5 * rest, ease: 'Sine.easeOut', onUpdate },
      ],
      onComplete: () => {
        this.celebrate(prize);
        onEnd(rest);
      },
    });
  }

  private passed = 0;

  /** Lets the pointer nod whenever another field begins. */
  private feelFields(): void {
    const passed = Math.floor((((this.roll.angle + 360) % 360) + FIELD / 2) / FIELD);
    if (passed === this.passed) return;
    this.passed = passed;
    this.screen.tweens.add({
      targets: this.arrow,
      angle: { from: 9, to: 0 },
      duration: 200,
      ease: 'Back.easeOut',
    });
  }

  private celebrate(prize: Prize): void {
    pulse(this.names[prize], { peak: 1.4, each: 150, beats: 3 });
    burst(10, this.group, 0, -620, PICTURES[prize], THROW);
  }
}
