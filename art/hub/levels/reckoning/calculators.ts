// A calculator: its digits are made of seven bars.
import { colours, tone } from '../../../kit/colour.ts';
import { at, downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const bars = {
  top: 'M4 0H28',
  upperLeft: 'M0 4V26',
  upperRight: 'M32 4V26',
  middle: 'M4 30H28',
  lowerLeft: 'M0 34V56',
  lowerRight: 'M32 34V56',
  foot: 'M4 60H28',
};
const lit: Record<string, (keyof typeof bars)[]> = {
  2: ['top', 'upperRight', 'middle', 'lowerLeft', 'foot'],
  4: ['upperLeft', 'upperRight', 'middle', 'lowerRight'],
  5: ['top', 'upperLeft', 'middle', 'lowerRight', 'foot'],
  6: ['top', 'upperLeft', 'middle', 'lowerLeft', 'lowerRight', 'foot'],
  7: ['top', 'upperRight', 'lowerRight'],
  9: ['top', 'upperLeft', 'upperRight', 'middle', 'lowerRight', 'foot'],
};

export function calculator(number: number): string {
  const digits = [...String(number)].map((digit, i) =>
    at(
      -42 + i * 52,
      -58,
      path(lit[digit]!.map((bar) => bars[bar]).join(''), { stroke: '#1f3a2a', strokeWidth: 8 }),
    ),
  );
  const keys = Array.from({ length: 10 }, (_, i) => {
    const colour = i % 5 === 4 ? colours.orange : '#e6eaf5';
    return rect(
      [-88 + (i % 5) * 36, 26 + Math.floor(i / 5) * 24, 30, 18],
      6,
      downward(colour, tone(colour, -0.07)),
    );
  });
  return layers(
    toy(rect([-102, -80, 204, 160], 18, downward('#5a6392', '#3d4468'))),
    rect([-90, -70, 180, 84], 8, downward('#b9d9b0', '#d3ecc8')),
    digits,
    keys,
  );
}
