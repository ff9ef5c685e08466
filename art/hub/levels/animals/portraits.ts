// Rarely seen animals, painted for the family gallery.
import { colours, tone } from '../../../kit/colour.ts';
import {
  circle,
  clipped,
  downward,
  ellipse,
  layers,
  mirrored,
  outward,
  path,
  rect,
} from '../../../kit/svg.ts';
import { cardPart, wholeCard } from './specimen.ts';

interface Sitter {
  coat: string;
  /** Half the width and half the height of the head. */
  head: readonly [number, number];
  ears: { x: number; y: number; r: number; pointed?: boolean; inner: string };
  muzzle: { rx: number; ry: number; colour: string; y?: number };
  nose: readonly [number, number];
  /** How far apart the eyes sit, and how high. */
  eyes?: readonly [number, number];
  mask?: string;
  brows?: string;
  teeth?: boolean;
  /** Two upper teeth that never stop growing. */
  fangs?: boolean;
  tusks?: boolean;
}

const sitters = {
  wombat: {
    coat: '#a68a76',
    head: [50, 42],
    ears: { x: 34, y: -36, r: 13, inner: '#e8b9ac' },
    muzzle: { rx: 26, ry: 20, colour: '#c2a894' },
    nose: [15, 10],
  },
  capybara: {
    coat: '#b07a48',
    head: [37, 50],
    ears: { x: 30, y: -44, r: 8, inner: '#7d5030' },
    muzzle: { rx: 35, ry: 31, colour: '#c2935f', y: 24 },
    nose: [22, 7],
    eyes: [25, 20],
    teeth: true,
  },
  redPanda: {
    coat: '#d9602c',
    head: [50, 40],
    ears: { x: 40, y: -36, r: 16, inner: '#fff3e4' },
    muzzle: { rx: 23, ry: 17, colour: '#fff3e4' },
    nose: [8, 6],
    brows: '#fff3e4',
  },
  raccoon: {
    coat: '#a5a9b4',
    head: [50, 40],
    ears: { x: 36, y: -38, r: 14, inner: '#e6e9ee' },
    muzzle: { rx: 22, ry: 17, colour: '#f4f5f7' },
    nose: [9, 6.4],
    mask: '#3f3a4a',
    brows: '#f4f5f7',
  },
  hyrax: {
    coat: '#9a7a58',
    head: [42, 38],
    ears: { x: 33, y: -30, r: 11, inner: '#cfa88c' },
    muzzle: { rx: 21, ry: 17, colour: '#b89b7c' },
    nose: [8, 5.4],
    brows: '#cdb698',
    fangs: true,
  },
  warthog: {
    coat: '#8c7468',
    head: [42, 42],
    ears: { x: 40, y: -36, r: 13, pointed: true, inner: '#c99a8c' },
    muzzle: { rx: 27, ry: 24, colour: '#a58b7d', y: 22 },
    nose: [17, 10],
    eyes: [22, 14],
    tusks: true,
  },
} satisfies Record<string, Sitter>;

const FRAME = 'M46 6H204V170H46Z';

