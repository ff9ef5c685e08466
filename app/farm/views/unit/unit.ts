// The collection: how many cards the player has, and below that a list of all cards.
import type { Stage } from '../../rules/stage.ts';
import { backdrop } from '../pieces/backdrop.ts';
import { closeSign } from '../pieces/close-sign.ts';
import type { Screen } from '../screen.ts';
import { unitHeaders } from './unit-headers.ts';
import { unitLists } from './unit-lists.ts';

export function unit(screen: Screen): Stage['unit'] {
  const layer = () => screen.add.container();
  const { unitCloses } = screen.farm.unit;
  return {
    unitPatterns: backdrop(screen, layer(), '', 'evening'),
    unitLists: unitLists(screen, layer()),
    unitHeaders: unitHeaders(screen, layer()),
    unitCloses: closeSign(screen, layer(), 'unitCloses', ['collection', 'unitAtlas'], () =>
      unitCloses.actionTap(),
    ),
  };
}
