// The frame under a card's picture. A right choice makes it shine, a wrong one breaks it.
import { mix, tone } from '../../kit/colour.ts';
import { within } from '../../kit/effects.ts';
import { blurred } from '../../kit/finish.ts';
import { glintPath } from '../../kit/shapes.ts';
import {
  at,
  type Box,
  circle,
  clipped,
  d,
  downward,
  group,
  layers,
  outward,
  type Paint,
  type Point,
  path,
  polygon,
  polyline,
  rect,
} from '../../kit/svg.ts';

export type Verdict = 'open' | 'right' | 'wrong';

/** The frame at a moment `t` of its movement: 0 when the player chooses the card, 1 at the end. */
export function cardFrame(_width: number, _height: number, verdict: Verdict, t: number): string {
  if (verdict === 'right') return shiningFrame(t);
  if (verdict === 'wrong') return breakingFrame(t);
  return frame({ colour: '#cfe6ff', light: '#ffffff', dark: '#12356b', middle: '#74b2ea' });
}

const border: Box = [16, 17.5, 257, 184];
const [left, top, width, height] = border;
/** The part that the card's picture covers. Its colour, `middle`, shows only if that picture doesn't come. */
const covered: Box = [27, 26.5, 235, 162];

const hull = (colour: string, grown = 2.5) =>
  rect([left - grown, top - grown, width + 2 * grown, height + 2 * grown], 12 + grown, colour);

interface FrameColours {
  colour: string;
  light: string;
  dark: string;
  middle: string;
}

function frame({ colour, light, dark, middle }: FrameColours): string {
  const [x, y, w, h] = covered;
  return layers(
    hull(dark),
    rect(border, 12, tone(colour, -0.12, 1.1, -6)),
    rect([left, top, width, height - 5], 12, downward(light, colour)),
    rect([left + 2, top + 2, width - 4, height - 9], 10, {
      stroke: '#fff',
      strokeOpacity: 0.7,
      strokeWidth: 2,
    }),
    rect([x - 1.5, y - 1.5, w + 3, h + 3], 2, dark),
    rect(covered, 0, middle),
  );
}

function colouredFrame(colour: string): string {
  const dark = tone(colour, -0.32, 0.85, -8);
  return frame({ colour, light: tone(colour, 0.1, 0.9, 8), dark, middle: dark });
}

function halo(colour: string, opacity: number): string {
  const ring = rect([left - 2, top - 2, width + 4, height + 4], 15, { stroke: colour, strokeWidth: 13 });
  return group({ opacity }, blurred(ring, 4.6, [left - 9, top - 9, width + 18, height + 18]));
}

// ---- right

/** Two lights chase each other round the frame, and where they have passed, sparks fly up. */
function shiningFrame(t: number): string {
  const flash = within(1 - t / 0.4);
  const glow = within(t / 0.12) * (1 - 0.5 * within((t - 0.6) / 0.4));
  return layers(
    halo(mix('#7dff3a', '#ffffff', flash * 0.6), glow),
    colouredFrame('#58d42a'),
    flash > 0 && rail({ stroke: '#fff', strokeWidth: 9, strokeOpacity: flash * 0.85 }),
    t < 0.8 && chasingLights(t * 0.7),
    sparks(t),
  );
}

/** A line along the middle of the border. */
const rail = (paint: Paint) => rect([left + 4.5, top + 4.5, width - 9, height - 11], 8, paint);

/** `share`: how much of the way round the frame the lights have run, from 0 to 1. */
function chasingLights(share: number): string {
  const way = 2 * (width + height) - 54;
  // Four lines from long and faint to short and bright: a light with its tail.
  const lines = [0.15, 0.1, 0.06, 0.025].map((length, i) =>
    rail({
      stroke: i < 3 ? '#f2ffb0' : '#fff',
      strokeWidth: 7,
      strokeOpacity: 0.45,
      strokeDasharray: d`${length * way} ${(0.5 - length) * way}`,
      strokeDashoffset: (length - share) * way,
    }),
  );
  return layers(lines);
}

