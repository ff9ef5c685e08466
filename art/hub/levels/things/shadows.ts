// A thing by a lamp, and the shadow that it throws on the wall; or that something else does.
import { blurred } from '../../../kit/finish.ts';
import { flatThing, thing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { silhouette } from '../../../kit/silhouette.ts';
import { around, at, downward, ellipse, group, layers, rect } from '../../../kit/svg.ts';

export interface Shadowed {
  thing: string;
  shadow: string;
}

export const onTheWall: Draw<[shown: Shadowed]> = (width, height, shown) => {
  const [table, size, tall] = [height * 0.82, 76, 124];
  const shadow = silhouette(flatThing(shown.shadow, tall), '#7a3f4a', [0, 0, tall, tall]);
  return layers(
    rect([0, 0, width, height], 0, around([36, 96], 230, '#fff3c4', [0.5, '#ffcf8a'], '#e59a63')),
    group({ opacity: 0.72 }, blurred(at(112, table - tall + 4, shadow), 1.4, [112, 0, tall, height])),
    rect([0, table, width, height - table], 0, downward('#c98350', '#9a5a38')),
    rect([0, table, width, 3], 0, { fill: '#ffe0b0', fillOpacity: 0.8 }),
    ellipse(66, table + 14, 42, 6, { fill: '#4a1a2e', fillOpacity: 0.35 }),
    at(28, table + 14 - size, thing(shown.thing, size)),
  );
};
