// Clock faces that tell any time, also the impossible ones.
import { type AnimalName, animalAt } from '../../../kit/animals/herd.ts';
import { colours, tone } from '../../../kit/colour.ts';
import { thing } from '../../../kit/package-art.ts';
import { at, circle, downward, layers, outward, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export interface ClockLook {
  rim?: string;
  hands?: boolean;
}

/** `time` in hours, 3.5 for half past three. */
export function clockFace(
  time: number,
  radius: number,
  { rim = colours.red, hands = true }: ClockLook = {},
): string {
  const marks = Array.from({ length: 12 }, (_, i) => {
    const length = i % 3 ? 7 : 13;
    return at(0, 0, rect([-2.5, -radius * 0.8, 5, length], 2.5, '#5a5078'), { turn: i * 30 });
  });
  const hand = (turn: number, length: number, width: number) =>
    at(0, 0, rect([-width / 2, -length, width, length + radius * 0.1], width / 2, '#3b2f55'), { turn });
  return layers(
    toy(circle(0, 0, radius, downward(tone(rim, 0.06), tone(rim, -0.08)))),
    circle(0, 0, radius * 0.86, outward({}, '#fff', [0.85, '#fffaf0'], [1, '#e9e0ee'])),
    marks,
    hands && hand(time * 30, radius * 0.46, 9) + hand(time * 360, radius * 0.72, 6),
    circle(0, 0, 6, colours.yellow),
  );
}

export const clock = (time: number): string => clockFace(time, 70);

export interface Unreliable {
  time: number;
  /** Stands beside the clock, and tells what is wrong with it. */
  companion?: AnimalName | 'spider-web';
  hands?: boolean;
}

export const unreliableClock = ({ time, companion, hands = true }: Unreliable): string =>
  layers(
    at(-20, 0, clockFace(time, 66, { rim: colours.teal, hands })),
    companion === 'spider-web' && at(34, 12, thing(companion, 68)),
    companion && companion !== 'spider-web' && animalAt(70, 80, 0.42, companion, 'glad'),
  );

export const watch = (time: number): string =>
  layers(
    toy(rect([-28, -100, 56, 200], 8, downward('#8a4a2c', [0.3, '#b8693c'], [0.7, '#b8693c'], '#8a4a2c'))),
    clockFace(time, 62, { rim: '#a9b4d0' }),
    toy(rect([60, -7, 10, 14], 3, '#ffc61f'), { outline: 1.8 }),
  );
