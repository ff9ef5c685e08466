// Behind the questions: an evening sky that leaves the light to the cards, and the meadow of the pets.
// Tall phones show it larger and cut off its right side, so nothing on it may need a certain place.
import { colours } from '../../kit/colour.ts';
import { downs, hill } from '../../kit/scenery/land.ts';
import { bush, flower, palm, tuft } from '../../kit/scenery/plants.ts';
import { cloud, glow, sky, stars } from '../../kit/scenery/sky.ts';
import { layers, rect } from '../../kit/svg.ts';

export function quizGround(width: number, height: number): string {
  const horizon = 610;
  return layers(
    sky(width, height, [0, '#15327f'], [0.35, '#1f55ac'], [0.64, '#3f97d2']),
    stars([0, 60, width, 320], 60, 5),
    glow(width * 0.4, horizon, width * 0.8, 160, '#9fe8ff', 0.5),
    cloud(-40, 470, 190, 5, { top: '#5b9be0', foot: '#3a78c4', opacity: 0.6 }),
    cloud(330, 430, 170, 9, { top: '#5b9be0', foot: '#3a78c4', opacity: 0.6 }),
    hill(120, horizon + 14, 330, 70, '#2c8fa6'),
    hill(420, horizon + 14, 300, 54, '#2a86a0'),
    downs(width, horizon, height, 8, ['#3fa876', '#1f7a4a'], { seed: 3 }),
    bush(20, horizon + 12, 90, '#2b9a68', { seed: 3 }),
    bush(300, horizon + 8, 80, '#2b9a68', { seed: 6 }),
    palm(395, horizon + 14, 110, { lean: -0.1, leaf: '#1f8f63', seed: 4 }),
    downs(width, horizon + 40, height, 8, ['#4fbb5e', '#1f7d45'], { seed: 8 }),
    flower(60, 900, 6, '#ff8fb8') + flower(200, 930, 6, '#fff') + flower(330, 890, 6, '#ffd23b'),
    tuft(110, 930, 26, '#2f9a4c', 3) + tuft(400, 920, 26, '#2f9a4c', 5),
  );
}

/** Laid over the screen while a popup is open. */
export const darkness = (width: number, height: number) =>
  rect([0, 0, width, height], 0, { fill: colours.night, fillOpacity: 0.62 });
