// A screw with its thread, large.
import { clipped, downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

/** Seen from the front, an ordinary thread climbs to the right. */
export function screw(thread: 'ordinary' | 'reversed'): string {
  const body = 'M-17 -40H17V46L0 78L-17 46Z';
  const rise = thread === 'ordinary' ? -1 : 1;
  const turns = [-30, -14, 2, 18, 34, 50];
  return glossy(
    layers(
      path(body, downward('#c9d2e0', '#8b96ab')),
      turns.map((y) => {
        const half = y > 44 ? 14 : 25;
        return path(`M${-half} ${y - rise * 8}L${half} ${y + rise * 8}`, {
          stroke: '#e8edf5',
          strokeWidth: 7,
        });
      }),
      clipped(
        path(body, '#000'),
        layers(
          turns.map((y) =>
            path(`M-30 ${y + 7 - rise * 9}L30 ${y + 7 + rise * 9}`, { stroke: '#5a6478', strokeWidth: 4 }),
          ),
        ),
      ),
      path('M-46 -70Q0 -86 46 -70L20 -38H-20Z', downward('#f4f7fb', '#a9b4c8')),
      rect([-26, -76, 52, 7], 3, '#5a6478'),
    ),
  );
}