function face(name: keyof typeof sitters): string {
  const {
    coat,
    head,
    ears,
    muzzle,
    nose,
    eyes = [20, 4],
    mask,
    brows,
    teeth,
    fangs,
    tusks,
  }: Sitter = sitters[name];
  const [cx, cy] = [125, 86];
  const fur = downward(tone(coat, 0.05), tone(coat, -0.05));
  const ear = ears.pointed
    ? path(
        `M${cx + ears.x - 12} ${cy + ears.y + 12}L${cx + ears.x + 20} ${cy + ears.y - 14}L${cx + ears.x + 8} ${cy + ears.y + 24}Z`,
        coat,
      )
    : circle(cx + ears.x, cy + ears.y, ears.r, coat);
  const innerEar = ears.pointed
    ? path(
        `M${cx + ears.x - 4} ${cy + ears.y + 10}L${cx + ears.x + 14} ${cy + ears.y - 8}L${cx + ears.x + 6} ${cy + ears.y + 14}Z`,
        ears.inner,
      )
    : circle(cx + ears.x, cy + ears.y + 1, ears.r * 0.56, ears.inner);
  const eye = layers(
    mask && ellipse(cx + eyes[0], cy - eyes[1] + 1, 17, 12, mask, 24),
    brows && ellipse(cx + eyes[0] + 2, cy - eyes[1] - 17, 12, 5.4, brows, -14),
    circle(cx + eyes[0], cy - eyes[1], 7.4, '#2a1a30'),
    circle(cx + eyes[0] - 2.4, cy - eyes[1] - 3, 2.5, '#fff'),
    circle(cx + eyes[0] + 2, cy - eyes[1] + 3, 1.2, '#fff'),
  );
  const my = cy + (muzzle.y ?? 16);
  const ny = my - muzzle.ry * 0.42;
  return layers(
    cardPart(ellipse(cx, 176, 58, 46, fur)),
    cardPart(ear, mirrored(250, ear), ellipse(cx, cy, head[0], head[1], fur)),
    innerEar,
    mirrored(250, innerEar),
    eye,
    mirrored(250, eye),
    tusks &&
      cardPart(
        path(
          `M${cx - 22} ${my + 8}Q${cx - 42} ${my + 6} ${cx - 40} ${my - 14}Q${cx - 32} ${my - 2} ${cx - 18} ${my - 2}ZM${cx + 22} ${my + 8}Q${cx + 42} ${my + 6} ${cx + 40} ${my - 14}Q${cx + 32} ${my - 2} ${cx + 18} ${my - 2}Z`,
          '#fff6e2',
        ),
      ),
    ellipse(cx, my, muzzle.rx, muzzle.ry, muzzle.colour),
    teeth &&
      path(`M${cx - 6} ${my + muzzle.ry * 0.5}h12v9h-12Z`, {
        fill: '#fff',
        stroke: colours.ink,
        strokeWidth: 1.6,
      }),
    fangs &&
      path(
        `M${cx - 12} ${my + 5}h8l-2 13Q${cx - 11} ${my + 14} ${cx - 12} ${my + 5}ZM${cx + 12} ${my + 5}h-8l2 13Q${cx + 11} ${my + 14} ${cx + 12} ${my + 5}Z`,
        { fill: '#fffdf4', stroke: colours.ink, strokeWidth: 1.6 },
      ),
    path(
      `M${cx} ${ny + nose[1]}V${my + muzzle.ry * 0.38}M${cx - 11} ${my + muzzle.ry * 0.4}Q${cx - 4} ${my + muzzle.ry * 0.72} ${cx} ${my + muzzle.ry * 0.38}Q${cx + 4} ${my + muzzle.ry * 0.72} ${cx + 11} ${my + muzzle.ry * 0.4}`,
      { stroke: colours.ink, strokeWidth: 2.6 },
    ),
    ellipse(cx, ny, nose[0], nose[1], '#3b2b3a'),
    ellipse(cx - nose[0] * 0.3, ny - nose[1] * 0.4, nose[0] * 0.3, nose[1] * 0.22, {
      fill: '#fff',
      fillOpacity: 0.7,
    }),
  );
}

export const portrait = wholeCard((name: keyof typeof sitters) =>
  layers(
    rect([0, 0, 250, 176], 0, downward('#8a4a5e', '#6b3550')),
    Array.from({ length: 9 }, (_, i) => rect([i * 30, 0, 14, 176], 0, { fill: '#fff', fillOpacity: 0.06 })),
    clipped(
      path(FRAME, '#000'),
      layers(rect([46, 6, 158, 164], 0, outward({ radius: 0.8 }, '#ffe9b8', '#7fb8a0')), face(name)),
    ),
    cardPart(path(FRAME, { stroke: '#e0a02a', strokeWidth: 13 })),
    path(FRAME, { stroke: '#fff0a0', strokeWidth: 3 }),
  ),
);
