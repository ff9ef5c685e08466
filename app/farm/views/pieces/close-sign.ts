// The cross in the corner of the chests and of the collection.
import type { Shown } from '../../rules/module.ts';
import type { PlaceName } from '../places.ts';
import type { Screen } from '../screen.ts';
import { build } from './build.ts';
import { button } from './button.ts';
import { atOnce, type Layer, vanish, visitor } from './visitor.ts';

export const closeSign = (
  screen: Screen,
  layer: Layer,
  spot: PlaceName,
  [sheet, key]: readonly [sheet: string, key: string],
  onTap: () => void,
) =>
  visitor<Shown>(screen, layer, {
    name: '',
    spot,
    sheets: [sheet],
    letsTapsThrough: true,
    arrive: atOnce,
    leave: vanish,
    build(group) {
      const { cross } = build(group, { cross: button(0, 0, [key, 'close'], spot, onTap) });
      // The cross's upper left corner stands on `spot`.
      cross.setPosition(cross.width / 2, cross.height / 2);
      return {};
    },
  });
