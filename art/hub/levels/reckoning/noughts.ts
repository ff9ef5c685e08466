// Noughts and crosses: a cross stands in the upper left corner.
import { circle, layers, path } from '../../../kit/svg.ts';

const room = 46;

export const noughtAt = ([column, row]: readonly [number, number]): string =>
  layers(
    path(
      `M${-room / 2} ${-room * 1.5}V${room * 1.5}M${room / 2} ${-room * 1.5}V${room * 1.5}M${-room * 1.5} ${-room / 2}H${room * 1.5}M${-room * 1.5} ${room / 2}H${room * 1.5}`,
      {
        stroke: '#5b5478',
        strokeWidth: 5,
      },
    ),
    path(`M${-room - 13} ${-room - 13}l26 26m0 -26l-26 26`, { stroke: '#3b5bdb', strokeWidth: 8 }),
    circle((column - 1) * room, (row - 1) * room, 14, { stroke: '#e8403a', strokeWidth: 8 }),
  );
