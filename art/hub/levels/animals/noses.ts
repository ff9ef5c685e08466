// Noses so near that nothing else is seen.
import { colours } from '../../../kit/colour.ts';
import { at, circle, downward, ellipse, layers, outward, path, rect } from '../../../kit/svg.ts';
import { fur } from './fur.ts';
import { cardPart, moulded, wholeCard } from './specimen.ts';

const line = { stroke: colours.ink, strokeWidth: 4 };
/** Combs fur away from the nose, as it grows on a face. */
const outwards = (x: number, y: number) => Math.atan2(y - 70, x - 125);

const noses = {
  dog: () =>
    layers(
      fur([0, 0, 250, 176], '#c98d55', { comb: outwards }),
      ellipse(125, 128, 104, 74, '#fff3e0'),
      path('M125 104V140M125 140Q96 170 62 150M125 140Q154 170 188 150', line),
      [74, 88, 66, 162, 176, 184].map((x, i) =>
        circle(x, [122, 134, 138, 134, 122, 138][i]!, 2.6, '#a98a6c'),
      ),
      at(
        68,
        12,
        moulded(
          path(
            'M18 26C28 8 86 8 96 26C104 46 84 78 57 82C30 78 10 46 18 26Z',
            downward('#6b5a68', '#2c2130'),
          ),
        ),
        {},
      ),
      path(
        'M96 56Q104 46 112 58Q108 72 94 68Q88 62 96 56ZM154 56Q146 46 138 58Q142 72 156 68Q162 62 154 56Z',
        '#150d18',
      ),
      ellipse(108, 32, 22, 6, { fill: '#fff', fillOpacity: 0.6 }, -8),
    ),
  cat: () =>
    layers(
      fur([0, 0, 250, 176], '#f79a3c', { comb: outwards }),
      path(
        'M125 84C150 66 226 74 222 124C216 160 150 164 125 142C100 164 34 160 28 124C24 74 100 66 125 84Z',
        '#fff8ec',
      ),
      path('M125 96V120M125 120Q104 150 72 136M125 120Q146 150 178 136', line),
      path('M60 108L0 92M58 120L0 124M62 132L6 156M190 108L250 92M192 120L250 124M188 132L244 156', {
        stroke: '#fff',
        strokeWidth: 3,
      }),
      at(
        75,
        22,
        moulded(
          path(
            'M24 26C36 18 64 18 76 26C80 40 62 62 50 68C38 62 20 40 24 26Z',
            downward('#ff9fb0', '#f0758c'),
          ),
        ),
      ),
      path('M106 70Q114 72 116 80M144 70Q136 72 134 80', { stroke: '#a63c58', strokeWidth: 4.4 }),
      ellipse(114, 50, 10, 3.6, { fill: '#fff', fillOpacity: 0.7 }, -10),
    ),
  pig: () =>
    layers(
      rect([0, 0, 250, 176], 0, outward({ radius: 0.8 }, '#ffc4cb', '#f59aaa')),
      path('M30 30Q70 6 125 10Q180 6 220 30', { stroke: '#e8808f', strokeWidth: 5, strokeOpacity: 0.6 }),
      path('M44 48Q76 26 125 28Q174 26 206 48', { stroke: '#e8808f', strokeWidth: 4, strokeOpacity: 0.5 }),
      cardPart(ellipse(125, 96, 74, 56, downward('#ff9fae', '#f27f93'))),
      ellipse(98, 98, 14, 22, downward('#8c2f48', '#b4506a'), 8),
      ellipse(152, 98, 14, 22, downward('#8c2f48', '#b4506a'), -8),
      ellipse(96, 58, 22, 7, { fill: '#fff', fillOpacity: 0.55 }, -16),
    ),
  elephant: () => {
    const trunk =
      'M76 -10C84 40 84 70 70 104C62 150 100 166 125 166C150 166 188 150 180 104C166 70 166 40 174 -10Z';
    const folds = [8, 24, 40, 55, 69].map((y, i) => `M${82 - i} ${y}Q125 ${y + 14} ${168 + i} ${y}`).join('');
    return layers(
      rect([0, 0, 250, 176], 0, outward({ radius: 0.8 }, '#a7b3c4', '#7d8a9e')),
      path(
        'M10 20Q40 40 60 30M6 60Q30 80 62 70M14 110Q36 122 56 112M240 20Q210 40 190 30M244 60Q220 80 188 70M236 110Q214 122 194 112',
        {
          stroke: '#6c788c',
          strokeWidth: 4,
          strokeOpacity: 0.6,
        },
      ),
      cardPart(path(trunk, downward('#b6c1d0', '#97a3b6'))),
      path(folds, { stroke: '#6c788c', strokeWidth: 4, strokeOpacity: 0.75 }),
      ellipse(125, 124, 44, 30, '#c9b4c2'),
      path('M108 99C112 78 138 78 142 99Z', '#c9b4c2'),
      ellipse(106, 124, 12, 17, downward('#4b3346', '#7d5468')),
      ellipse(144, 124, 12, 17, downward('#4b3346', '#7d5468')),
    );
  },
};

export const noseTip = wholeCard((whose: keyof typeof noses) => noses[whose]());
