// The field of a round on the screen: the land, the player's cat, and the other actors once they are loaded.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { inPlay } from '../assets.ts';
import type { Round } from '../rules/round.ts';
import type { Sky } from '../session.ts';
import { Cast } from './Cast.ts';
import { Hero, type Outfit } from './Hero.ts';
import { Land } from './Land.ts';

export class Field {
  readonly land: Land;
  readonly hero: Hero;
  cast: Cast | null = null;
  private air: Phaser.GameObjects.Container | null = null;

  constructor(
    private readonly state: State,
    sky: Sky,
    outfit: Outfit,
  ) {
    this.land = new Land(state, sky);
    this.hero = new Hero(state, outfit);
    this.land.world.add(this.hero.group);
  }

  /** Loads the other actors. What flies is drawn above everything that is on the screen at this call. */
  async bringCast(): Promise<void> {
    const { state, land } = this;
    const air = state.add.container();
    this.air = air;
    // Another round may begin meanwhile; `air` is then gone.
    const came = await state.page.pictures.loadWithRetry(state.scene.key, inPlay(), () => Boolean(air.scene));
    if (came) this.cast = new Cast(state, land, air);
  }

  /** `ahead`: seconds since the round's last step. */
  show(round: Round, ahead: number): void {
    const { cat, boosters } = round;
    const scroll = this.land.follow(cat.x + cat.vx * ahead);
    this.air?.setX(-scroll);
    this.hero.show(cat, ahead, boosters.has('sneaker'));
    this.cast?.show(round, ahead);
  }
}
