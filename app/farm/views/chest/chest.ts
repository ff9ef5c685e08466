// The chests: the counter where they stand, the card that rises from one, and what each may hold.
import type { Stage } from '../../rules/stage.ts';
import { backdrop } from '../pieces/backdrop.ts';
import { blackout } from '../pieces/blackout.ts';
import { closeSign } from '../pieces/close-sign.ts';
import type { Screen } from '../screen.ts';
import { chestDesks } from './chest-desks.ts';
import { chestHints } from './chest-hints.ts';
import { chestOpens } from './chest-opens.ts';

export function chest(screen: Screen): Stage['chest'] {
  const layer = () => screen.add.container();
  const { chestBlurs, chestCloses } = screen.farm.chest;
  return {
    chestPatterns: backdrop(screen, layer(), '', 'evening'),
    chestDesks: chestDesks(screen, layer()),
    chestOpens: chestOpens(screen, layer()),
    chestCloses: closeSign(screen, layer(), 'chestCloses', ['chests', 'chestAtlas'], () =>
      chestCloses.actionTap(),
    ),
    chestBlurs: blackout(screen, layer(), '', () => chestBlurs.actionTap()),
    chestHints: chestHints(screen, layer()),
  };
}
