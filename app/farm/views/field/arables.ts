// The grounds that can be bought: each tells its price, and shines once it can be paid.
import type Phaser from 'phaser';
import { tap } from '../../../kit/screen/tap.ts';
import type { Arable } from '../../rules/field/plots/plot-arables.ts';
import { nine } from '../../rules/plots.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, moving, picture, words } from '../pieces/build.ts';
import type { Screen } from '../screen.ts';
import { PlotPositionTable } from './plots.ts';

type Grounds = Stage['farm']['plots']['plotArables'];

export function plotArables(screen: Screen, farm: Phaser.GameObjects.Container): Grounds {
  const grounds = nine((plot) => groundOf(plot, screen, farm));
  return {
    updateData({ active, arables }) {
      for (const [plot, ground] of grounds.entries()) ground(active, arables[plot]!);
    },
  };
}

function groundOf(plot: number, screen: Screen, farm: Phaser.GameObjects.Container) {
  const { x, y } = PlotPositionTable[plot]!;
  const group = screen.add.container(x - 84, y - 48);
  farm.add(group);
  const { ground, price } = build(group, {
    ground: picture(0, 0, 'plotArableGround', '0'),
    coin: moving(64, 16, 'plotArableCoin', { name: 'coin', to: 23 }),
    price: words(84, 72, 20, { edge: ['#4a2a12', 4] }),
  });
  tap(ground, `ground${plot}`, () => screen.farm.farm.plots.plotArables.actionShowPlanting(plot), {
    on: 'press',
  });
  return (isOffered: boolean, arable: Arable) => {
    ground.setFrame(isOffered && arable.available ? '1' : '0');
    group.setVisible(!arable.planted);
    price.setText(isOffered ? arable.price.short : '');
  };
}
