// The needle under a sewing machine's arm, threaded.
import { across, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

/** How far down the eye is: under the clamp, halfway, or just above the point. */
const heights = { shank: -26, middle: 8, point: 42 };
type Eye = keyof typeof heights;

const steel = () => across('#f7faff', '#c9d3e6', '#8a94b5');

export const machineNeedle = (eyes: readonly Eye[]): string => {
  const threaded = eyes.map((eye) => heights[eye]);
  const red = { stroke: '#e8403a', strokeWidth: 6.5 };
  return layers(
    glossy(
      layers(
        threaded.map((y) => path(d`M0 ${y}C-26 ${y + 4} -40 ${y + 26} -74 ${y + 18}`, red)),
        path('M-10 -56H10V-34L8 48Q4 66 0 76Q-4 66 -8 48L-10 -34Z', steel()),
        threaded.map((y) => ellipse(0, y, 4.4, 9, '#3b2148')),
        threaded.map((y) => path(d`M0 ${y + 2}C20 ${y - 4} 40 ${y - 12} 74 ${y - 34}`, red)),
      ),
    ),
    glossy(
      layers(
        rect([-30, -92, 60, 34], 6, downward('#7fd0ff', '#2f86d6')),
        rect([-17, -62, 34, 20], 4, steel()),
        ellipse(24, -52, 8, 8, '#ffc22a'),
      ),
      { shadow: false },
    ),
  );
};
