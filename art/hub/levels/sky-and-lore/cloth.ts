// A length of dyed cloth, hung up to dry above the shore.
import { lit } from '../../../kit/colour.ts';
import { across, clipped, downward, layers, path, rect } from '../../../kit/svg.ts';
import { openSea } from './grounds.ts';
import { before, modelled } from './modelled.ts';

const CLOTH = 'M-16 14H116V84Q106 92 94 84T72 86T50 84T28 86T6 84T-16 86Z';

export const dyedCloth = before<string>(
  openSea,
  (size, colour) => {
    const fold = [-5, 17, 39, 61, 83, 105].map((x) =>
      path(`M${x - 5} 14Q${x + 3} 50 ${x - 3} 90H${x + 7}Q${x + 11} 50 ${x + 5} 14Z`, {
        fill: lit(colour, -0.12),
        fillOpacity: 0.6,
      }),
    );
    return modelled(
      size,
      layers(
        path(CLOTH, downward(lit(colour, 0.05), lit(colour, -0.05))),
        clipped(
          path(CLOTH, '#000'),
          layers(fold, path('M-22 76H122', { stroke: '#ffd24a', strokeWidth: 4 })),
        ),
        rect([-24, 7, 148, 8], 4, across('#d99a54', '#a8672f')),
      ),
      { canvas: [-26, 4, 152, 90] },
    );
  },
  { size: 0.86, foot: 0.96 },
);
