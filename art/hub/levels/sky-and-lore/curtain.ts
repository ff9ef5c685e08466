// A theatre curtain, and the feet of the artist behind it.
import { lit } from '../../../kit/colour.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, circle, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { bothSides, modelled } from './modelled.ts';

/** A ballerina's leg from the knee, which lies at the origin, to the tip of the shoe. */
const pointeLeg = () =>
  layers(
    path('M-9 0H9C11 26 8 40 6 58L4 84Q0 88 -4 84L-6 58C-8 40 -11 26 -9 0Z', across('#ffe9df', '#f6bfb4')),
    path('M-7 50Q0 60 7 50L6.5 66L4 84Q0 88 -4 84L-6.5 66Z', across('#ff9dbd', '#e86f9c')),
    path('M-8 30L7 44M8 30L-7 44M-7 44L7 54M7 44L-7 54', { stroke: '#ff7fa9', strokeWidth: 2.6 }),
  );

const feet = {
  clown: () =>
    bothSides(
      layers(
        path('M24 -20H42V34H24Z', '#fff'),
        path('M24 -8H42M24 6H42M24 20H42', { stroke: '#4bb8ff', strokeWidth: 7, strokeLinecap: 'butt' }),
        path('M45 30V60H-14C-34 60 -36 32 -12 30C4 29 12 28 22 24Z', downward('#ff6a50', '#e0342e')),
        ellipse(-15, 44, 17, 15, downward('#ffe36a', '#ffb91f')),
        path('M14 31l9 8M22 27l8 9', { stroke: '#fff', strokeWidth: 4 }),
        path('M-31 57H45V62H-26Q-31 61 -31 57Z', '#5a2340'),
      ),
    ),
  /** On the tip of one shoe, the other leg stretched to the side. */
  ballerina: () =>
    layers(
      at(64, -22, pointeLeg(), { turn: -32 }),
      at(34, -24, pointeLeg()),
      ['#ff9fc2', '#ffc4da', '#ffe3ee'].map((tulle, i) =>
        path(
          `M${-8 + i * 4} -22H${104 - i * 4}L${112 - i * 7} ${1 - i * 6}${'q-4.500 7 -9 0'.repeat(13 - i)}Z`.replaceAll(
            '.500',
            '.5',
          ),
          tulle,
        ),
      ),
    ),
  pirate: () =>
    layers(
      path('M18 -20H46V26Q46 34 46 60H4C-10 60 -8 42 6 40C14 39 18 36 18 28Z', across('#5b4038', '#37251f')),
      path('M14 -6H49V6H14Z', '#7d5a4a'),
      rect([4, 56, 42, 6], 2, '#241814'),
      rect([20, 40, 14, 10], 2, { stroke: '#ffc83a', strokeWidth: 3.4 }),
      path('M60 -20H88V4H60Z', downward('#6d4a3c', '#5a3a30')),
      path('M66 4H82L78 60H70Z', across('#e0a768', '#a86a38')),
      path('M68.5 22H79.500M69.5 36H78.5', { stroke: '#8a5227', strokeWidth: 1.8 }),
    ),
  knight: () =>
    bothSides(
      layers(
        path('M22 -20H45V30H22Z', across('#eef3fb', '#a3afc6')),
        path('M46 28V60H0C-10 60 -14 55 -16 57C-8 44 6 40 20 28Z', downward('#f3f7fd', '#94a2bd')),
        path('M22 0H45M22 14H45', { stroke: '#7583a0', strokeWidth: 2.4 }),
        path('M30 30Q26 44 30 60M17 32Q10 46 14 60M4 41Q-2 50 0 60', { stroke: '#7583a0', strokeWidth: 2.4 }),
        circle(34, 22, 3, '#ffd35a'),
      ),
    ),
};

export const behindTheCurtain: Draw<[who: keyof typeof feet]> = (width, height, who) => {
  const [w, h] = [width, height];
  const hem = h * 0.44;
  const folds = 9;
  const cloth = Array.from({ length: folds }, (_, i) => {
    const [x, fold] = [(w * i) / folds, w / folds];
    const red = lit('#d8263c', i % 2 ? 0.01 : -0.02);
    return path(
      d`M${x - 0.5} 0H${x + fold + 0.5}V${hem}Q${x + fold / 2} ${hem + h * 0.035} ${x - 0.5} ${hem}Z`,
      across(lit(red, -0.14), [0.35, lit(red, 0.07)], [0.6, red], lit(red, -0.17)),
    );
  });
  const fringe = Array.from({ length: folds }, (_, i) => {
    const [x, fold] = [(w * i) / folds, w / folds];
    return d`M${x} ${hem - h * 0.035}Q${x + fold / 2} ${hem} ${x + fold} ${hem - h * 0.035}`;
  });
  const boards = [0.1, 0.3, 0.5, 0.7, 0.9].map(
    (x) => d`M${w * (0.5 + (x - 0.5) * 0.8)} ${h * 0.62}L${w * (0.5 + (x - 0.5) * 1.5)} ${h}`,
  );
  const side = h * 0.7;
  return layers(
    rect([0, 0, w, h], 0, '#2c1233'),
    rect([0, h * 0.62, w, h * 0.4], 0, downward('#8a4c2c', '#d58a4e')),
    path(boards.join(''), { stroke: '#6b3820', strokeOpacity: 0.6, strokeWidth: 2 }),
    contactShadow(w / 2, h * 0.91, h * 1.1, 0.4),
    at(
      w / 2 - side / 2,
      h * 0.55,
      modelled(side, feet[who](), { canvas: [-40, -22, 180, 88], shadow: false }),
    ),
    layers(cloth),
    path(fringe.join(''), { stroke: '#ffcf4a', strokeWidth: h * 0.035, strokeLinecap: 'butt' }),
    rect([0, hem, w, h * 0.05], 0, downward([0, '#1a0a26', 0.4], [1, '#1a0a26', 0])),
  );
};
