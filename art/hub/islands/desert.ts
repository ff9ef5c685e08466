// A pyramid by an oasis, and a camel who dresses for the sun.
import { animalAt, animalPicture } from '../../kit/animals/herd.ts';
import { flatThing, thing } from '../../kit/package-art.ts';
import { pyramid } from '../../kit/scenery/buildings.ts';
import { boulder, contactShadow, hill, shore, strand } from '../../kit/scenery/land.ts';
import { bush, palm, tuft } from '../../kit/scenery/plants.ts';
import { leap, sea } from '../../kit/scenery/sea.ts';
import { cloud, sky, sun } from '../../kit/scenery/sky.ts';
import { at, downward, ellipse, layers } from '../../kit/svg.ts';
import { inView } from './in-view.ts';

export function desert(width: number, height: number): string {
  return layers(
    sky(width, height, [0, '#2b93e3'], [0.22, '#7fcdf3'], [0.4, '#fff0c4']),
    sun(112, 112, 44, { reach: 760, rays: 0.5 }),
    cloud(330, 92, 170, 9, { foot: '#f3e3cb', opacity: 0.9 }),
    cloud(-50, 266, 130, 5, { foot: '#f7e6cb', opacity: 0.7 }),
    hill(470, 392, 180, 40, '#f3d9a4'),
    sea([0, 390, width, height - 390], { far: '#5fdde0', near: '#0f7fb9' }),
    inView(
      shore(226, 474, 424, { depth: 124, colour: '#ffd98a', seed: 6 }),
      hill(122, 452, 168, 62, '#f5c876'),
      pyramid(160, 440, 150, 104, '#eebd70'),
      hill(350, 456, 130, 40, '#f2c16c'),
      pyramid(268, 458, 262, 196),
      hill(226, 482, 350, 26, '#ffd384', { foot: 20 }),
      palm(92, 474, 150, { lean: -0.18, seed: 4 }),
      palm(66, 482, 106, { lean: -0.3, seed: 9 }),
      pool(104, 492, 92),
      bush(54, 492, 46, '#63bd4a', { seed: 3 }),
      tuft(150, 494, 16, '#63bd4a', 2),
      at(366, 416, flatThing('cactus', 66)),
      boulder(396, 488, 34, 20, '#dba566', 4),
      sunnyCamel(196, 398, 112),
    ),
    leap(380, 634, 46, animalPicture(46, 46, 'angelfish')),
    strand(width, height, 930, 850, { colour: '#ffd98a', seed: 5 }),
    contactShadow(352, 928, 90, 0.25),
    at(304, 820, thing('cactus', 110, { outline: 0, shadow: false })),
    boulder(420, 934, 60, 36, '#dba566', 2),
    tuft(270, 940, 26, '#8fc04a', 5),
  );
}

function pool(x: number, y: number, width: number): string {
  return layers(
    ellipse(x, y, width / 2 + 4, width * 0.15 + 3, '#d99f55'),
    ellipse(x, y + 1, width / 2, width * 0.15, downward('#2f9fd4', '#7feaf0')),
    ellipse(x - width * 0.1, y + width * 0.04, width * 0.22, width * 0.025, {
      fill: '#fff',
      fillOpacity: 0.6,
    }),
  );
}

function sunnyCamel(x: number, y: number, size: number): string {
  const scale = size / 180;
  const glasses = thing('sunglasses', 82 * scale, { outline: 1, shadow: false });
  return layers(
    contactShadow(x + size * 0.5, y + size * 0.95, size * 0.8),
    animalAt(x + size * 0.5, y + size * 0.95, scale, 'camel', { mouth: 0.5, smile: 1 }),
    at(x + size * 0.5 - 84 * scale, y + size * 0.95 - 176 * scale, glasses),
  );
}
