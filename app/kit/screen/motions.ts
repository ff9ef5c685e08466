// How things arrive, ask for a tap, and go. Each thing stands where and as large as it shall rest: a motion starts
// from there and ends there.
import type Phaser from 'phaser';

type Thing = Phaser.GameObjects.GameObject &
  Phaser.GameObjects.Components.Transform &
  Phaser.GameObjects.Components.Visible;
type Step = Omit<Phaser.Types.Tweens.TweenBuilderConfig, 'targets'>;
type Pose = Partial<Pick<Thing, 'x' | 'y' | 'scaleX' | 'scaleY' | 'visible'>>;

export interface Motion {
  pause(): void;
  resume(): void;
  /** Ends it before its time: the thing stands at rest. */
  stop(): void;
}

interface Timing {
  delay?: number;
  ease?: string;
  /** Hears that the motion has run to its end. */
  onEnd?: () => void;
}

/** What moves now. A further motion of that kind ends the earlier one first, so that nothing drifts away from its rest. */
const moving = { size: new WeakMap<Thing, Motion>(), place: new WeakMap<Thing, Motion>() };

/** Whatever moves the thing ends now. */
export function stop(thing: Thing): void {
  for (const kind of Object.values(moving)) kind.get(thing)?.stop();
}

/** Grows into sight: beyond its size, and back to it. */
export function pop(
  thing: Thing,
  {
    from = 0,
    peak = 1.2,
    up = 150,
    back = 100,
    ease = 'Linear',
    ...timing
  }: Timing & { from?: number; peak?: number; up?: number; back?: number } = {},
): Motion {
  moving.size.get(thing)?.stop();
  const sized = sizesOf(thing);
  // Until its time has come, it isn't there.
  const show = timing.delay ? () => thing.setVisible(true) : undefined;
  const steps = [
    { ...sized(peak), duration: up, ease, onStart: show },
    { ...sized(1), duration: back, ease },
  ];
  Object.assign(thing, sized(from), { visible: !timing.delay });
  return move('size', thing, steps, { ...sized(1), ...(show && { visible: true }) }, timing);
}

/** The way out: a little larger, then away. It takes no more taps; in the end it is invisible, and as large as before. */
export function popOut(
  thing: Thing,
  {
    peak = 1.1,
    up = 100,
    down = 150,
    ease = 'Linear',
    onEnd,
    ...timing
  }: Timing & { peak?: number; up?: number; down?: number } = {},
): Motion {
  moving.size.get(thing)?.stop();
  takeNoTaps(thing);
  const sized = sizesOf(thing);
  const steps = [
    { ...sized(peak), duration: up, ease },
    { ...sized(0), duration: down, ease },
  ];
  const leave = () => {
    Object.assign(thing.setVisible(false), sized(1));
    onEnd?.();
  };
  return move('size', thing, steps, sized(1), { ...timing, onEnd: leave });
}

/** Breathes between its size and `peak` times that: for ever, or in bouts of so many beats with a rest between them. */
export function pulse(
  thing: Thing,
  {
    peak = 1.1,
    each = 300,
    ease = 'Sine.easeInOut',
    beats,
    rest,
    ...timing
  }: Timing & { peak?: number; each?: number; beats?: number; rest?: number } = {},
): Motion {
  moving.size.get(thing)?.stop();
  const sized = sizesOf(thing);
  const beat = {
    ...sized(peak),
    duration: each,
    ease,
    yoyo: true,
    repeat: beats === undefined ? -1 : beats - 1,
  };
  return move('size', thing, [beat], sized(1), timing, rest);
}

