// The card of a business: its income, and the price of its next level. A tap on the card pays, too.
import type Phaser from 'phaser';
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { type Business, type BusinessKey, canUpgrade, incomeOf, priceOf } from '../rules/business.ts';
import { LangData } from '../texts.ts';
import { Card } from './Card.ts';
import { light } from './enabled.ts';
import { BUTTON, DETAIL } from './lettering.ts';

export interface BusinessActs {
  upgrade: () => void;
  click: (finger: Phaser.Input.Pointer) => void;
}

export class BusinessCard extends Card<Business> {
  private readonly income: Phaser.GameObjects.Text;
  private readonly price: Phaser.GameObjects.Text;
  private readonly mark: Phaser.GameObjects.Image;
  private readonly button: Phaser.GameObjects.Image;

  constructor(state: State, slot: number, key: BusinessKey, business: Business, acts: BusinessActs) {
    super(state, slot, key, business);
    this.income = this.write(49, '', DETAIL);
    this.price = this.write(117, '', BUTTON);
    this.mark = state.add.image(62, -146, 'gameAssets', 'invIconGrade.png');
    this.button = state.add.image(0, 119, 'gameAssets', 'invBtnPink.png');
    tap(this.button, `${key}Upgrade`, acts.upgrade, { margin: 10 });
    this.group.add([this.income, this.button, this.price, this.mark]);
    tap(this.group, key, acts.click, { on: 'press' });
    this.showLevel();
  }

  protected get cardsNeeded(): number | undefined {
    return this.record.cards === undefined ? undefined : this.record.level + 1;
  }

  protected get rate(): number {
    return this.record.level + 10;
  }

  override showLevel(): void {
    super.showLevel();
    const perSecond = (income: number) => `$ ${income}${LangData.invCardSec}`;
    const lines = [
      LangData.invCardProf,
      perSecond(incomeOf(this.record)),
      LangData.invCardNext,
      perSecond(incomeOf(this.record, 1)),
    ];
    fitLine(this.income.setText(lines.join('\n')), 132);
    fitLine(this.price.setText(`$ ${priceOf(this.record)}`), 112);
  }

  /** Marks the card if the next level can be had for this money. If not, the price's button is dark. */
  showMark(money: bigint): void {
    const can = canUpgrade(this.record, money);
    this.mark.setVisible(can);
    light(can, this.button);
  }
}
