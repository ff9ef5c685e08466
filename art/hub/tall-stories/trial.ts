import { room } from '../../kit/scenery/indoors.ts';
import type { Stories } from './story.ts';
import { countryRoad, garden, pitch, street } from './streets.ts';
import { prop, told } from './telling.ts';

const rooms = [
  'parlour',
  'bedroom',
  'kitchen',
  'workshop',
  'laboratory',
  'classroom',
  'shop',
  'hall',
] as const;
export const trial: Stories = {
  real: {},
  fake: {
    ...Object.fromEntries(
      rooms.map((r, i) => [400 + i, told(() => [prop('robot', 190, 170, 150)], room, r, 1 + (i % 2))]),
    ),
    410: told(() => [], street, 1),
    411: told(() => [], countryRoad, 2),
    412: told(() => [], pitch, 1),
    413: told(() => [], garden, 1),
  },
};
