// A mouse at the end of a plank, an elephant on the other one, and a prop in between.
import { thing } from '../../../kit/package-art.ts';
import { at, downward, layers, mirrored, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export const lever = (prop: number): string =>
  layers(
    toy(
      layers(
        path(`M${prop} 36L${prop + 22} 76H${prop - 22}Z`, downward('#ff7a5c', '#d93a32')),
        rect([-112, 26, 224, 12], 5, downward('#e8ab6a', '#b8743c')),
      ),
    ),
    at(-114, -64, mirrored(98, thing('elephant', 98))),
    at(80, -4, thing('mouse', 34, { outline: 1.6 })),
  );
