// Shoes on two shelves, to be counted at a glance.
import { flatThing } from '../../../kit/package-art.ts';
import { at, downward, layers, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export function shoes(count: number): string {
  const row = count / 2;
  const step = 45;
  const shelf = (y: number) => rect([-112, y, 224, 9], 3, downward('#e0a063', '#b87542'));
  const pairs = Array.from({ length: count }, (_, i) =>
    at(((i % row) - (row - 1) / 2) * step - 22, i < row ? -58 : 14, flatThing('hiking-boot', 45)),
  );
  return layers(toy(shelf(-14) + shelf(58)), toy(layers(pairs), { outline: 2 }));
}
