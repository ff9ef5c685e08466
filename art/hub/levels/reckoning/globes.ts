// A tent somewhere on the globe, with an animal and a landmark that tell where.
import { type AnimalName, animalAt } from '../../../kit/animals/herd.ts';
import { lit } from '../../../kit/colour.ts';
import { thing } from '../../../kit/package-art.ts';
import { palm } from '../../../kit/scenery/plants.ts';
import { at, circle, layers, outward, path } from '../../../kit/svg.ts';
import { towers } from '../countries/towers.ts';
import { toy } from './stage.ts';

interface Spot {
  ground: string;
  neighbour: AnimalName;
  /** Its foot lies on the origin; it is some 70 high. */
  landmark: () => string;
}

const iceberg = () =>
  layers(
    path('M-30 4L-20 -34L-6 -24L8 -58L22 -22L34 4Z', '#e9f7ff'),
    path('M8 -58L22 -22L34 4H12L2 -26Z', '#9fd0ee'),
  );

const spots = {
  north: { ground: '#d3ecfa', neighbour: 'polarBear', landmark: iceberg },
  south: { ground: '#d3ecfa', neighbour: 'penguin', landmark: iceberg },
  equator: { ground: '#f2c866', neighbour: 'parrot', landmark: () => palm(-8, 4, 74, { lean: 0.1 }) },
  paris: {
    ground: '#7fcb52',
    neighbour: 'rooster',
    landmark: () => at(0, 4, towers.eiffel(), { scale: 0.86 }),
  },
} satisfies Record<string, Spot>;

export function start(name: keyof typeof spots): string {
  const { ground, neighbour, landmark }: Spot = spots[name];
  const round = outward({}, [0.9, ground], [0.965, lit(ground, 0.03)], [1, lit(ground, 0.09)]);
  return layers(
    circle(0, 214, 188, { fill: '#8fd8ff', fillOpacity: 0.28 }),
    at(88, 58, toy(landmark(), { box: [-60, -90, 120, 100], outline: 2 })),
    circle(0, 214, 180, round),
    at(-92, -30, thing('tent', 84)),
    animalAt(26, 44, 0.46, neighbour, { mood: 'glad', look: [-0.9, 0] }),
  );
}
