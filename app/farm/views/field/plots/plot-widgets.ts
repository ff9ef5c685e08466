// Shows over each planted plot a bar that fills with its cycle, and the coins that wait there.
import Phaser from 'phaser';
import { Bar } from '../../../../kit/screen/bar.ts';
import type { Widget } from '../../../rules/field/plots/plot-widgets.ts';
import type { Stage } from '../../../rules/stage.ts';
import { build, moving, picture, reveal, words } from '../../pieces/build.ts';
import type { Group } from '../../pieces/Group.ts';
import { PlotSlots } from '../../pieces/PlotSlots.ts';
import type { Layer } from '../../pieces/visitor.ts';
import type { Screen } from '../../screen.ts';
import { PlotPositionTable } from './positions.ts';

const FULL = 63;
/**
 * Shortest time between two changes of a sum, in milliseconds. Nobody reads faster, and writing text takes
 * more time than anything else here.
 */
const READABLE = 120;
const BOUNCE = { height: 10, up: 100, down: 500, rest: 1000 };

export function plotWidgets(screen: Screen, farm: Group): Stage['farm']['plots']['plotWidgets'] {
  const [bars, sums] = [screen.add.container(), screen.add.container()];
  const group = screen.add.container(0, 0, [bars, sums]);
  farm.add(group);
  const widgets = new PlotSlots<PlotWidget>(bars);
  const bounce = bounceTogether(screen, (y) => {
    for (const widget of widgets.all) widget.lift(y);
  });
  return {
    addWidget: ({ plotNumber }) => widgets.put(plotNumber, new PlotWidget(screen, plotNumber, sums)),
    cleanWidgets: () => widgets.clear(),
    showWidgets() {
      group.setVisible(true);
      bounce.restart();
    },
    hideWidgets() {
      group.setVisible(false);
      bounce.pause();
    },
    updateData(all) {
      // Skipped while nobody can see the bars: the next frame brings everything again.
      if (!group.visible || !farm.visible) return;
      for (const widget of all) if (widget.plotType) widgets.get(widget.plotNumber)?.updateData(widget);
    },
  };
}

/** Lets the coins of all plots fall, rest and rise as one. */
function bounceTogether(screen: Screen, lift: (y: number) => void): Phaser.Tweens.TweenChain {
  const coins = { y: -BOUNCE.height };
  const onUpdate = () => lift(coins.y);
  return screen.tweens.chain({
    targets: coins,
    loop: -1,
    tweens: [
      { y: 0, duration: BOUNCE.down, ease: 'Bounce.easeOut', onUpdate },
      { y: -BOUNCE.height, duration: BOUNCE.up, delay: BOUNCE.rest, onUpdate },
    ],
  });
}

class PlotWidget extends Phaser.GameObjects.Container {
  private readonly parts;
  private readonly sum: Phaser.GameObjects.Text;
  private readonly bar: Bar;
  private progress = -1;
  private coins = '0';
  private writtenAt = 0;

  /** `sums` is a layer for the texts alone: pictures that follow each other are drawn in one go. */
  constructor(screen: Screen, plot: number, sums: Layer) {
    const { x, y } = PlotPositionTable[plot]!;
    super(screen, x - 32, y + 16);
    this.parts = build(this, {
      ground: picture(1, 24, 'plotsAtlas', 'plotWidgetBg'),
      bar: picture(1, 24, 'plotsAtlas', 'plotWidgetBar'),
      frame: picture(0, 23, 'plotsAtlas', 'plotWidgetBorder'),
      gloss: picture(3, 26, 'plotsAtlas', 'plotWidgetBlink'),
      endless: moving(0, 23, 'plotWidgetInf', { name: 'stripes', to: 11 }),
      coin: picture(19, 0, 'plotsAtlas', 'plotWidgetCoin', { isHidden: true }),
    });
    this.sum = build(sums, {
      sum: words(this.x + 33, this.y + 44, 15, { edge: ['#000000', 3], isHidden: true }),
    }).sum;
    this.once(Phaser.GameObjects.Events.DESTROY, () => this.sum.destroy());
    this.bar = new Bar(this.parts.bar, { by: 'stretch' });
    reveal(this.parts.endless, false);
  }

  lift(y: number): void {
    this.parts.coin.setY(y);
  }

  updateData({ coins, infinity, progress }: Widget): void {
    if (coins.short !== this.coins) this.showCoins(coins.short);
    if (infinity && !this.parts.endless.visible) this.runEndless();
    if (progress === this.progress) return;
    this.progress = progress;
    if (!this.parts.endless.visible) this.bar.length = Math.round((FULL * progress) / 100);
  }

  private showCoins(sum: string): void {
    const { now } = this.scene.time;
    const isOther = sum === '0' || this.coins === '0';
    if (!isOther && now - this.writtenAt < READABLE) return;
    this.writtenAt = now;
    this.coins = sum;
    this.sum.setText(sum).setVisible(sum !== '0');
    this.parts.coin.setVisible(sum !== '0');
  }

  /** Puts moving stripes in place of the bar. They stay: a plot that is sold gets a new widget. */
  private runEndless(): void {
    const { bar, endless, frame, gloss, ground } = this.parts;
    reveal(endless, true);
    for (const part of [bar, frame, gloss, ground]) part.setVisible(false);
  }
}
