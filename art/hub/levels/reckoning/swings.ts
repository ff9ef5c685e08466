// Somebody on a swing with long or short ropes.
import { type AnimalName, smallAnimal } from '../../../kit/animals/herd.ts';
import { thing } from '../../../kit/package-art.ts';
import { at, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export interface Swinging {
  who: AnimalName | 'monkey';
  size: number;
  rope: number;
}

const rider = (who: Swinging['who'], size: number) =>
  who === 'monkey'
    ? at(-size / 2, -size, thing(who, size, { outline: 1.8 }))
    : at(0, 0, smallAnimal(who, 'glad'), { scale: size / 180 });

export function swing({ who, size, rope }: Swinging): string {
  const top = -74;
  const seat = layers(
    path(`M-34 0V${rope}M34 0V${rope}`, { stroke: '#b98a4a', strokeWidth: 4 }),
    rect([-42, rope, 84, 8], 3, '#c2703a'),
  );
  return layers(
    toy(
      layers(
        path(`M-86 ${top}L-108 78M-86 ${top}L-72 78M86 ${top}L108 78M86 ${top}L72 78`, {
          stroke: '#e8503f',
          strokeWidth: 8,
        }),
        path(`M-92 ${top}H92`, { stroke: '#ffc61f', strokeWidth: 9 }),
        at(0, top, seat, { turn: 9 }),
      ),
      { outline: 2 },
    ),
    at(0, top, at(0, rope + 2, rider(who, size)), { turn: 9 }),
  );
}
