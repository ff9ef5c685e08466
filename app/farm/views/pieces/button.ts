// Buttons. A button that starts a video stays away until a video is ready.
import type Phaser from 'phaser';
import { pop, pulse, stop } from '../../../kit/screen/motions.ts';
import type { State } from '../../../kit/screen/state.ts';
import { tap } from '../../../kit/screen/tap.ts';
import { build, type Maker, picture, together, words } from './build.ts';
import { INK } from './paper.ts';

type Button = Phaser.GameObjects.Container;

type Plate = readonly [key: string, frame: string];

/** Draws a button that takes no taps yet. Its middle stands on `x` and `y`, and `face` counts from there. */
export const plated =
  (x: number, y: number, [key, frame]: Plate, face: Record<string, Maker> = {}): Maker<Button> =>
  (state: State) => {
    const group = state.add.container(x, y);
    const { plate } = build(group, { plate: picture(0, 0, key, frame, { by: 'middle' }), ...face });
    return group.setSize(plate.width, plate.height);
  };

/** The least width and height of what a thumb can touch: 40 points on a phone that is 390 points wide. */
export const THUMB = 56;

/** How far beyond its edges a small thing answers, so that a thumb finds it. */
export const thumbRoom = ({ width, height }: { width: number; height: number }): { margin: number } => ({
  margin: Math.max(0, (THUMB - Math.min(width, height)) / 2),
});

export const button =
  (
    x: number,
    y: number,
    plate: Plate,
    name: string,
    onTap: () => void,
    face?: Record<string, Maker>,
  ): Maker<Button> =>
  (state) => {
    const thing = plated(x, y, plate, face)(state);
    return tap(thing, name, onTap, thumbRoom(thing));
  };

/** Lets a button pulse, to ask for a tap. */
export const pulsing =
  (make: Maker<Button>, delay = 250): Maker<Button> =>
  (state) => {
    const thing = make(state);
    pulse(thing, { delay, ease: 'Linear' });
    return thing;
  };

/** Draws words on a plate of their own, for a screen where a button has no paper behind it. */
export const loadingPlate = (x: number, y: number, atlas: string, text: string): Maker<Button> =>
  together(
    x,
    y,
    picture(0, 0, atlas, 'loading', { by: 'middle' }),
    words(0, -7, 28, { text, colour: INK, room: 270 }),
  );

interface OfferChoice {
  /** What stands in the button's place until a video is ready. */
  loading: Phaser.GameObjects.Text | Phaser.GameObjects.Container;
  /** Buttons that take no taps either, once the video was asked for. */
  others?: readonly Button[];
  /** Milliseconds until the button pulses, if it was there from the beginning. */
  after?: number;
}

/** Makes a plate the button that starts a video. However often it is tapped, only one video starts. */
export function videoOffer(
  button: Button,
  name: string,
  onTap: () => void,
  { loading, others = [], after = 250 }: OfferChoice,
): { show(animated: boolean): void; wait(): void } {
  const answer = (all: readonly Button[], yes: boolean) => {
    for (const { input } of all) if (input) input.enabled = yes;
  };
  tap(button, name, () => {
    answer([button, ...others], false);
    onTap();
  });
  const offer = {
    show(animated: boolean) {
      loading.setVisible(false);
      button.setVisible(true);
      answer([button, ...others], true);
      const ask = (delay: number) => void pulse(button, { delay, ease: 'Linear' });
      if (animated) pop(button, { onEnd: () => ask(0) });
      else ask(after);
    },
    wait() {
      stop(button);
      button.setVisible(false);
      loading.setVisible(true);
      answer(others, true);
    },
  };
  offer.wait();
  return offer;
}
