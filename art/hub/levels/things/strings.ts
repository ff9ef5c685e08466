// Instruments with strings, all built alike: a body, a neck, a head with its pegs.
import { colours, tone } from '../../../kit/colour.ts';
import { at, between, circle, d, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

interface Stringed {
  /** Outline of the body, about the origin; the neck leaves it upwards. */
  body: string;
  wood: string;
  /** Sound hole, bridge and what else lies on the body. */
  face: string;
  strings: number;
  neck: { top: number; width: number };
  head: string;
}

const dark = '#3a2018';
const slantedHole = (side: number) =>
  path(`M${side * 17} 2C${side * 13} -4 ${side * 22} -2 ${side * 19} 8S${side * 14} 20 ${side * 21} 20`, {
    stroke: dark,
    strokeWidth: 2.6,
  });
const bridge = (y: number, width: number) => rect([-width / 2, y, width, 4], 1.5, dark);

const instruments = {
  balalaika: {
    body: 'M-7 -34L7 -34L58 42C60 46 58 50 54 50C20 55 -20 55 -54 50C-58 50 -60 46 -58 42Z',
    wood: '#e8a24c',
    face: layers(
      path('M-50 44L-6 -30M50 44L6 -30', { stroke: '#b8682a', strokeWidth: 3 }),
      circle(0, 8, 7, dark),
      bridge(34, 26),
    ),
    strings: 3,
    neck: { top: -88, width: 9 },
    head: 'M-6 -88L-10 -112L0 -116L10 -112L6 -88Z',
  },
  guitar: {
    body: 'M0 -38C24 -44 34 -26 27 -8C24 2 30 8 36 18C48 42 28 58 0 58S-48 42 -36 18C-30 8 -24 2 -27 -8C-34 -26 -24 -44 0 -38Z',
    wood: '#f0b45c',
    face: layers(circle(0, 4, 13, '#b8682a'), circle(0, 4, 10, dark), bridge(34, 30)),
    strings: 6,
    neck: { top: -88, width: 13 },
    head: 'M-8 -88L-10 -116H10L8 -88Z',
  },
  violin: {
    body: 'M0 -34C20 -36 28 -24 25 -12C23 -4 15 -2 15 7C15 15 25 15 29 24C36 42 22 56 0 56S-36 42 -29 24C-25 15 -15 15 -15 7C-15 -2 -23 -4 -25 -12C-28 -24 -20 -36 0 -34Z',
    wood: '#c9622f',
    face: layers(slantedHole(-1), slantedHole(1), bridge(14, 18), path('M-6 34H6L4 54H-4Z', dark)),
    strings: 4,
    neck: { top: -78, width: 9 },
    head: 'M-5 -78L-5 -100C-5 -112 10 -112 9 -102C8 -96 3 -98 5 -92L5 -78Z',
  },
  banjo: {
    body: 'M0 -30A42 42 0 1 1 -0.1 -30Z',
    wood: '#c98a4a',
    face: layers(circle(0, 12, 35, '#fff3dc'), bridge(26, 20)),
    strings: 5,
    neck: { top: -88, width: 11 },
    head: 'M-7 -88L-10 -112C-4 -108 4 -108 10 -112L7 -88Z',
  },
} satisfies Record<string, Stringed>;

export type StringInstrument = keyof typeof instruments;

export function stringed(name: StringInstrument): string {
  const { body, wood, face, strings, neck, head }: Stringed = instruments[name];
  const { top, width } = neck;
  const pegs = Array.from({ length: strings }, (_, i) =>
    ellipse((i % 2 ? 1 : -1) * 12, top - 6 - Math.floor(i / 2) * 8, 4, 2.8, colours.cream),
  );
  const drawing = layers(
    path(body, between([-30, -40], [30, 60], tone(wood, 0.08), tone(wood, -0.1))),
    path(body, { stroke: tone(wood, -0.2), strokeWidth: 3 }),
    face,
    pegs,
    path(head, '#8a4a26'),
    path(d`M${-width / 2} ${top}H${width / 2}L${width / 2 + 1} -22H${-width / 2 - 1}Z`, '#4a2a1c'),
    [-74, -62, -51, -41, -32].map((y) =>
      path(d`M${-width / 2} ${y}h${width}`, { stroke: '#d9b27a', strokeWidth: 1.4 }),
    ),
    Array.from({ length: strings }, (_, i) => {
      const share = (i + 1) / (strings + 1) - 0.5;
      return path(d`M${share * width} ${top}L${share * width * 1.5} 34`, { stroke: '#fff', strokeWidth: 1 });
    }),
  );
  return at(-17, 15, glossy(drawing, { box: [-64, -120, 128, 184] }), { turn: 48, scale: 0.84 });
}
