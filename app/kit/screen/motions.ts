// Animations by which things arrive, ask for a tap, and go. Give a thing the place and size that it shall
// have at rest before its motion starts: the motion takes its measures from there.
import type Phaser from 'phaser';

type Thing = Phaser.GameObjects.GameObject &
  Phaser.GameObjects.Components.Transform &
  Phaser.GameObjects.Components.Visible;
type Step = Omit<Phaser.Types.Tweens.TweenBuilderConfig, 'targets'>;
type Pose = Partial<Pick<Thing, 'x' | 'y' | 'scaleX' | 'scaleY' | 'visible'>>;

export interface Motion {
  pause(): void;
  resume(): void;
  /** Ends the motion early, and puts the thing at rest. */
  stop(): void;
}

interface Timing {
  delay?: number;
  ease?: string;
  /** Called when the motion has run to its end. */
  onEnd?: () => void;
}

/**
 * The running motions. A new one of the same kind ends the earlier one first: otherwise the thing
 * would come to rest in a wrong place or size.
 */
const moving = { size: new WeakMap<Thing, Motion>(), place: new WeakMap<Thing, Motion>() };

/** Ends all motions of a thing, and leaves it at rest. */
export function stop(thing: Thing): void {
  for (const kind of Object.values(moving)) kind.get(thing)?.stop();
}

/** Lets a thing appear: it grows from `from` to `peak` times its size, and back to its size. */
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
  // The thing is invisible until the delay is over.
  const show = timing.delay ? () => thing.setVisible(true) : undefined;
  const steps = [
    { ...sized(peak), duration: up, ease, onStart: show },
    { ...sized(1), duration: back, ease },
  ];
  Object.assign(thing, sized(from), { visible: !timing.delay });
  return move('size', thing, steps, { ...sized(1), ...(show && { visible: true }) }, timing);
}

/**
 * Lets a thing go: it grows a little, then shrinks away. Meanwhile no tap reaches it. In the end
 * it is invisible, but otherwise as before.
 */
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
  const hearAgain = takeNoTaps(thing);
  const sized = sizesOf(thing);
  const steps = [
    { ...sized(peak), duration: up, ease },
    { ...sized(0), duration: down, ease },
  ];
  const settle = () => {
    Object.assign(thing, sized(1));
    hearAgain();
  };
  const leave = () => {
    thing.setVisible(false);
    settle();
    onEnd?.();
  };
  return move('size', thing, steps, settle, { ...timing, onEnd: leave });
}

/**
 * Lets a thing swell to `peak` times its size and back: for ever, or `beats` times. If `rest` is given, the
 * beats begin again after so many milliseconds.
 */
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

/** Moves a thing to another place; if `beyond` is given, so many pixels too far first, and then back. */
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
  // The new slide starts where the thing is now, even in the middle of an earlier one.
  thing.setPosition(x, y);
  const further = beyond / (Math.hypot(dx, dy) || 1);
  const steps = [{ x: end.x + dx * further, y: end.y + dy * further, duration: ms, ease }];
  if (beyond) steps.push({ ...end, duration: back, ease });
  return move('place', thing, steps, end, timing);
}

/** Shakes a thing from side to side, less and less, to say no. */
export function shake(
  thing: Thing,
  { by = 8, times = 3, ease = 'Sine.easeInOut', ...timing }: Timing & { by?: number; times?: number } = {},
): Motion {
  moving.place.get(thing)?.stop();
  const { x } = thing;
  const swings = Array.from({ length: 2 * times }, (_, i) => (i % 2 ? -by : by) * (1 - i / (2 * times)));
  const steps = [...swings, 0].map((away) => ({ x: x + away, duration: 50, ease }));
  return move('place', thing, steps, { x }, timing);
}

/** A star that twinkles for ever between the sizes `scale` and `other`, after `delay` milliseconds. */
export type Star = readonly [
  x: number,
  y: number,
  angle: number,
  scale: number,
  other: number,
  delay: number,
];

/** Adds twinkling stars to a panel. The motion that it returns pauses, resumes and stops them all. */
export function stars(
  panel: Phaser.GameObjects.Container,
  [key, frame]: readonly [key: string, frame?: string],
  rows: readonly Star[],
): Motion {
  const twinkles = rows.map(([x, y, angle, scale, other, delay]) => {
    const star = panel.scene.add.image(x, y, key, frame).setAngle(angle).setScale(scale);
    panel.add(star);
    return pulse(star, { peak: other / scale, each: 300, ease: 'Linear', delay });
  });
  const all = (act: keyof Motion) => () => {
    for (const twinkle of twinkles) twinkle[act]();
  };
  return { pause: all('pause'), resume: all('resume'), stop: all('stop') };
}

/** Moves a thing's origin to its middle, so that it grows from there. The thing itself stays in its place. */
export function holdInMiddle<T extends Phaser.GameObjects.Image | Phaser.GameObjects.Text>(thing: T): T {
  const { x, y, displayWidth, displayHeight, originX, originY } = thing;
  thing.setOrigin(0.5);
  thing.setPosition(x + displayWidth * (0.5 - originX), y + displayHeight * (0.5 - originY));
  return thing;
}

/** Keeps taps from a thing and from all that lies in it, until the function that it returns is called. */
export function takeNoTaps(thing: Phaser.GameObjects.GameObject): () => void {
  const answering = answeringIn(thing);
  for (const part of answering) part.disableInteractive();
  return () => {
    for (const part of answering) if (!part.isDestroyed) part.setInteractive();
  };
}

function answeringIn(thing: Phaser.GameObjects.GameObject): Phaser.GameObjects.GameObject[] {
  const parts = 'list' in thing ? (thing.list as Phaser.GameObjects.GameObject[]) : [];
  return [...(thing.input?.enabled ? [thing] : []), ...parts.flatMap(answeringIn)];
}

const sizesOf = ({ scaleX, scaleY }: Thing) => {
  return (times: number): Pose => ({ scaleX: scaleX * times, scaleY: scaleY * times });
};

function move(
  kind: keyof typeof moving,
  thing: Thing,
  steps: Step[],
  /** The thing at rest: how it looks, or a function that brings it there. */
  end: Pose | (() => void),
  { delay = 0, onEnd }: Timing,
  /** Milliseconds after which the motion begins again, for ever; without it, the motion runs once. */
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
      if (typeof end === 'function') end();
      else Object.assign(thing, end);
    },
  };
  moving[kind].set(thing, motion);
  return motion;
}
