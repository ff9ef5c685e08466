// The screen of the business side-game: the player's money and income, and a row of eight cards to scroll.
import type Phaser from 'phaser';
import { fitLine } from '../../kit/screen/fit-line.ts';
import { slide } from '../../kit/screen/motions.ts';
import { Pane } from '../../kit/screen/Pane.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { GameData } from '../game-data.ts';
import { BUSINESSES, type BusinessKey, canUpgrade, incomeOf } from '../rules/business.ts';
import { LangData } from '../texts.ts';
import { BankCard } from './BankCard.ts';
import { BusinessCard } from './BusinessCard.ts';
import { CARD } from './Card.ts';
import { asset, openDesk } from './desk.ts';
import { light } from './enabled.ts';
import { MONEY, NOTE } from './lettering.ts';
import { ThrownMoney } from './money.ts';

const DESK = { picture: 'invForm', close: 'invClose', x: 880, y: 52, sheets: ['panels', 'business'] };
const WINDOW = { x: 145, y: 124, width: 670, height: 330 };
/** How many cards show at a time. */
const IN_SIGHT = 4;

export const openBusinesses = (state: State, game: typeof GameData, onClose: () => void): Panel =>
  openDesk(state, DESK, (panel) => new BusinessScreen(panel, game), onClose);

class BusinessScreen {
  private readonly money: Phaser.GameObjects.Text;
  private readonly income: Phaser.GameObjects.Text;
  private readonly row: Phaser.GameObjects.Container;
  private readonly arrows: Record<'left' | 'right', Phaser.GameObjects.Image>;
  private readonly bank: BankCard;
  private readonly businesses: Record<BusinessKey, BusinessCard>;
  private readonly coins: ThrownMoney;
  /** Which card stands at the window's left edge. */
  private first = 0;

  constructor(
    panel: Panel,
    private readonly game: typeof GameData,
  ) {
    const { state } = panel;
    this.money = state.write(209, 74, '', MONEY).setOrigin(0, 0.5);
    this.income = state.write(811, 76, '', NOTE).setOrigin(1, 0.5);
    const bankActs = { ...game.invest, showMoney: () => this.showMoney() };
    this.bank = new BankCard(state, game.inv.bank, bankActs);
    this.businesses = Object.fromEntries(
      BUSINESSES.map((key, i) => [
        key,
        new BusinessCard(state, i + 1, key, game.inv[key], {
          upgrade: () => this.upgradeActive(key),
          click: (finger) => this.activeClick(key, finger),
        }),
      ]),
    ) as Record<BusinessKey, BusinessCard>;
    this.row = state.add.container(WINDOW.x, WINDOW.y, this.cards);
    const arrow = (x: number, frame: string, by: 1 | -1) =>
      tap(asset(state, x, 289, frame), frame, () => this.scroll(by), { margin: 12 });
    this.arrows = { left: arrow(98, 'invBtnArrowL', -1), right: arrow(862, 'invBtnArrowR', 1) };
    const { left, right } = this.arrows;
    panel.add(this.money, this.income, new Pane(state, WINDOW, [this.row]), left, right);
    this.showArrows();
    this.coins = new ThrownMoney(state);
    const clock = state.time.addEvent({ delay: 1000, loop: true, callback: () => this.tick() });
    this.row.once('destroy', () => {
      clock.remove();
      this.coins.destroy();
    });
    this.showIncome();
    this.showMoney();
  }

  private get cards(): Phaser.GameObjects.Container[] {
    return [this.bank, ...Object.values(this.businesses)].map(({ group }) => group);
  }

  private tick(): void {
    this.showMoney();
    this.bank.countDown();
  }

  private showMoney(): void {
    const { money } = this.game;
    fitLine(this.money.setText(`$ ${money}`), 330);
    for (const card of Object.values(this.businesses)) card.showMark(money);
  }

  private showIncome(): void {
    fitLine(this.income.setText(`${LangData.invPersec}: $ ${this.game.inv.plusInSec}`), 250);
  }

  private upgradeActive(key: BusinessKey): void {
    const business = this.game.inv[key];
    if (!canUpgrade(business, this.game.money)) return;
    this.game.invest.activeUpgrade(business);
    this.businesses[key].showLevel();
    this.showIncome();
    this.showMoney();
  }

  /** A tap pays what the business earns in a second. */
  private activeClick(key: BusinessKey, finger: Phaser.Input.Pointer): void {
    const business = this.game.inv[key];
    if (business.level === 0) return;
    this.game.money += BigInt(incomeOf(business));
    this.game.invest.save();
    this.coins.throwFrom(finger);
    this.showMoney();
  }

  /** The place of `first` at the row's right end. */
  private get last(): number {
    return this.cards.length - IN_SIGHT;
  }

  /** An arrow is dark where the row ends. */
  private showArrows(): void {
    light(this.first > 0, this.arrows.left);
    light(this.first < this.last, this.arrows.right);
  }

  private scroll(by: 1 | -1): void {
    const first = Math.min(Math.max(this.first + by, 0), this.last);
    if (first === this.first) return;
    this.first = first;
    this.showArrows();
    slide(this.row, { x: WINDOW.x - first * CARD.pitch });
  }
}
