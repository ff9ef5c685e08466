// Small scenes from the forest, one of them made up.
import { animal } from '../../../kit/animals/herd.ts';
import { thing } from '../../../kit/package-art.ts';
import { farHabitat } from '../../../kit/scenery/habitats.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, layers } from '../../../kit/svg.ts';
import { gnawedTrunk } from './felled-trees.ts';
import { acorn } from './seeds.ts';
import { turnedThing } from './specimen.ts';

const scenes = {
  hedgehog: () =>
    layers(
      at(116, 150, animal('hedgehog', 'glad', { wave: 0 }), { scale: 0.84 }),
      at(138, 18, turnedThing('red-apple', 50, 24)),
    ),
  beaver: () =>
    layers(
      at(146, 52, gnawedTrunk()),
      at(74, 150, animal('beaver', 'glad', { wave: 0, look: [0.8, 0] }), { scale: 0.84 }),
    ),
  chipmunk: () =>
    layers(
      at(112, 150, animal('chipmunk', 'glad', { wave: 0 }), { scale: 0.84 }),
      at(14, 98, acorn(), { scale: 0.52 }),
      at(192, 104, acorn(), { scale: 0.46 }),
    ),
  bee: () =>
    layers(
      at(4, 22, thing('sunflower', 130)),
      at(176, 140, animal('bee', 'glad', { wave: 0, look: [-0.8, 0] }), { scale: 0.7 }),
    ),
};

export const forestTale: Draw<[who: keyof typeof scenes]> = (width, height, who) =>
  layers(farHabitat(width, height, 'meadow', 4), contactShadow(125, height * 0.95, 190, 0.35), scenes[who]());
