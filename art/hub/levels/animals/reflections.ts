// A swan on a still lake, and what the water shows of it.
import { flatThing, thing } from '../../../kit/package-art.ts';
import { outOfFocus } from '../../../kit/scenery/habitats.ts';
import { at, clipped, downward, group, layers, path, rect } from '../../../kit/svg.ts';
import { wholeCard } from './specimen.ts';

const SIZE = 88;
/** In a square of SIZE, hanging from its upper edge. */
const images = {
  true: () => flip(flatThing('swan', SIZE)),
  turned: () => at(SIZE, SIZE, flatThing('swan', SIZE), { turn: 180 }),
  upright: () => flatThing('swan', SIZE),
  goose: () => flip(flatThing('duck', SIZE)),
};

function flip(drawing: string): string {
  return `<g transform="translate(0 ${SIZE}) scale(1 -1)">${drawing}</g>`;
}

export const reflection = wholeCard((which: keyof typeof images) => {
  const ripples = [104, 122, 140, 158].map((y, i) => `M${40 + i * 8} ${y}q20 -5 40 0t40 0t40 0t40 0`);
  return layers(
    outOfFocus(250, 176, 'meadow', 2),
    rect([0, 84, 250, 92], 0, downward('#9fe0f5', '#2f8fd0')),
    path('M0 84Q60 80 125 84T250 84V90H0Z', { fill: '#fff', fillOpacity: 0.55 }),
    clipped(rect([0, 90, 250, 90], 0, '#000'), at(81, 86, group({ opacity: 0.78 }, images[which]()))),
    path(ripples.join(''), { stroke: '#fff', strokeWidth: 2.2, strokeOpacity: 0.4 }),
    at(81, 6, thing('swan', SIZE, { shadow: false })),
  );
});
