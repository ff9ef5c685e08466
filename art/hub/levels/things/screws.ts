// A screw with its thread, large.
import { clipped, downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

/** Seen from the front, an ordinary thread climbs to the right. */
export function screw(thread: 'ordinary' | 'reversed'): string {
  const body = 'M-17 -40H17V46L0 78L-17 46Z';
  const rise = thread === 'ordinary' ? -1 : 1;
  const turns = [-26, -6, 14, 34, 52];
  return glossy(
    layers(
      path(body, downward('#c9d2e0', '#8b96ab')),
      turns.map((y) => {
        const half = y > 44 ? 13 : 25;
        return path(`M${-half} ${y - rise * half * 0.5}L${half} ${y + rise * half * 0.5}`, {
          stroke: '#e8edf5',
          strokeWidth: 7,
        });
      }),
      clipped(
        path(body, '#000'),
        layers(
          turns.map((y) =>
            path(`M-30 ${y + 9 - rise * 15}L30 ${y + 9 + rise * 15}`, { stroke: '#5a6478', strokeWidth: 4 }),
          ),
        ),
      ),
      path('M-46 -70Q0 -86 46 -70L20 -38H-20Z', downward('#f4f7fb', '#a9b4c8')),
      rect([-26, -76, 52, 7], 3, '#5a6478'),
    ),
  );
}
