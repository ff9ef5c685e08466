// The grounds that can be bought. Each shows its price, and shines once the player can pay it.
import { tap } from '../../../../kit/screen/tap.ts';
import type { Arable } from '../../../rules/field/plots/plot-arables.ts';
import { nine } from '../../../rules/plots.ts';
import type { Stage } from '../../../rules/stage.ts';
import { build, moving, picture, reveal, words } from '../../pieces/build.ts';
import type { Layer } from '../../pieces/visitor.ts';
import type { Screen } from '../../screen.ts';
import { PLOT, PlotArea, PlotPositionTable } from './positions.ts';

type Grounds = Stage['farm']['plots']['plotArables'];
/** A layer for each sort of thing, so that each sort is drawn in one go. */
type Layers = Readonly<Record<'grounds' | 'coins' | 'prices', Layer>>;

export function plotArables(screen: Screen, farm: Layer): Grounds {
  const layer = () => screen.add.container();
  const layers: Layers = { grounds: layer(), coins: layer(), prices: layer() };
  farm.add(Object.values(layers));
  const grounds = nine((plot) => groundOf(plot, screen, layers));
  return {
    updateData({ active, arables }) {
      for (const [plot, ground] of grounds.entries()) ground(active, arables[plot]!);
    },
  };
}

function groundOf(plot: number, screen: Screen, { coins, grounds, prices }: Layers) {
  const { x, y } = PlotPositionTable[plot]!;
  const group = screen.add.container(x, y);
  grounds.add(group);
  const { ground } = build(group, { ground: picture(-84, -48, 'plotArableGround', '0') });
  const { coin } = build(coins, { coin: moving(x - 20, y - 32, 'plotArableCoin', { name: 'coin', to: 23 }) });
  const { price } = build(prices, { price: words(x, y + 24, 20, { edge: ['#4a2a12', 4] }) });
  const open = () => screen.farm.farm.plots.plotArables.actionShowPlanting(plot);
  tap(group.setSize(PLOT.width, PLOT.height), `ground${plot}`, open, { area: PlotArea, pressed: 0.97 });
  return (isOffered: boolean, arable: Arable) => {
    ground.setFrame(isOffered && arable.available ? '1' : '0');
    for (const part of [group, price]) part.setVisible(!arable.planted);
    reveal(coin, !arable.planted);
    price.setText(isOffered ? arable.price.short : '');
  };
}
