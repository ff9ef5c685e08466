// The sign at the foot of a full screen that tells how long the player has to wait for the next reward.
import { countdown } from '../../texts/sentences.ts';
import type { Screen } from '../screen.ts';
import { build, picture, say, words } from './build.ts';
import type { Layer } from './visitor.ts';

const ON_GRASS = ['#333333', 4] as const;
/** The room for the time. Without it, the longer words of some languages would run over the clock. */
const BESIDE_CLOCK = 128;

/** Draws the sign. Returns a function that sets its time; while that is empty, the sign is hidden. */
export function waitSign(
  { add, language }: Screen,
  group: Layer,
  [x, y, atlas]: readonly [x: number, y: number, atlas: string],
  caption: string,
): (left: string) => void {
  const sign = add.container(x, y).setVisible(false);
  group.add(sign);
  const { time } = build(sign, {
    caption: words(0, 0, 22, { text: caption, edge: ON_GRASS, room: 320 }),
    clock: picture(-78, 14, atlas, 'clock'),
    time: words(14, 27, 22, { edge: ON_GRASS, room: BESIDE_CLOCK }),
  });
  return (left) => {
    sign.setVisible(left !== '');
    say(time, countdown(language, left));
  };
}