/** Goes to another place, by `beyond` too far if told, and back to it. */
export function slide(
  thing: Thing,
  to: { x?: number; y?: number },
  {
    ms = 200,
    beyond = 0,
    back = 50,
    ease = 'Sine.easeOut',
    ...timing
  }: Timing & { ms?: number; beyond?: number; back?: number } = {},
): Motion {
  const { x, y } = thing;
  moving.place.get(thing)?.stop();
  const end = { x: thing.x, y: thing.y, ...to };
  const [dx, dy] = [end.x - x, end.y - y];
  // It turns round where it is, also in the middle of another slide.
  thing.setPosition(x, y);
  const further = beyond / (Math.hypot(dx, dy) || 1);
  const steps = [{ x: end.x + dx * further, y: end.y + dy * further, duration: ms, ease }];
  if (beyond) steps.push({ ...end, duration: back, ease });
  return move('place', thing, steps, end, timing);
}

/** Says no: to and fro, less and less. */
export function shake(
  thing: Thing,
  {
    by = 8,
    times = 3,
    each = 50,
    ease = 'Sine.easeInOut',
    ...timing
  }: Timing & { by?: number; times?: number; each?: number } = {},
): Motion {
  moving.place.get(thing)?.stop();
  const { x } = thing;
  const swings = Array.from({ length: 2 * times }, (_, i) => (i % 2 ? -by : by) * (1 - i / (2 * times)));
  const steps = [...swings, 0].map((away) => ({ x: x + away, duration: each, ease }));
  return move('place', thing, steps, { x }, timing);
}

/** One star of many that twinkle for ever, each in its own time: it turns its size from one scale to the other. */
export type Star = readonly [
  x: number,
  y: number,
  angle: number,
  scale: number,
  other: number,
  delay: number,
];

/** Strews stars over a panel. They rest and go on together. */
export function stars(
  panel: Phaser.GameObjects.Container,
  [key, frame]: readonly [key: string, frame?: string],
  rows: readonly Star[],
  { each = 300, ease = 'Linear' } = {},
): Motion {
  const twinkles = rows.map(([x, y, angle, scale, other, delay]) => {
    const star = panel.scene.add.image(x, y, key, frame).setAngle(angle).setScale(scale);
    panel.add(star);
    return pulse(star, { peak: other / scale, each, ease, delay });
  });
  const all = (act: keyof Motion) => () => {
    for (const twinkle of twinkles) twinkle[act]();
  };
  return { pause: all('pause'), resume: all('resume'), stop: all('stop') };
}

/** A thing that hangs by its corner would grow from there: from now on its middle holds it, in the same place. */
export function holdInMiddle<T extends Phaser.GameObjects.Image | Phaser.GameObjects.Text>(thing: T): T {
  const { x, y, displayWidth, displayHeight, originX, originY } = thing;
  thing.setOrigin(0.5);
  thing.setPosition(x + displayWidth * (0.5 - originX), y + displayHeight * (0.5 - originY));
  return thing;
}

/** From now on neither the thing nor what lies in it answers to a finger. */
export function takeNoTaps(thing: Phaser.GameObjects.GameObject): void {
  thing.disableInteractive();
  if ('list' in thing) for (const part of thing.list as Phaser.GameObjects.GameObject[]) takeNoTaps(part);
}

const sizesOf = ({ scaleX, scaleY }: Thing) => {
  return (times: number): Pose => ({ scaleX: scaleX * times, scaleY: scaleY * times });
};

function move(
  kind: keyof typeof moving,
  thing: Thing,
  steps: Step[],
  end: Pose,
  { delay = 0, onEnd }: Timing,
  /** Starts it all over again, after so many milliseconds. */
  loopDelay?: number,
): Motion {
  const running = thing.scene.tweens.chain({
    targets: thing,
    tweens: steps,
    delay,
    ...(loopDelay !== undefined && { loop: -1, loopDelay }),
    onComplete() {
      moving[kind].delete(thing);
      if (!thing.isDestroyed) onEnd?.();
    },
  });
  const motion: Motion = {
    pause: () => void running.pause(),
    resume: () => void running.resume(),
    stop() {
      if (moving[kind].get(thing) !== motion) return;
      moving[kind].delete(thing);
      running.stop();
      Object.assign(thing, end);
    },
  };
  moving[kind].set(thing, motion);
  return motion;
}
