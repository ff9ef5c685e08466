// A bird by a calm lake, and what the water shows.
import { thing } from '../../../kit/package-art.ts';
import { at, downward, ellipse, group, layers, mirrored, path, rect } from '../../../kit/svg.ts';

export interface Reflected {
  bird: string;
  /** The reflection faces the other way. */
  wrong?: boolean;
}

const size = 75;

export function reflected({ bird, wrong = false }: Reflected): string {
  const drawn = () => thing(bird, size, { shadow: false });
  // Half a turn is a reflection that faces the wrong way; turned round once more it is right.
  const upsideDown = at(size, size, wrong ? drawn() : mirrored(size, drawn()), { turn: 180 });
  return layers(
    rect([-125, -88, 250, 92], 0, downward('#aee6ff', '#f2fbe0')),
    path('M-125 -18Q-80 -44 -30 -22T60 -24T125 -20V6H-125Z', '#8fd07a'),
    rect([-125, 0, 250, 90], 0, downward('#58c4ea', '#1c86c4')),
    path('M-125 -7Q-60 -10 0 -7T125 -8V2H-125Z', downward('#ffe9b0', '#e0b872')),
    group({ opacity: 0.78 }, at(-size / 2, 2, upsideDown)),
    [
      [-70, 20, 30],
      [58, 34, 36],
      [-34, 52, 44],
      [40, 66, 30],
      [-84, 72, 26],
      [84, 14, 22],
    ].map(([x, y, rx]) => ellipse(x!, y!, rx!, 1.6, { fill: '#fff', fillOpacity: 0.5 })),
    at(-size / 2, 3 - size, drawn()),
  );
}
