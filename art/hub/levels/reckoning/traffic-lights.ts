// A traffic light with all its lamps lit, from the top down.
import { tone } from '../../../kit/colour.ts';
import { circle, downward, ellipse, layers, outward, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const lamps = { red: '#ff4238', yellow: '#ffc61f', green: '#35c94a' } as const;
type Lamp = keyof typeof lamps;

export function trafficLight(order: readonly [Lamp, Lamp, Lamp]): string {
  const lamp = (name: Lamp, i: number) => {
    const y = (i - 1) * 47 - 4;
    const colour = lamps[name];
    return layers(
      circle(0, y, 20, outward({ x: 0.4, y: 0.35 }, tone(colour, 0.12), colour, tone(colour, -0.08))),
      ellipse(-7, y - 8, 6, 3.6, { fill: '#fff', fillOpacity: 0.8 }, -30),
      path(`M-23 ${y + 2}A23 23 0 0 1 23 ${y + 2}`, { stroke: '#23263d', strokeWidth: 5 }),
    );
  };
  return toy(
    layers(
      rect([-6, 60, 12, 40], 0, '#7b8299'),
      rect([-34, -79, 68, 150], 18, downward('#565c7c', '#363a56')),
      order.map(lamp),
    ),
  );
}
