// The heart of a dead Egyptian on the scales of the gods, against something else.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { finished } from '../../../kit/finish.ts';
import { thing } from '../../../kit/package-art.ts';
import { heartPath } from '../../../kit/shapes.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, circle, downward, layers, outward, path, rect } from '../../../kit/svg.ts';
import { papyrus } from './grounds.ts';
import { modelled } from './modelled.ts';

const golden = () => downward('#fff0a0', '#ffc22a', '#c97a12');

const scales = () =>
  layers(
    rect([47, 6, 6, 84], 2, golden()),
    path('M30 96Q50 82 70 96Z', golden()),
    rect([-18, 10, 136, 5], 2.5, golden()),
    circle(50, 8, 6, golden()),
    [-4, 104].map((x) =>
      layers(
        path(`M${x} 14L${x - 24} 70M${x} 14L${x + 24} 70`, { stroke: '#b0741a', strokeWidth: 2 }),
        path(`M${x - 28} 70H${x + 28}Q${x + 20} 86 ${x} 86Q${x - 20} 86 ${x - 28} 70Z`, golden()),
      ),
    ),
  );

/** The ostrich plume that the goddess of truth wears on her head. */
const plume = () =>
  layers(
    path(
      'M47 90C30 82 22 62 25 40C28 16 44 0 64 2C82 4 90 18 82 27C78 32 71 31 70 25C79 48 74 76 53 90Z',
      across('#ffffff', '#ffffff', '#dfe7f4'),
    ),
    path('M49 78L31 66M49 64L28 50M51 50L31 34M54 36L40 20M52 78L67 66M52 64L72 50M54 50L73 38', {
      stroke: '#a9b8d0',
      strokeWidth: 2.4,
    }),
    path('M50 100C48 66 50 34 66 14', { stroke: '#b98a4a', strokeWidth: 4 }),
  );

/** A heart with a nervous face: much depends on this weighing. */
function nervousHeart(size: number): string {
  const shape = finished(
    path(heartPath(0, 0, size * 1.15), outward({ x: 0.36, y: 0.3, radius: 0.8 }, '#ff8a8a', '#e8354a')),
    { size, box: [-size * 0.75, -size * 0.6, size * 1.5, size * 1.2], outline: 2, shadow: false },
  );
  const face = thingFace({
    lid: '#e8354a',
    mood: 'scared',
    change: { look: [1, -0.2], pupils: 0.9 },
    line: 4.6,
  });
  return shape + at(0, -size * 0.06, face, { scale: size * 0.0098 });
}

export const heartAgainst: Draw<[name: string]> = (w, h, name) => {
  const side = h * 0.74;
  const load = (what: string, x: number) => {
    const size = side * 0.42;
    return at(side * x - size / 2, side * 0.74 - size, thing(what, size, { shadow: false, outline: 2 }));
  };
  return layers(
    papyrus(w, h),
    at(
      w / 2 - side / 2,
      h * 0.14,
      layers(
        modelled(side, scales(), { canvas: [-34, 0, 168, 98] }),
        at(side * -0.04, side * 0.55, nervousHeart(side * 0.36)),
        name === 'plume' ? at(side * 0.74, side * 0.12, modelled(side * 0.62, plume())) : load(name, 1.04),
      ),
    ),
  );
};