function sparks(t: number): string {
  const all = Array.from({ length: 26 }, (_, i) => {
    const where = (i * 0.618) % 1;
    const passed = (where % 0.5) * 1.2 + 0.02;
    const age = (t - passed) / 0.4;
    if (age <= 0 || age >= 1) return '';
    const [x, y] = onBorder(where);
    const size = (i % 3 ? 12 : 18) * Math.sin(age * Math.PI);
    const shine = outward({}, [0, '#fffbd0', 0.9], [1, '#d4ff5a', 0]);
    return circle(x, y, size * 0.8, shine) + path(glintPath(x, y, size), '#fff');
  });
  return layers(all);
}

/** A place on the border, by the share of the way round from its upper left corner. */
function onBorder(share: number): Point {
  const [x, y, w, h] = [left + 4, top + 4, width - 8, height - 8];
  const way = share * 2 * (w + h);
  if (way < w) return [x + way, y];
  if (way < w + h) return [x + w, y + way - w];
  if (way < 2 * w + h) return [x + 2 * w + h - way, y + h];
  return [x, y + 2 * (w + h) - way];
}

// ---- wrong

const red = '#f2463c';
const splinterEdge = '#5a0c16';

/** The line along which the upper right corner breaks off. */
const rift: Point[] = [
  [196, 8],
  [203, 17],
  [195, 21],
  [205, 29],
  [232, 76],
  [258, 102],
  [266, 96],
  [269, 106],
  [284, 103],
];
const brokenCorner = polygon([...rift, [290, 0], [196, 0]]);
const restOfFrame = polygon([...rift, [290, 220], [0, 220], [0, 0], [196, 0]]);

/** The frame jolts to and fro, and a corner of it breaks off in splinters. */
function breakingFrame(t: number): string {
  const jolt = Math.cos(t * 5 * Math.PI) * within(1 - t / 0.9);
  const gap = within((t - 0.08) / 0.2) * (1 - 0.35 * within((t - 0.3) / 0.4));
  const [cornerX, cornerY] = [left + width, top];
  const corner = at(-cornerX, -cornerY, piece(brokenCorner));
  const broken = layers(
    piece(restOfFrame),
    at(cornerX + 7 * gap, cornerY - 4 * gap, corner, { turn: 5 * gap }),
  );
  return layers(
    halo('#ff4a3a', within(t / 0.12) * (1 - 0.65 * within((t - 0.3) / 0.7))),
    at(4.5 * jolt, 1.5 * jolt, broken),
    splinters(rift[1]!, -90, t),
    splinters(rift[6]!, -15, t),
  );
}

function piece(shape: string): string {
  const edge = path(polyline(rift), { stroke: splinterEdge, strokeWidth: 3.4 });
  return clipped(path(shape, '#000'), colouredFrame(red) + clipped(hull('#000'), edge));
}

/** Splinters fly from (x, y), spread about `direction` (in degrees), and fall. */
function splinters([x, y]: Point, direction: number, t: number): string {
  const age = (t - 0.1) / 0.65;
  if (age <= 0 || age >= 1) return '';
  const all = [-60, -20, 25, 70].map((spread, i) => {
    const flown = 15 * (1 - (1 - age) ** 2) * (i % 2 ? 1.3 : 1);
    const angle = ((direction + spread) * Math.PI) / 180;
    const splinter = path('M-5 -3L6 -1L-1 4.4Z', {
      fill: i % 2 ? '#ff9a88' : red,
      stroke: splinterEdge,
      strokeWidth: 1.5,
    });
    const fall = 10 * age ** 2;
    return at(x + flown * Math.cos(angle), y + flown * Math.sin(angle) + fall, splinter, {
      turn: t * 400 + i * 130,
    });
  });
  return group({ opacity: within((1 - age) * 3) }, ...all);
}
