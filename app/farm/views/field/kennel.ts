// The kennel keeps what the farm earned while the player was away. Its door is open while it isn't empty.
import { tap } from '../../../kit/screen/tap.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, picture } from '../pieces/build.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

export function kennel(screen: Screen, land: Layer): Stage['farm']['kennel'] {
  const { shack } = build(land, { shack: picture(384, 388, 'kennelShackHouse', '0') });
  tap(shack, 'kennel', () => screen.farm.farm.kennel.actionOpenKennel());
  return {
    fill: () => void shack.setFrame('1'),
    empty: () => void shack.setFrame('0'),
    iconShow: () => void shack.setVisible(true),
    iconHide: () => void shack.setVisible(false),
  };
}
