// Small scenes from the forest, one of them made up.
import { thing } from '../../../kit/package-art.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import { at, layers } from '../../../kit/svg.ts';
import { gnawedTrunk } from './felled-trees.ts';
import { acorn } from './seeds.ts';
import { farOff, turnedThing, wholeCard } from './specimen.ts';

const scenes = {
  hedgehog: () => layers(at(54, 38, thing('hedgehog', 132)), at(112, 18, turnedThing('red-apple', 58, 24))),
  beaver: () => layers(at(130, 62, gnawedTrunk(), { scale: 1 }), at(14, 44, thing('beaver', 122))),
  chipmunk: () =>
    layers(
      at(60, 34, thing('chipmunk', 134)),
      at(24, 116, acorn(), { scale: 0.5 }),
      at(196, 120, acorn(), { scale: 0.46 }),
    ),
  bee: () => layers(at(10, 34, thing('sunflower', 136)), at(124, 20, thing('honeybee', 104))),
};

export const forestTale = wholeCard((who: keyof typeof scenes) =>
  layers(farOff('meadow', 4), contactShadow(125, 164, 190, 0.35), scenes[who]()),
);
