// Fishes and sleeping whales in the deep sea.
import { type AnimalName, animalPicture, smallAnimal } from '../../../kit/animals/herd.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, downward, ellipse, layers, rect } from '../../../kit/svg.ts';
import { snoring } from './specimen.ts';

const deepWater = (width: number, height: number, surface: string, foot: string): string =>
  layers(
    rect([0, 0, width, height], 0, downward(surface, foot)),
    [
      [30, 30, 2],
      [212, 34, 3],
      [60, 130, 2.4],
      [190, 120, 2],
      [226, 82, 2],
      [22, 80, 1.6],
    ].map(([x, y, r]) => circle(x!, y!, r!, { fill: '#9fe0ff', fillOpacity: 0.5 })),
  );

/** A jellyfish and an octopus, which keep away from the fish. */
const bystanders = (width: number, height: number): string =>
  layers(
    at(width * 0.91, height * 0.36, smallAnimal('jellyfish', 'glad', { look: [-1, 0.4] }), {
      scale: height * 0.0021,
    }),
    at(width * 0.1, height * 0.97, smallAnimal('octopus', 'scared', { look: [1, -0.8] }), {
      scale: height * 0.0024,
    }),
  );

export const inTheDeep: Draw<[name: AnimalName]> = (width, height, name) =>
  layers(
    deepWater(width, height, '#1c4a9c', '#0a1238'),
    ellipse(width / 2, height * 1.06, width * 0.7, 22, '#131c50'),
    bystanders(width, height),
    at(width * 0.08, height * 0.02, animalPicture(width * 0.84, height * 0.9, name, 'glad')),
  );

/** A whale asleep as people imagine it: lying flat. */
export const whaleAsleep: Draw<[name: AnimalName]> = (width, height, name) =>
  layers(
    deepWater(width, height, '#4fb0ea', '#1440a0'),
    at(
      width * 0.08,
      height * 0.06,
      animalPicture(width * 0.84, height * 0.86, name, 'calm', { shut: 'asleep' }),
    ),
    snoring(width * 0.16, height * 0.06),
  );
