// A spoon, and the face that looks out of it.
import { person } from '../../../kit/people/person.ts';
import { at, clipped, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

/** Head and shoulders about the origin. */
const looker = () => at(-70, -64, person('tim', { smile: 10, mouth: 20, open: 0.3 }), { scale: 0.47 });

const reflections = {
  upright: looker,
  upsideDown: () => at(0, 0, looker(), { turn: 180 }),
  sideways: () => at(0, 0, looker(), { turn: 90 }),
  headless: () => clipped(rect([-60, 16, 120, 80], 0, '#000'), looker()),
};

export function inSpoon(how: keyof typeof reflections): string {
  const bowl = ellipse(0, 0, 50, 64, '#000');
  return layers(
    glossy(
      layers(
        path('M-8 50L-7 130H7L8 50Z', downward('#c9d2e0', '#8b96ab')),
        ellipse(0, 0, 57, 71, downward('#f2f6fb', '#9aa6ba')),
        ellipse(0, 0, 50, 64, downward('#b9c6d8', '#eef3f9')),
      ),
      { box: [-60, -72, 120, 204] },
    ),
    clipped(bowl, reflections[how]()),
    path('M-38 -22C-34 -40 -26 -48 -14 -54', { stroke: '#fff', strokeWidth: 6, strokeOpacity: 0.8 }),
  );
}
