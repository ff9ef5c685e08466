// An animal on a swing with long or short ropes.
import { type AnimalName, smallAnimal } from '../../../kit/animals/herd.ts';
import { at, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export interface Swinging {
  who: AnimalName;
  size: number;
  rope: number;
}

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
    at(0, top, at(0, rope + 2, smallAnimal(who, 'glad'), { scale: size / 170 }), { turn: 9 }),
  );
}
