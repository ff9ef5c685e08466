// The player's cat on the screen: the cat in its sneakers, the cloth over its head, and effects around it.
import type Phaser from 'phaser';
import { film, play } from '../../kit/screen/film.ts';
import type { State } from '../../kit/screen/state.ts';
import { catIn } from '../assets.ts';
import { type Cat, FEET } from '../rules/cat.ts';
import type { Slot } from '../rules/items.ts';

export interface Outfit {
  obuv: Slot;
  batut: Slot;
}

/** From the cat's right edge, which is its `x` in the rules, to its middle. */
const MIDDLE = 40;
const CLOTH = -120;
const HOP = 18;
const FILMS = {
  stand: { prefix: 'stand', to: 19 },
  run: { prefix: 'run', to: 19 },
  back: { prefix: 'back', to: 13 },
  turn: { prefix: 'turn', to: 11, once: true },
};
/** `x` and `y` are the upper left corner, counted from the point between the cat's feet. */
const EFFECTS = {
  magnet: { key: 'magnetAtlas', name: 'magnetAnim', to: 29, x: -90, y: -220 },
  kick: { key: 'magnetAtlas2', name: 'magnetAnim', to: 10, x: -90, y: -216 },
  bomb: { key: 'boomAtlas', name: 'catBombRight', to: 59, x: -120, y: -214 },
};

export class Hero {
  readonly group: Phaser.GameObjects.Container;
  private readonly cat: Phaser.GameObjects.Sprite;
  private readonly cloth: Phaser.GameObjects.Image;
  private dust: Phaser.GameObjects.Sprite | null = null;
  private readonly effects = new Map<keyof typeof EFFECTS, Phaser.GameObjects.Sprite>();
  private outfit: Outfit;
  /** Name of the film that runs. */
  private shown = '';

  constructor(
    private readonly state: State,
    outfit: Outfit,
  ) {
    this.outfit = outfit;
    this.cloth = state.add.image(0, CLOTH, 'cloths', '0-80').setOrigin(0.5, 30 / 80);
    this.cat = state.add.sprite(0, 0, `cat${outfit.obuv}`).setOrigin(0.5, 122 / 128);
    this.group = state.add.container(0, FEET, [this.cloth, this.cat]);
  }

  /** Changes the cat's outfit. Only the pictures in the sneakers that it wears stay in memory. */
  async dress(outfit: Outfit): Promise<void> {
    this.outfit = outfit;
    const { pictures } = this.state.page;
    const [next, worn] = [outfit.obuv, this.worn];
    if (next === worn) return;
    const came = await pictures.load('MainMenu', catIn(next));
    if (!came || !this.cat.scene || this.outfit !== outfit) return;
    this.cat.stop().setTexture(`cat${next}`);
    this.shown = '';
    pictures.free('MainMenu', catIn(worn));
  }

  /** Number of the sneakers that the cat is drawn in; those of a new `outfit` may still be loading. */
  private get worn(): number {
    return Number(this.cat.texture.key.slice(-1));
  }

  /** `ahead`: seconds since the last step. */
  show({ x, vx, pose, catDirection, width }: Cat, ahead: number, isFast: boolean): void {
    this.group.x = x - MIDDLE + vx * ahead;
    this.cloth.setFrame(`${this.outfit.batut}-${width}`);
    const { prefix, to, ...how } = FILMS[pose];
    // The film of a turn is named for the side that the cat turns away from.
    const looksLeft = (catDirection === 'left') !== (pose === 'turn');
    const name = `${prefix}Sneak${looksLeft ? 'B' : ''}${this.worn}`;
    if (name !== this.shown) {
      this.shown = name;
      play(this.cat, { name, to, rate: 23, ...how });
    }
    this.raiseDust(isFast && pose === 'run' ? catDirection : null);
  }

  /** The cloth gives way under a kitten, and the cat's knees with it. */
  bounce(effects: { kick: boolean; magnet: boolean }): void {
    const { tweens } = this.state;
    tweens.killTweensOf([this.cat, this.cloth]);
    this.land();
    this.cloth.setY(CLOTH + 9);
    this.cat.setScale(1.06, 0.92);
    tweens.add({ targets: this.cloth, y: CLOTH, duration: 420, ease: 'Elastic.easeOut' });
    tweens.add({ targets: this.cat, scaleX: 1, scaleY: 1, duration: 260, ease: 'Back.easeOut' });
    if (effects.kick) this.flash('kick');
    if (effects.magnet) this.flash('magnet');
  }

  /** Lets the cat hop for joy. A kitten that hits the cloth brings it back to the ground. */
  hop(): void {
    this.land();
    const up = { y: FEET - HOP, duration: 130, ease: 'Quad.easeOut', yoyo: true };
    this.state.tweens.add({ targets: this.group, ...up });
  }

  explode(): void {
    this.flash('bomb');
  }

  /** Ends the effects of magnet and kick, because the cat turns. */
  calm(): void {
    this.end('magnet');
    this.end('kick');
  }

  private land(): void {
    this.state.tweens.killTweensOf(this.group);
    this.group.setY(FEET);
  }

  private flash(effect: keyof typeof EFFECTS): void {
    const { key, name, to, x, y } = EFFECTS[effect];
    this.end(effect);
    const sprite = film(this.state, x, y, key, { name, to, rate: 23, once: true }).setOrigin(0);
    sprite.once('animationcomplete', () => this.end(effect));
    this.effects.set(effect, sprite);
    this.group.add(sprite);
  }

  private end(effect: keyof typeof EFFECTS): void {
    this.effects.get(effect)?.destroy();
    this.effects.delete(effect);
  }

  private raiseDust(side: Cat['catDirection'] | null): void {
    if (!side) {
      this.dust?.setVisible(false);
      return;
    }
    if (!this.dust) {
      this.dust = this.state.add.sprite(0, 6, 'dustAtlas').setVisible(false);
      this.group.addAt(this.dust, 0);
    }
    const name = side === 'right' ? 'dustRight' : 'dustLeft';
    const runs = this.dust.visible && this.dust.name === name;
    if (runs) return;
    this.dust.setOrigin(side === 'right' ? 1 : 0, 1).setVisible(true);
    play(this.dust.setName(name), { name, to: 19, rate: 23 });
  }
}
