// The picture of the island, with everything that stands on it now, by day or in the evening.
import Phaser from 'phaser';
import { pop } from '../../../kit/screen/motions.ts';
import type { State } from '../../../kit/screen/state.ts';
import type { Displayed } from '../../rules/story/location-data.ts';

const SEA = { width: 1920, height: 1080 };
/** How many design widths of the island the window shows outside full screen mode. */
const SHARE = 1.2;
const EVENING = { contrast: 0.12, colour: 0x0009b5, alpha: 0.12 };
/** Where the flames start, seen from the campfire's middle. */
const FLAMES = { x: -15, y: 28 };
const FIRE = {
  frame: 'partFire',
  lifespan: { min: 450, max: 900 },
  speedX: { min: -12, max: 12 },
  speedY: { min: -150, max: -80 },
  x: { min: -24, max: 24 },
  scale: { start: 2, end: 0.2 },
  alpha: { start: 1, end: 0.4 },
  frequency: 40,
  advance: 900,
};
/** The lights of the evening, each by the picture of the thing that has to stand there for it. */
const LIGHTS: Readonly<Record<string, string>> = {
  'koster_2.png': 'eveningFire',
  'fakel2.png': 'eveningTorch',
  'home_3.png': 'eveningCabin',
};
/** New things appear one by one; times in milliseconds. */
const ARRIVAL = { each: 180, up: 260, back: 140, peak: 1.12 };
const TITLE = { grows: 1000, stays: 1300, fades: 500 };

/** Leo's picture and place: lost on the first day, at home from the second on. */
const LEO = {
  lost: { img: 'castaway_lost.png', x: 664, y: 512, z: 1, burns: false },
  home: { img: 'castaway_home.png', x: 668, y: 530, z: 2, burns: false },
};

export interface Scenery {
  things: readonly Displayed[];
  /** How bright the island is in the evening; undefined by day. */
  evening: number | undefined;
  /** Whether Leo already looks at home. */
  isHome: boolean;
}

type Thing = Phaser.GameObjects.Image;

/** Names a thing by picture and place, since one picture may stand in several places. */
const nameOf = ({ img, x, y }: Displayed): string => `${img} ${x} ${y}`;

export class Location {
  private readonly ground: Phaser.GameObjects.Container;
  private readonly camp: Phaser.GameObjects.Container;
  private readonly things = new Map<string, Thing>();
  private flames: Phaser.GameObjects.Particles.ParticleEmitter | null = null;
  private dusk: Phaser.GameObjects.GameObject[] = [];

  constructor(
    private readonly state: State,
    scenery: Scenery,
  ) {
    const { add, page } = state;
    this.camp = add
      .container(0, 0, [add.image(0, 0, 'home_location_vr3.jpg')])
      .setSize(SEA.width, SEA.height);
    this.camp.enableFilters();
    this.ground = add.container(0, 0, [this.camp]);
    state.place(this.ground, () => {
      const { realWidth, realHeight, scaleRatio } = page.scale;
      const told = document.fullscreenElement ? 1 : scaleRatio / SHARE;
      const scale = Math.max(told, realWidth / SEA.width, realHeight / SEA.height);
      this.ground.setPosition(realWidth / 2, realHeight / 2).setScale(scale);
    });
    this.show(scenery, false);
  }

  /** Shows what has changed on the island: new things pop up, old ones fade. */
  change(scenery: Scenery): void {
    this.show(scenery, true);
  }

  /** The new day's title floats over the island for a moment. */
  announce(title: string): void {
    const { add, tweens } = this.state;
    const sign = add.image(0, 0, `${title}.png`).setAlpha(0).setScale(0.8);
    this.ground.add(sign);
    tweens.add({ targets: sign, scale: 1, duration: TITLE.grows, ease: 'Quart.easeIn' });
    tweens.add({
      targets: sign,
      alpha: 1,
      duration: TITLE.grows,
      ease: 'Quad.easeOut',
      onComplete: () =>
        tweens.add({
          targets: sign,
          alpha: 0,
          delay: TITLE.stays,
          duration: TITLE.fades,
          onComplete: () => sign.destroy(),
        }),
    });
  }

  private show({ things, evening, isHome }: Scenery, isSeen: boolean): void {
    const all = [isHome ? LEO.home : LEO.lost, ...things].sort((a, b) => a.z - b.z);
    const names = new Set(all.map(nameOf));
    for (const [name, thing] of this.things) if (!names.has(name)) this.remove(name, thing, isSeen);
    const arrivals = all.filter((displayed) => !this.things.has(nameOf(displayed)));
    for (const [i, displayed] of arrivals.entries()) {
      const thing = this.put(displayed);
      if (isSeen) pop(thing, { ...ARRIVAL, delay: i * ARRIVAL.each });
    }
    for (const [depth, displayed] of all.entries()) this.things.get(nameOf(displayed))!.setDepth(depth + 1);
    this.burn(things.find(({ burns }) => burns));
    this.camp.sort('depth');
    this.darken(evening, things);
  }

  /** Puts a thing on the island, with its origin at its foot: so it can grow out of the ground. */
  private put(displayed: Displayed): Thing {
    const { img, x, y } = displayed;
    const thing = this.state.add.image(x - SEA.width / 2, y - SEA.height / 2, img).setOrigin(0.5, 1);
    thing.setPosition(thing.x + thing.width / 2, thing.y + thing.height);
    this.camp.add(thing);
    this.things.set(nameOf(displayed), thing);
    return thing;
  }

  private remove(name: string, thing: Thing, isSeen: boolean): void {
    this.things.delete(name);
    this.state.tweens.add({
      targets: thing,
      alpha: 0,
      duration: isSeen ? 300 : 0,
      onComplete: () => thing.destroy(),
    });
  }

  private burn(fire: Displayed | undefined): void {
    if (!fire) {
      this.flames?.destroy();
      this.flames = null;
      return;
    }
    const { x, y, height, depth } = this.things.get(nameOf(fire))!;
    this.flames ??= this.state.add.particles(x + FLAMES.x, y - height / 2 + FLAMES.y, 'tiles01', FIRE);
    this.camp.add(this.flames.setDepth(depth + 0.5));
  }

  private darken(evening: number | undefined, things: readonly Displayed[]): void {
    const { add } = this.state;
    const { internal } = this.camp.filters!;
    internal.clear();
    for (const thing of this.dusk) thing.destroy();
    this.dusk = [];
    if (!evening) return;
    const { colorMatrix } = internal.addColorMatrix();
    colorMatrix.brightness(evening);
    colorMatrix.contrast(EVENING.contrast, true);
    const lights = ['fireflies', ...things.flatMap(({ img }) => LIGHTS[img] ?? [])];
    this.dusk = [
      add.image(0, 0, 'eveningSky').setBlendMode(Phaser.BlendModes.MULTIPLY),
      add.rectangle(0, 0, SEA.width, SEA.height, EVENING.colour, EVENING.alpha),
      ...lights.map((light) => add.image(0, 0, light).setBlendMode(Phaser.BlendModes.ADD)),
    ];
    this.ground.add(this.dusk);
  }
}
