// Dogs of different breeds from the side, all built after one plan.
import { colours, tone } from '../../../kit/colour.ts';
import { limbPath } from '../../../kit/shapes.ts';
import { circle, clipped, d, downward, ellipse, layers, type Point, path } from '../../../kit/svg.ts';
import { before, moulded, part } from './specimen.ts';

interface Breed {
  coat: string;
  /** From the chest to the hips, the height of the legs, and half the thickness of the trunk. */
  trunk: number;
  legs: number;
  girth: number;
  /** How high the head is held above the back, its size, and the length of its muzzle. */
  neck: number;
  head: number;
  muzzle: number;
  ear: 'hanging' | 'folded' | 'pricked';
  tail: 'thin' | 'curled';
  /** Muzzle, chest and paws, if they differ. */
  pale?: string;
  spots?: readonly (readonly [x: number, y: number, radius: number])[];
}

const breeds = {
  dachshund: {
    coat: '#b4642c',
    trunk: 58,
    legs: 11,
    girth: 11,
    neck: 12,
    head: 11,
    muzzle: 17,
    ear: 'hanging',
    tail: 'thin',
    pale: '#d98a4a',
  },
  dalmatian: {
    coat: '#ffffff',
    trunk: 42,
    legs: 32,
    girth: 13,
    neck: 20,
    head: 12,
    muzzle: 12,
    ear: 'folded',
    tail: 'thin',
    spots: [
      [34, 50, 3.6],
      [46, 44, 4.2],
      [58, 52, 3.4],
      [68, 45, 4],
      [76, 54, 3.6],
      [50, 58, 3],
      [40, 62, 2.8],
      [66, 62, 3],
      [32, 76, 2.6],
      [74, 78, 2.8],
      [30, 34, 2.6],
      [76, 68, 2.8],
    ],
  },
  husky: {
    coat: '#7b8798',
    trunk: 42,
    legs: 27,
    girth: 15,
    neck: 19,
    head: 14,
    muzzle: 11,
    ear: 'pricked',
    tail: 'curled',
    pale: '#ffffff',
  },
  corgi: {
    coat: '#f0953c',
    trunk: 48,
    legs: 12,
    girth: 15,
    neck: 16,
    head: 15,
    muzzle: 11,
    ear: 'pricked',
    tail: 'thin',
    pale: '#ffffff',
  },
} satisfies Record<string, Breed>;

const ears = {
  hanging: (x: number, y: number, r: number) =>
    d`M${x} ${y - r * 0.8}C${x + r * 1.3} ${y - r} ${x + r * 1.5} ${y + r * 1.1} ${x + r * 0.7} ${y + r * 1.5}C${x} ${y + r * 1.6} ${x - r * 0.3} ${y + r * 0.4} ${x} ${y - r * 0.8}Z`,
  folded: (x: number, y: number, r: number) =>
    d`M${x - r * 0.1} ${y - r * 0.9}C${x + r * 0.9} ${y - r * 1.2} ${x + r * 1.4} ${y - r * 0.2} ${x + r * 1.1} ${y + r * 0.8}C${x + r * 0.5} ${y + r * 0.5} ${x} ${y} ${x - r * 0.1} ${y - r * 0.9}Z`,
  pricked: (x: number, y: number, r: number) =>
    d`M${x - r * 0.5} ${y - r * 0.6}L${x + r * 0.2} ${y - r * 1.9}Q${x + r * 1.1} ${y - r * 1.2} ${x + r * 0.8} ${y - r * 0.2}Z`,
};

export function dog(name: keyof typeof breeds): string {
  const {
    coat,
    trunk,
    legs,
    girth,
    neck,
    head,
    muzzle,
    ear,
    tail,
    pale = coat,
    spots = [],
  }: Breed = breeds[name];
  const left = 50 - trunk / 2 + 4;
  const right = left + trunk;
  const back = 97 - legs - girth;
  const face: Point = [left - 5, back - neck];
  const snout: Point = [face[0] - muzzle, face[1] + head * 0.34];
  const fur = downward(tone(coat, 0.05), tone(coat, -0.06));
  const far = tone(coat, -0.12);
  const leg = (x: number, colour: string) =>
    layers(
      path(limbPath([x, back + girth * 0.3], 6.4, [x, 94], 4.2), colour),
      ellipse(x - 2, 95, 6, 3.6, pale === coat ? colour : pale),
    );
  const wag =
    tail === 'curled'
      ? path(
          d`M${right} ${back - 4}C${right + 14} ${back - 10} ${right + 14} ${back - 28} ${right} ${back - 26}`,
          { stroke: coat, strokeWidth: 9 },
        )
      : path(d`M${right} ${back - 2}Q${right + 14} ${back - 6} ${right + 13} ${back - 22}`, {
          stroke: coat,
          strokeWidth: 5,
        });
  const body = limbPath([left, back], girth * 1.08, [right, back], girth * 0.92);
  const throat = limbPath([left - 1, back - 2], girth * 0.9, face, head * 0.8);
  return layers(
    moulded(leg(left + 7, far), leg(right - 5, far)),
    moulded(wag, leg(left - 2, fur), leg(right + 2, fur), path(body, fur), path(throat, fur)),
    clipped(
      path(body + throat, '#000'),
      layers(
        pale !== coat && ellipse(left - girth * 0.5, back + 3, girth * 0.7, girth * 1.1, pale),
        spots.map(([x, y, r]) => ellipse(x, y, r, r * 0.8, '#2f2a38', x * 7)),
      ),
    ),
    part(path(limbPath([face[0] + 1, face[1]], head, snout, head * 0.5), fur)),
    clipped(
      path(limbPath(face, head, snout, head * 0.5), '#000'),
      ellipse(snout[0] + 2, snout[1] + head * 0.5, muzzle * 0.9, head * 0.6, pale),
    ),
    part(
      path(
        ears[ear](face[0] + head * 0.2, face[1], head),
        name === 'dalmatian' ? '#2f2a38' : tone(coat, -0.09),
      ),
    ),
    ellipse(snout[0] - head * 0.42, snout[1] - head * 0.16, head * 0.24, head * 0.2, colours.ink),
    path(
      d`M${snout[0] - 3} ${snout[1] + head * 0.26}Q${snout[0] + 4} ${snout[1] + head * 0.5} ${face[0] - head * 0.4} ${face[1] + head * 0.56}`,
      { stroke: colours.ink, strokeWidth: 1.3 },
    ),
    circle(face[0] - head * 0.32, face[1] - head * 0.14, head * 0.24, '#1d1030'),
    circle(face[0] - head * 0.4, face[1] - head * 0.24, head * 0.09, '#fff'),
  );
}

export const dogOfBreed = before('meadow', dog, { size: 0.9 });
