// Animals that the icon package knows by their faces only get a sitting body here.
import { uprightBody } from '../../../kit/creatures.ts';
import { at, layers } from '../../../kit/svg.ts';
import { repaintedThing } from './specimen.ts';

interface Coat {
  fur: string;
  pale: string;
  /** Whose face it borrows, and which of its colours change. */
  face?: string;
  paints?: Record<string, string>;
}

const coats = {
  'polar-bear': {
    fur: '#eef4fb',
    pale: '#ffffff',
    face: 'bear',
    paints: { '#855b52': '#f1f6fc', '#b99277': '#b9cfe2', '#f2a258': '#d3e0ec' },
  },
  bear: { fur: '#8f6455', pale: '#c39c80' },
  koala: { fur: '#8e97a3', pale: '#e6e9ee' },
  fox: { fur: '#f47b2a', pale: '#4a3340' },
  wolf: { fur: '#8b929c', pale: '#d3d8de' },
  frog: { fur: '#7cc242', pale: '#c9e88a' },
} satisfies Record<string, Coat>;
type Plush = keyof typeof coats;
export const isPlush = (name: string): name is Plush => name in coats;

/** The figure stands in a square of `size`, its feet at the lower edge. */
export function plush(name: Plush, size: number): string {
  const { fur, pale, face = name, paints = {} }: Coat = coats[name];
  const scale = size / 190;
  const drawing = layers(uprightBody(fur, pale, {}), at(16, 8, repaintedThing(face, 124, paints)));
  return at(size / 2 - 78 * scale, 0, drawing, { scale });
}
