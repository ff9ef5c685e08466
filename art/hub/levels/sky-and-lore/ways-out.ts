// Things that might lead a hero out of the Minotaur's maze.
import { ellipse, layers, outward } from '../../../kit/svg.ts';
import { labyrinth } from './grounds.ts';
import { thingOrOwn } from './small-things.ts';

const pebble = (x: number, y: number, turn: number) =>
  layers(
    ellipse(x, y, 20, 14.5, outward({ x: 0.4, y: 0.3 }, '#ffffff', '#e6eaf3', '#aab4cc'), turn),
    ellipse(x - 6, y - 6, 6, 2.6, '#ffffff', turn - 12),
  );

const pebbles = () =>
  layers(
    pebble(50, 40, 6),
    pebble(33, 60, -10),
    pebble(68, 61, 12),
    pebble(18, 83, 4),
    pebble(84, 84, -6),
    pebble(51, 84, 0),
  );

export const wayOut = thingOrOwn(labyrinth, { pebbles }, { size: 0.74, foot: 0.9 });
