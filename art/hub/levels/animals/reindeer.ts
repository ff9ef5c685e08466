// The package knows a roe-brown deer only: here it gets the grey coat and the white mane of the north.
import { finished } from '../../../kit/finish.ts';
import { flatThing, recoloured } from '../../../kit/package-art.ts';
import { at, layers, path } from '../../../kit/svg.ts';

const paints: Record<string, string> = {
  '#d17856': '#8f8583',
  '#8a5b51': '#6a6166',
  '#bd9178': '#c9a27c',
  '#ffeac3': '#f3ece4',
};
const MANE =
  'M41 52C49 54 55 56 60 59C58 68 57 76 50 88Q47 82 45 86Q42 78 39 80Q38 72 35 72C34 64 36 57 41 52Z';

export function reindeer(size: number): string {
  const coat = recoloured(flatThing('deer', 128), (colour) => paints[colour] ?? colour);
  return finished(at(0, 0, layers(coat, path(MANE, '#f3ece4')), { scale: size / 128 }), { size });
}
