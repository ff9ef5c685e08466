// The bank's card: the bank takes all the money for some hours, and gives it back with interest.
import type Phaser from 'phaser';
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { type Bank, payoutOf, TERMS, toHHMMSS } from '../rules/business.ts';
import { LangData } from '../texts.ts';
import { Card } from './Card.ts';
import { BUTTON, DARK_BUTTON, DETAIL } from './lettering.ts';

export interface BankActs {
  addDepos: (perc: number, hours: number) => void;
  takeDepos: () => void;
  deposLeft: () => number;
  showMoney: () => void;
}

const TERM_BUTTONS = { top: 28, step: 45 };
/** A deposit locks all the money for hours, so its buttons ignore taps that quickly follow another one. */
const TERM = { frame: 'invBtnYellow', style: DARK_BUTTON, waits: 2000, margin: 0 };
const TAKE = { frame: 'invBtnPink', style: BUTTON, waits: 0, margin: 10 };

export class BankCard extends Card<Bank> {
  /** The parts of the present offer: three terms, or a running deposit and in the end its payout. */
  private offer: Phaser.GameObjects.GameObject[] = [];
  private info: Phaser.GameObjects.Text | null = null;
  private takeButton: Phaser.GameObjects.Image | null = null;

  constructor(
    state: State,
    bank: Bank,
    private readonly acts: BankActs,
  ) {
    super(state, 0, 'bank', bank);
    this.showLevel();
    this.showOffer();
  }

  protected get cardsNeeded(): number {
    return this.record.level;
  }

  protected get rate(): number {
    return this.record.level + 9;
  }

  /** Shows the time left. Once it is over, a button for the payout appears. */
  countDown(): void {
    if (!this.info) return;
    const { deposit } = this.record;
    const left = this.acts.deposLeft();
    const lines = [
      LangData.invCardProf,
      `$ ${payoutOf(deposit)}`,
      LangData.invBankInfo,
      toHHMMSS(Math.max(0, left)),
    ];
    fitLine(this.info.setText(lines.join('\n')), 132);
    if (left < 0 && !this.takeButton) this.takeButton = this.addTakeButton();
  }

  private showOffer(): void {
    for (const part of this.offer) part.destroy();
    this.offer = [];
    this.info = null;
    this.takeButton = null;
    if (this.record.deposit.init) this.addBankDepInfo();
    else this.addBankBtns();
  }

  private addBankBtns(): void {
    for (const [i, { hours, perc }] of TERMS.entries()) {
      const y = TERM_BUTTONS.top + i * TERM_BUTTONS.step;
      const interest = () => this.record.level + perc;
      const caption = `${LangData[`invBankBtn${hours}`]} ${interest()}%`;
      this.addButton(y, TERM, `invBankBtn${hours}`, caption, () => this.acts.addDepos(interest(), hours));
    }
  }

  private addBankDepInfo(): void {
    this.info = this.write(49, '', DETAIL);
    this.add(this.info);
    this.countDown();
  }

  private addTakeButton(): Phaser.GameObjects.Image {
    return this.addButton(119, TAKE, 'invBankBtn', LangData.invBankBtn, this.acts.takeDepos);
  }

  private addButton(
    y: number,
    { frame, style, ...touch }: typeof TERM,
    name: string,
    caption: string,
    act: () => void,
  ): Phaser.GameObjects.Image {
    const button = this.state.add.image(0, y, 'gameAssets', `${frame}.png`);
    const press = () => {
      act();
      this.acts.showMoney();
      this.showOffer();
    };
    tap(button, name, press, touch);
    this.add(button, fitLine(this.write(y - 2, caption, style), 112));
    return button;
  }

  private add(...parts: Phaser.GameObjects.GameObject[]): void {
    this.offer.push(...parts);
    this.group.add(parts);
  }
}
