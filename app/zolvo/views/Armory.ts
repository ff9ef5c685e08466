// The armory, where the player chooses one of three ships.
import type Phaser from 'phaser';
import { fitLine } from '../../kit/screen/fit-line.ts';
import { pop } from '../../kit/screen/motions.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import { tap } from '../../kit/screen/tap.ts';
import { SHIPS, type ShipNumber } from '../rules/ships.ts';
import type { Lang } from '../texts.ts';
import { Frame } from './Frame.ts';
import { CYAN } from './lettering.ts';

const PICTURES: Record<ShipNumber, string> = { '1': 'buyRed', '2': 'buyGreen', '3': 'buyBlue' };
const RATINGS = [
  { rating: 'speed', y: 270, text: 'buySpeed' },
  { rating: 'fuel', y: 310, text: 'buyFuel' },
  { rating: 'endurance', y: 350, text: 'buyEndurance' },
] as const;

export interface ArmoryActs {
  choose: (ship: ShipNumber) => void;
  upgrade: () => void;
  back: () => void;
}

export class Armory extends Frame {
  private readonly docked: Phaser.GameObjects.Image;
  private readonly bars: Phaser.GameObjects.Image[];

  constructor(
    panel: Panel,
    texts: Lang,
    money: number,
    private ship: ShipNumber,
    private readonly acts: ArmoryActs,
  ) {
    super(panel, 'buyFrame', texts.buyFrame, 20);
    this.text(30, 140, texts.buyCoins, 22);
    this.text(340, 140, String(money), 26, CYAN).setOrigin(1, 0.5);
    this.bars = RATINGS.map(({ y, text }) => {
      fitLine(this.text(30, y, texts[text], 22), 205);
      return this.picture(246, y - 15, 'buyPoints');
    });
    tap(this.picture(100, 388, 'buyUpgrade'), 'buyUpgrade', acts.upgrade);
    fitLine(this.text(204, 414, texts.buyUpgrade, 15).setOrigin(0.5), 150);
    this.picture(51, 456, 'buyStroke');
    this.docked = this.picture(188, 531, PICTURES[ship]).setOrigin(0.5);
    tap(this.picture(51, 486, 'buyLeft'), 'buyLeft', () => this.turn(2), { margin: 8 });
    tap(this.picture(288, 486, 'buyRight'), 'buyRight', () => this.turn(1), { margin: 8 });
    this.backButton('buyBack', texts.buyBack, acts.back);
    this.show();
  }

  /** Goes on by this many ships. After the third comes the first again. */
  private turn(by: number): void {
    this.ship = String(((Number(this.ship) - 1 + by) % 3) + 1) as ShipNumber;
    this.acts.choose(this.ship);
    this.show();
    pop(this.docked, { from: 0.8, peak: 1.08 });
  }

  private show(): void {
    const { ratings } = SHIPS[this.ship];
    this.docked.setTexture(PICTURES[this.ship]);
    this.bars.forEach((bar, i) => {
      bar.setFrame(`point000${ratings[RATINGS[i]!.rating]}`);
    });
  }
}
