// Over each planted plot a bar that fills with its cycle, and the coins that wait there.
import Phaser from 'phaser';
import type { Widget } from '../../rules/field/plots/plot-widgets.ts';
import type { Stage } from '../../rules/stage.ts';
import { stretch } from '../pieces/bar.ts';
import { build, moving, picture, words } from '../pieces/build.ts';
import { PlotSlots } from '../pieces/PlotSlots.ts';
import type { Screen } from '../screen.ts';
import { PlotPositionTable } from './plots.ts';

type Widgets = Stage['farm']['plots']['plotWidgets'];

const FULL = 63;

export function plotWidgets(screen: Screen, farm: Phaser.GameObjects.Container): Widgets {
  const group = screen.add.container();
  farm.add(group);
  const widgets = new PlotSlots<PlotWidget>(group);
  return {
    addWidget: ({ plotNumber }) => widgets.put(plotNumber, new PlotWidget(screen, plotNumber)),
    cleanWidgets: () => widgets.clear(),
    showWidgets: () => void group.setVisible(true),
    hideWidgets: () => void group.setVisible(false),
    updateData(all) {
      for (const widget of all) if (widget.plotType) widgets.get(widget.plotNumber)?.updateData(widget);
    },
  };
}

class PlotWidget extends Phaser.GameObjects.Container {
  private readonly parts;
  private progress = -1;
  private coins = '';

  constructor(screen: Screen, plot: number) {
    const { x, y } = PlotPositionTable[plot]!;
    super(screen, x - 32, y + 16);
    this.parts = build(this, {
      ground: picture(1, 24, 'plotsAtlas', 'plotWidgetBg'),
      bar: picture(1, 24, 'plotsAtlas', 'plotWidgetBar'),
      frame: picture(0, 23, 'plotsAtlas', 'plotWidgetBorder'),
      gloss: picture(3, 26, 'plotsAtlas', 'plotWidgetBlink'),
      endless: moving(0, 23, 'plotWidgetInf', { name: 'stripes', to: 11 }, { isHidden: true }),
      coin: picture(19, 0, 'plotsAtlas', 'plotWidgetCoin', { isHidden: true }),
      coins: words(33, 44, 15, { edge: ['#000000', 3], isHidden: true }),
    });
  }

  updateData({ coins, infinity, progress }: Widget): void {
    const { bar, coin, coins: sum, endless, frame, gloss, ground } = this.parts;
    if (coins.short !== this.coins) {
      this.coins = coins.short;
      sum.setText(coins.short).setVisible(coins.short !== '0');
      coin.setVisible(coins.short !== '0');
    }
    if (infinity && !endless.visible) {
      endless.setVisible(true);
      for (const part of [bar, frame, gloss, ground]) part.setVisible(false);
    }
    if (progress === this.progress) return;
    this.progress = progress;
    stretch(bar, (FULL * progress) / 100);
  }
}
