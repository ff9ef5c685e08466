// The player's marker on the map: it moves to the next pin, out of a finished map and into the next one, or
// back when the player has run out of hearts.
import type Phaser from 'phaser';
import { slide } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import type { Journey } from '../rules/journey.ts';
import { besidePin, type LevelMap, marker } from './LevelMap.ts';
import { SOFT } from './transitions.ts';

type Spot = { x: number; y: number };

/** The frames of the marker. */
const LOOKS = { rests: '4', climbs: '6' };
/** Where the path leaves a map at its top, and enters it from below. */
const EXIT = { x: 370, y: 220 };
const ENTRY = { x: 400, y: 1250 };
/**
 * The marker's slide and its fade share this duration, so that on leaving it is fully transparent
 * just as it reaches `EXIT`, and on entering fully opaque just as it reaches pin 1.
 */
const CROSSES = 1500;
const HOP = { each: 1000, last: 1500 };

/**
 * Each journey first puts the marker at its start, then runs on timers and slides, and calls its
 * callback once at the end.
 */
export class Traveller {
  private readonly marker: Phaser.GameObjects.Container;
  private readonly drop: Phaser.GameObjects.Image;

  constructor(
    private readonly screen: State,
    private readonly map: LevelMap,
    /** Called with the height that the marker moves to and the time it takes, so that the map can follow. */
    private readonly onMove: (y: number, milliseconds: number) => void,
    /** Address of the player's own picture. */
    face?: string,
  ) {
    const parts = marker(screen, LOOKS.rests, face);
    // Only the first part is kept, since `leave` changes its frame for the climb.
    [this.drop] = parts;
    // Hidden until the first `put`, which every journey and `standAt` go through.
    this.marker = screen.add.container(0, 0, parts).setVisible(false);
    map.add(this.marker);
  }

  standAt(pin: number): void {
    this.put(besidePin(pin, 'player'));
  }

  travel(journey: Journey, onArrived: () => void): void {
    if (journey.way === 'on') this.walkOn(journey.to, onArrived);
    if (journey.way === 'out') this.leave(onArrived);
    if (journey.way === 'in') this.enter(onArrived);
    if (journey.way === 'back') this.walkBack(journey, onArrived);
  }

  /**
   * Needs a pin from 2 up, because the marker starts at the one before. The old pin turns solved
   * after 500 ms, the slide waits 500 and takes 750, and the new pin becomes current 100 later.
   */
  private walkOn(pin: number, onArrived: () => void): void {
    const { screen, map } = this;
    this.standAt(pin - 1);
    map.show(pin, 'locked');
    map.show(pin - 1, 'current');
    const reach = () => {
      map.show(pin, 'current');
      onArrived();
    };
    screen.later(500, () => {
      map.show(pin - 1, 'solved');
      const onEnd = () => screen.later(100, reach);
      this.go(besidePin(pin, 'player'), { ms: 750, delay: 500, ...SOFT, onEnd });
    });
  }

  private leave(onGone: () => void): void {
    const { screen, map } = this;
    this.standAt(8);
    this.drop.setFrame(LOOKS.climbs);
    map.show(8, 'current');
    screen.later(1500, () => {
      map.show(8, 'solved');
      this.fade(0, CROSSES, 500);
      this.go(EXIT, { ms: CROSSES, delay: 500, ...SOFT, onEnd: () => screen.later(500, onGone) });
    });
  }

  private enter(onArrived: () => void): void {
    const { screen, map } = this;
    this.put(ENTRY, 0);
    map.show(1, 'locked');
    const reach = () => {
      map.show(1, 'current');
      onArrived();
    };
    screen.later(1000, () => {
      this.fade(1, CROSSES);
      const onEnd = () => screen.later(500, reach);
      this.go(besidePin(1, 'player'), { ms: CROSSES, ...SOFT, onEnd });
    });
  }

  /**
   * Goes down pin by pin and locks those it passes. From 4 to 2, pins 1 to 4 start as solved, 4
   * and then 3 are locked, and 2 becomes current. `to` must be below `from`: the hops count down
   * and end only on meeting it. From 9, the marker fades in at `EXIT` and hops to 8 first.
   */
  private walkBack({ from, to }: { from: number; to: number }, onArrived: () => void): void {
    const { screen, map } = this;
    const comesFromAbove = from > 8;
    if (comesFromAbove) this.put(EXIT, 0);
    else this.standAt(from);
    for (let pin = 1; pin <= Math.min(8, from); pin++) map.show(pin, 'solved');
    const hop = (pin: number) => {
      const isLast = pin === to;
      const reach = () => {
        map.show(pin, isLast ? 'current' : 'locked');
        if (isLast) onArrived();
        else hop(pin - 1);
      };
      // Even speed joins the hops into one walk; only the last slows to a halt.
      const pace = isLast ? { ms: HOP.last, ease: 'Sine.easeOut' } : { ms: HOP.each, ease: 'Linear' };
      this.go(besidePin(pin, 'player'), { ...pace, onEnd: reach });
    };
    screen.later(500, () => {
      if (comesFromAbove) this.fade(1, 500);
      else map.show(from, 'locked');
      hop(from - 1);
    });
  }

  /**
   * Zero milliseconds tells the map to follow at once, without a glide.
   */
  private put({ x, y }: Spot, alpha = 1): void {
    this.marker.setVisible(true).setAlpha(alpha).setPosition(x, y);
    this.onMove(y, 0);
  }

  private go(to: Spot, plan: { ms: number; delay?: number; ease: string; onEnd: () => void }): void {
    slide(this.marker, to, plan);
    // Waits out the slide's own delay, so that the map sets off together with the marker.
    this.screen.later(plan.delay ?? 0, () => this.onMove(to.y, plan.ms));
  }

  private fade(alpha: number, duration: number, delay = 0): void {
    this.screen.tweens.add({ targets: this.marker, alpha, duration, delay, ease: 'Sine.easeIn' });
  }
}
