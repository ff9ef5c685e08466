// An elephant and a mouse on the two ends of a plank, with a prop between them.
import { animalAt, smallAnimal } from '../../../kit/animals/herd.ts';
import { at, downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export const lever = (prop: number): string =>
  layers(
    toy(
      layers(
        path(`M${prop} 40L${prop + 20} 70H${prop - 20}Z`, downward('#ff7a5c', '#d93a32')),
        rect([-118, 30, 236, 12], 5, downward('#e8ab6a', '#b8743c')),
      ),
    ),
    at(-62, 32, smallAnimal('elephant', 'calm', { look: [1, 0.2], mouth: 0.4, smile: 1 }), { scale: 0.54 }),
    animalAt(94, 32, 0.3, 'mouse', { mood: 'cross', look: [-1, -0.2] }),
  );
