// The board of one plot: its level, the way to the next milestone, and what more levels cost.
import Phaser from 'phaser';
import { Bar } from '../../../../kit/screen/bar.ts';
import { hold } from '../../../../kit/screen/hold.ts';
import { pop, pulse } from '../../../../kit/screen/motions.ts';
import type { Upgrade } from '../../../rules/field/plots/plot-upgrades.ts';
import { build, picture, words } from '../../pieces/build.ts';
import { fling } from '../../pieces/fling.ts';
import type { Screen } from '../../screen.ts';
import { PlotPositionTable } from './positions.ts';

const FULL = 68;
const TILTED = { angle: -6 };
/** A board that is held down plays another sound, too, for each purchase after this many. */
const LONG_HOLD = 5;
const THROW = {
  speedX: [-100, 100],
  speedY: [-500, -400],
  gravity: 2000,
  scale: [0.6, 0.7],
  lasts: 500,
  alpha: 0.5,
} as const;

export class UpgradeBoard extends Phaser.GameObjects.Container {
  private readonly board: Phaser.GameObjects.Container;
  private readonly parts;
  private readonly bar: Bar;
  private canBuy = false;

  constructor(
    screen: Screen,
    private readonly upgrade: Pick<Upgrade, 'plotNumber' | 'plotType'>,
  ) {
    const { plotNumber, plotType } = upgrade;
    const { x, y } = PlotPositionTable[plotNumber]!;
    super(screen, x + 7, y - 10);
    // The container stands at the foot of the board's post, so that the board grows from there.
    this.board = screen.add.container(0, 40);
    this.add(this.board);
    // All pictures come before all words: so the pictures are drawn in one go.
    this.parts = build(this.board, {
      board: picture(-53, -100, 'plotsAtlas', 'plotUpgradeBoard'),
      glow: picture(-58, -105, 'plotsAtlas', 'plotUpgradeBoardB', { isHidden: true }),
      barGround: picture(-40, -59, 'plotsAtlas', 'plotUpgradeBarBg', TILTED),
      bar: picture(-40, -59, 'plotsAtlas', 'plotUpgradeBar', TILTED),
      barFrame: picture(-41, -60, 'plotsAtlas', 'plotUpgradeBorder', TILTED),
      button: picture(-37, -37, 'plotsAtlas', 'plotUpgradeButton'),
      coin: picture(-31, -29, 'plotsAtlas', 'plotUpgradeCoin'),
      video: picture(-41, -37, 'popupLastAtlas', 'ads', { scale: 0.5, isHidden: true }),
      kind: picture(-48, -80, 'plotUpgradeIcons', plotType, { by: 'middle' }),
      offered: words(-7, -70, 12, TILTED),
      level: words(-5, -55, 18, { ...TILTED, edge: ['#3a2416', 2] }),
      price: words(5, -22, 13, { angle: -4 }),
    });
    this.bar = new Bar(this.parts.bar, { by: 'stretch' });
    const { plotUpgrades } = screen.farm.farm.plots;
    const { board, glow } = this.parts;
    const buy = () => plotUpgrades.actionUpgradeTap(plotNumber);
    const buyOn = (times: number) => {
      buy();
      if (times > LONG_HOLD && this.canBuy) plotUpgrades.actionUpgradeMulti();
    };
    const begins = () => {
      glow.setVisible(true);
      buy();
    };
    const ends = () => void glow.setVisible(false);
    hold(board, `board${plotNumber}`, { begins, repeats: buyOn, ends }, { slides: true });
  }

  /** Pops into sight. */
  toggle(): void {
    pop(this, { from: 0.6 });
  }

  /** Celebrates levels that were just bought. */
  toggleUp(): void {
    fling(this, -5, -40, ['unitsAtlas', this.upgrade.plotType], THROW);
    pulse(this.board, { peak: 1.2, each: 50, beats: 1, ease: 'Linear' });
  }

  updateData({ barPercent, countedPrice, cropsForPlanted, cropsPlanted, enable }: Upgrade): void {
    const { coin, level, offered, price, video } = this.parts;
    this.canBuy = enable;
    this.bar.length = Math.round((FULL * barPercent) / 100);
    offered.setText(cropsForPlanted ? `+${cropsForPlanted}` : '');
    level.setText(String(cropsPlanted));
    // A player who can't pay may watch a video for ten levels.
    coin.setVisible(enable);
    video.setVisible(!enable);
    price.setText(enable ? countedPrice.short : '+10').setX(enable ? 5 : 9);
    price.setFontSize(enable ? 13 : 20);
  }
}
