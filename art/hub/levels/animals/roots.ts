// Vegetables in their bed, cut open to show what lies under the leaves.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { thing } from '../../../kit/package-art.ts';
import { across, at, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { cutGround } from './soil.ts';
import { cardPart, turnedThing, wholeCard } from './specimen.ts';

const GROUND = 50;

const sweetPotato = () =>
  layers(
    path(
      'M30 2C48 -2 64 8 72 26C80 44 82 64 94 92C72 86 46 82 28 66C10 50 8 10 30 2Z',
      across('#d9739a', '#b9476f', '#8f2f56'),
    ),
    path('M26 24q9 2 14 -3M48 38q8 4 14 0M34 56q8 4 15 1M60 66q6 4 11 2', {
      stroke: '#7f2a4c',
      strokeWidth: 2.4,
    }),
  );

/** Vegetables that the package draws with their leaves, and the degrees that turn them upright. */
const leafy: Record<string, number> = { carrot: -45, 'root-vegetable': -42 };

/**
 * The faces of the vegetables, which sleep, since nobody has dug them out yet: how far under the grass the
 * face lies, its size, and the skin's colour.
 */
const faces: Record<string, readonly [y: number, scale: number, lid: string]> = {
  potato: [52, 0.62, '#c9a06a'],
  carrot: [20, 0.36, '#ff9326'],
  'root-vegetable': [38, 0.56, '#c2325a'],
  'sweet-potato': [46, 0.52, '#c25a86'],
};

export const inTheBed = wholeCard((vegetable: string) => {
  const turn = leafy[vegetable];
  const [y, scale, lid] = faces[vegetable]!;
  const stalk = (turn: number, length: number) =>
    at(
      125,
      GROUND + 12,
      path(`M0 0V${-length}`, { stroke: '#4c9a32', strokeWidth: 5 }) +
        ellipse(0, -length, 11, 15, downward('#8fd650', '#4fae38')),
      { turn },
    );
  return layers(
    cutGround(GROUND),
    turn === undefined &&
      cardPart([-42, 42, -22, 22, 0].map((turn) => stalk(turn, 46 - Math.abs(turn) * 0.2))),
    vegetable === 'sweet-potato' && cardPart(at(76, GROUND + 12, sweetPotato())),
    vegetable === 'potato' && at(76, GROUND + 8, thing(vegetable, 98)),
    turn !== undefined && at(62, 10, turnedThing(vegetable, 122, turn)),
    at(125, GROUND + y, thingFace({ lid, mood: 'asleep', line: 4.6 }), { scale }),
  );
});
