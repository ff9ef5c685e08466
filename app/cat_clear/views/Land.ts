// The land from the villain's tower to the catcher's hill. The view follows the player's cat along it.
import type Phaser from 'phaser';
import { film } from '../../kit/screen/film.ts';
import type { State } from '../../kit/screen/state.ts';
import { WORLD } from '../rules/flight.ts';
import type { Sky } from '../session.ts';
import { StoneCat } from './StoneCat.ts';

/** The picture of each sky, and the tint that its light gives to the land. */
const SKIES: Record<Sky, { key: string; light: number }> = {
  morning: { key: 'parallaxBg1', light: 0xfff6e6 },
  noon: { key: 'parallaxBg2', light: 0xffffff },
  sunset: { key: 'parallaxBg3', light: 0xffd9c4 },
  night: { key: 'parallaxBg4', light: 0x8f9fe2 },
};
const VIEW = 960;
const END = WORLD.width - VIEW;
/** Furthest scroll at which the view still shows the statue's whole board. */
const BOARD_SEEN = 345;
const TURNS = { duration: 400, ease: 'Sine.easeInOut' };
/** Rock and waterfall are far away: they follow the view for this share of its scroll. */
const FAR = 172 / END;
const WATER = 345;

export class Land {
  /** Everything that stands or runs on the land. */
  readonly world: Phaser.GameObjects.Container;
  /** Holds the villain, behind the pieces of wall around the tower's windows. */
  readonly inTower: Phaser.GameObjects.Container;
  readonly statue: StoneCat;
  /** Where the statue stands, unless an offer brings it to the front. */
  private readonly statuePlace: Phaser.GameObjects.Container;
  private readonly rock: Phaser.GameObjects.Image;
  private readonly water: Phaser.GameObjects.Sprite;
  private furthest = END;

  constructor(
    private readonly state: State,
    sky: Sky,
  ) {
    const { key, light } = SKIES[sky];
    state.add.image(0, 0, key).setOrigin(0);
    const part = (x: number, y: number, key: string) =>
      state.add.image(x, y, key).setOrigin(0).setTint(light);
    this.rock = part(0, 35, 'rock');
    this.water = film(state, WATER, 153, 'waterAtlas', { name: 'waterfall', to: 7, rate: 23 });
    this.statue = new StoneCat(state, light);
    this.statuePlace = state.add.container(0, 0, this.statue.group);
    this.inTower = state.add.container();
    this.world = state.add.container(0, 0, [
      this.rock,
      this.water.setOrigin(0).setTint(light),
      part(0, 242, 'grass'),
      part(0, 15, 'tower'),
      part(1100, 240, 'pussyHill'),
      this.statuePlace,
      this.inTower,
      part(28, 139, 'window1mask'),
      part(27, 294, 'window2mask'),
    ]);
  }

  /** Scrolls the view until `x` is in its middle, as far as the land reaches. Returns the scroll. */
  follow(x: number): number {
    const scroll = Math.min(Math.max(0, x - VIEW / 2), this.furthest);
    this.world.x = -scroll;
    this.rock.x = scroll * FAR;
    this.water.x = WATER + scroll * FAR;
    return scroll;
  }

  /** Keeps the statue's offer in view, also when the player's cat stands below the hill. */
  turnToStatue(): void {
    this.turn(BOARD_SEEN);
  }

  turnToPlayer(): void {
    this.turn(END);
  }

  /** Puts the statue back in its place, after an offer has brought it to the front. */
  takeBackStatue(): void {
    this.statuePlace.add(this.statue.group);
  }

  private turn(furthest: number): void {
    this.state.tweens.add({ targets: this, furthest, ...TURNS });
  }
}
