// Draws something at random, by weights.
import { type Random, whole } from '../../../kit/rules/chance.ts';
import { COLOURS } from '../tables/tiles.ts';
import type { Weights } from './record.ts';

export function getByWeights(weights: Weights, random: Random): string {
  const entries = Object.entries(weights)
    .map(([key, weight]) => ({ key, weight: Number(weight) }))
    .filter(({ weight }) => !(weight <= 0))
    .sort((a, b) => a.weight - b.weight);
  const sum = entries.reduce((all, { weight }) => all + weight, 0);
  if (sum === 0) throw new Error('There is no weights');
  const drawn = whole(random, 1, sum);
  let reached = 0;
  for (const { key, weight } of entries) {
    reached += weight;
    if (reached >= drawn) return key;
  }
  throw new Error('There is an error in a rnd weight calculating');
}

/** Colours that the level names but never deals. */
export const getColorsTileNull = (assort: Weights): number[] =>
  COLOURS.filter((colour) => assort[colour] !== undefined && Number(assort[colour]) === 0);
