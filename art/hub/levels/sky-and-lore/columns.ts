// The heads of ancient columns.
import { across, circle, d, layers, path, rect } from '../../../kit/svg.ts';
import { place } from './grounds.ts';
import { before, bothSides, modelled } from './modelled.ts';

const marble = () => across('#ffffff', '#f6ecdf', '#cdb9ac');
const line = { stroke: '#a58c84', strokeWidth: 2.2 };
const shaft = (left: number, top: number) => {
  const flutes = Array.from({ length: 6 }, (_, i) => {
    const x = left + ((i + 0.5) * (100 - 2 * left)) / 6;
    return d`M${x} ${top + 5}V116`;
  });
  return layers(
    rect([left, top, 100 - 2 * left, 120 - top], 0, marble()),
    path(flutes.join(''), { stroke: '#b7a097', strokeWidth: 3 }),
  );
};

const leaf = (x: number, y: number, size: number) =>
  path(
    d`M${x} ${y}C${x - size * 0.5} ${y - size * 0.3} ${x - size * 0.5} ${y - size * 0.9} ${x - size * 0.15} ${y - size * 1.2}Q${x} ${y - size * 1.3} ${x + size * 0.15} ${y - size * 1.2}C${x + size * 0.5} ${y - size * 0.9} ${x + size * 0.5} ${y - size * 0.3} ${x} ${y}ZM${x} ${y - size * 0.1}V${y - size}M${x} ${y - size * 0.4}l${-size * 0.25} ${-size * 0.25}M${x} ${y - size * 0.4}l${size * 0.25} ${-size * 0.25}`,
    { fill: '#fdf3e6', ...line },
  );

const heads = {
  ionic: () =>
    layers(
      shaft(24, 46),
      rect([10, 14, 80, 9], 2, marble()),
      path('M14 23H86V40Q50 50 14 40Z', marble()),
      bothSides(
        layers(
          circle(13, 36, 17, marble()),
          path('M13 22A14 14 0 1 0 27 36A10 10 0 1 0 13 46A7 7 0 1 0 13 32A4 4 0 1 0 13 39', {
            ...line,
            strokeWidth: 3,
          }),
        ),
      ),
      path('M30 28q5 10 10 0q5 10 10 0q5 10 10 0q5 10 10 0', line),
    ),
  doric: () =>
    layers(
      shaft(24, 42),
      path('M12 26H88Q84 42 74 46H26Q16 42 12 26Z', marble()),
      path('M25 47H75', { ...line, strokeWidth: 3 }),
      rect([6, 12, 88, 15], 2, marble()),
    ),
  corinthian: () =>
    layers(
      shaft(26, 60),
      path('M8 10H92L84 22H16Z', marble()),
      path('M18 22H82L74 62H26Z', marble()),
      bothSides(path('M30 44C20 40 14 30 16 24Q10 18 8 26Q10 32 16 28', { ...line, strokeWidth: 3.4 })),
      [32, 50, 68].map((x) => leaf(x, 48, 19)),
      [28, 42, 58, 72].map((x) => leaf(x, 64, 17)),
    ),
  egyptian: () =>
    layers(
      rect([28, 50, 44, 70], 0, across('#ffe3a8', '#f0c27a', '#c08a4a')),
      path('M28 62H72M28 70H72M28 98H72', { stroke: '#d5533c', strokeWidth: 4, strokeLinecap: 'butt' }),
      path('M28 66H72M28 104H72', { stroke: '#2f8fc8', strokeWidth: 4, strokeLinecap: 'butt' }),
      rect([30, 6, 40, 12], 1, '#f0c27a'),
      path(
        'M4 20Q50 10 96 20C90 34 74 40 72 58H28C26 40 10 34 4 20Z',
        across('#8fd06a', '#55a84e', '#357a42'),
      ),
      path('M28 56Q26 38 10 23M39 57Q38 36 30 19M50 57V17M61 57Q62 36 70 19M72 56Q74 38 90 23', {
        stroke: '#f7e08a',
        strokeWidth: 3.4,
      }),
    ),
};

export const columnHead = before<keyof typeof heads>(
  place('meadow', 6),
  (size, order) => modelled(size, heads[order](), { canvas: [-6, 4, 112, 116] }),
  { size: 0.9, foot: 0.97 },
);
