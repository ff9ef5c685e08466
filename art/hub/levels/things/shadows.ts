// A thing by a lamp, and a shadow on the wall: its own, or that of another thing.
import { type AnimalName, smallAnimal } from '../../../kit/animals/herd.ts';
import { blurred } from '../../../kit/finish.ts';
import { flatThing, thing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { silhouette } from '../../../kit/silhouette.ts';
import { around, at, downward, ellipse, group, layers, rect } from '../../../kit/svg.ts';

export interface Shadowed {
  thing: string;
  shadow: string;
}

const startled: readonly AnimalName[] = ['mouse', 'kitten', 'hedgehog', 'hare'];

export const onTheWall: Draw<[shown: Shadowed, guest: number]> = (width, height, shown, guest) => {
  const [table, size, tall] = [height * 0.82, 84, 124];
  const shadow = silhouette(flatThing(shown.shadow, tall), '#7a3f4a', [0, 0, tall, tall]);
  return layers(
    rect([0, 0, width, height], 0, around([36, 96], 230, '#fff3c4', [0.5, '#ffcf8a'], '#e59a63')),
    group({ opacity: 0.72 }, blurred(at(122, table - tall + 4, shadow), 1.4, [122, 0, tall, height])),
    rect([0, table, width, height - table], 0, downward('#c98350', '#9a5a38')),
    rect([0, table, width, 3], 0, { fill: '#ffe0b0', fillOpacity: 0.8 }),
    at(28, table + 8, smallAnimal(startled[guest]!, 'scared', { look: [0.9, -0.5] }), { scale: 0.38 }),
    ellipse(92, table + 16, 44, 6, { fill: '#4a1a2e', fillOpacity: 0.35 }),
    at(50, table + 17 - size, thing(shown.thing, size)),
  );
};
