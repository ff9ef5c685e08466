// Shadows on the ground show where each flying thing will come down to the cloth, and which comes first.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { FEET } from '../rules/cat.ts';
import { CATCHER } from '../rules/flight.ts';
import type { Round } from '../rules/round.ts';
import type { Land } from './Land.ts';

const NIGHT = 0x0a1238;
/** Colour of a bomb's shadow: a warning not to stand there. */
const DANGER = 0xb3122a;
/** Seconds from the cloth up into the air and down again. */
const LONGEST_FLIGHT = 2.33;
/** Scale of a shadow that has just appeared; it grows to its full size. */
const SMALLEST = 0.35;
const DARKEST = 0.5;

export class Shades {
  private readonly group: Phaser.GameObjects.Container;
  private readonly shades: Phaser.GameObjects.Image[] = [];

  constructor(
    private readonly state: State,
    land: Land,
  ) {
    this.group = state.add.container(0, FEET + 3);
    // Under the player's cat.
    land.world.addAt(this.group, land.world.list.length - 1);
  }

  /** `ahead`: seconds since the round's last step. */
  show({ flyers, cat }: Round, ahead: number): void {
    const clothY = cat.cloth.y;
    let shown = 0;
    for (const flyer of flyers) {
      if (flyer.state !== 'flies') continue;
      const { x, after } = flyer.landing(clothY);
      const isSafe = x - flyer.width / 2 > CATCHER.x;
      if (isSafe) continue;
      const near = Math.min(1, 1 - (after - ahead) / LONGEST_FLIGHT);
      this.shade(shown++)
        .setPosition(x, 0)
        .setScale(SMALLEST + (1 - SMALLEST) * near)
        .setAlpha(DARKEST * near)
        .setTint(flyer.kind === 'bomb' ? DANGER : NIGHT)
        .setVisible(true);
    }
    for (; shown < this.shades.length; shown++) this.shades[shown]!.setVisible(false);
  }

  private shade(number: number): Phaser.GameObjects.Image {
    const made = this.shades[number];
    if (made) return made;
    const shade = this.state.add.image(0, 0, 'shade');
    this.shades.push(shade);
    this.group.add(shade);
    return shade;
  }
}
