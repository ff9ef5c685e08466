// One tree through the day, the sun going over it from the left to the right.
import { animalAt } from '../../../kit/animals/herd.ts';
import { tree } from '../../../kit/scenery/plants.ts';
import { sun } from '../../../kit/scenery/sky.ts';
import { downward, layers, type Point, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const hours: Record<string, { sky: string[]; sun: Point; grass: string[] }> = {
  morning: { sky: ['#7fc8f5', '#ffe9c4'], sun: [-92, -8], grass: ['#a5dd63', '#5fae45'] },
  noon: { sky: ['#2f9df0', '#c4ecff'], sun: [0, -67], grass: ['#b4ea55', '#5cb83c'] },
  afternoon: { sky: ['#58aee8', '#ffeec0'], sun: [86, -30], grass: ['#b0d85a', '#68a840'] },
  sunset: { sky: ['#6a4fa8', '#ff9a5c'], sun: [96, 30], grass: ['#8f9a4a', '#4f6a38'] },
};

export function treeAt(hour: 'morning' | 'noon' | 'afternoon' | 'sunset'): string {
  const { sky, sun: place, grass } = hours[hour]!;
  return layers(
    rect([-125, -88, 250, 140], 0, downward(...sky)),
    sun(...place, 15, { reach: 150, rays: 0.3 }),
    path('M-125 40Q0 24 125 40V88H-125Z', downward(...grass)),
    toy(tree(0, 62, 112), { outline: 2.2 }),
    animalAt(-58, 66, 0.42, 'sheep', 'asleep'),
  );
}
