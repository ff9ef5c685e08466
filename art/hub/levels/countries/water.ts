// Things that swim or stand in the water.
import { blurred } from '../../../kit/finish.ts';
import { sea } from '../../../kit/scenery/sea.ts';
import { cloud, sky } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { d, downward, layers, path } from '../../../kit/svg.ts';
import { type Drawings, toy } from './toy.ts';

/** Sea and sky out of focus. */
export function openSea(width: number, height: number): string {
  const scene = layers(
    sky(width, height, [0, '#4dbdfa'], [0.5, '#e6f8ff']),
    cloud(width * 0.05, height * 0.08, width * 0.28, 2),
    cloud(width * 0.7, height * 0.14, width * 0.24, 5),
    sea([-10, height * 0.5, width + 20, height * 0.52], { glints: 20 }),
  );
  return blurred(scene, height * 0.012, [0, 0, width, height]);
}

/** Shows one of the drawings at sea, where waves wash over its foot. */
export const onWater =
  <Name extends string>(drawings: Drawings<Name>): Draw<[name: Name]> =>
  (width, height, name) => {
    const line = height * 0.84;
    const swell = d`M-10 ${line - 1}${'q10 -7 20 0t20 0'.repeat(Math.ceil(width / 40) + 1)}V${height}H-10Z`;
    return layers(
      openSea(width, height),
      toy(width / 2, line, height * 0.78, drawings[name](), { shadow: false }),
      path(swell, { fill: downward('#35b4e6', '#0f7fc4'), fillOpacity: 0.95 }),
      path(d`M${width * 0.16} ${line + 9}h${width * 0.2}M${width * 0.56} ${line + 15}h${width * 0.26}`, {
        stroke: '#fff',
        strokeWidth: 2.4,
        strokeOpacity: 0.5,
      }),
    );
  };
