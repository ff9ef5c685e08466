// Vegetables in their bed, cut open to show what lies under the leaves.
import { thing } from '../../../kit/package-art.ts';
import { chance } from '../../../kit/random.ts';
import { sky } from '../../../kit/scenery/sky.ts';
import { at, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { cardPart, turnedThing, wholeCard } from './specimen.ts';

const GROUND = 62;

/** Those that are drawn with their own leaves, and how far they have to be turned to stand upright. */
const leafy: Record<string, number> = { carrot: -45, 'root-vegetable': -42 };

export const inTheBed = wholeCard((vegetable: string) => {
  const turn = leafy[vegetable];
  const random = chance(4);
  const stones = Array.from({ length: 18 }, () =>
    ellipse(random() * 250, random.between(GROUND + 16, 172), random.between(2, 6), random.between(1.6, 4), {
      fill: random() < 0.5 ? '#a8714a' : '#5d3a2a',
      fillOpacity: 0.7,
    }),
  );
  const stalk = (turn: number, length: number) =>
    at(
      125,
      GROUND + 12,
      path(`M0 0V${-length}`, { stroke: '#4c9a32', strokeWidth: 5 }) +
        ellipse(0, -length, 11, 15, downward('#8fd650', '#4fae38')),
      { turn },
    );
  return layers(
    sky(250, 176, [0, '#6ccbfa'], [0.36, '#e4f8ff']),
    rect([0, GROUND, 250, 120], 0, downward('#8a5a3c', '#5f3b2b')),
    stones,
    turn === undefined &&
      cardPart([-42, 42, -22, 22, 0].map((turn) => stalk(turn, 46 - Math.abs(turn) * 0.2))),
    path(
      `M0 ${GROUND - 4}Q62 ${GROUND - 9} 125 ${GROUND - 4}T250 ${GROUND - 4}V${GROUND + 6}Q190 ${GROUND + 10} 125 ${GROUND + 6}T0 ${GROUND + 6}Z`,
      downward('#8fdc48', '#4fae38'),
    ),
    turn === undefined
      ? at(76, GROUND + 8, thing(vegetable, 98))
      : at(60, 22, turnedThing(vegetable, 130, turn)),
  );
});
