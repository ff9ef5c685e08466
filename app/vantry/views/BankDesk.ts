// The prize won so far, and the button that takes it.
import type Phaser from 'phaser';
import { pulse } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { setEnabled } from './enabled.ts';
import { BUTTON, PRIZE } from './lettering.ts';

const GAIN = { peak: 1.25, each: 150, beats: 2 };

export class BankDesk {
  private readonly bankDeskVal: Phaser.GameObjects.Text;
  private readonly btnTakeBank: Phaser.GameObjects.Image;
  private readonly btnTakeBankText: Phaser.GameObjects.Text;

  constructor(
    state: State,
    panel: Phaser.GameObjects.Container,
    words: { prize: string; take: string },
    onTake: () => void,
  ) {
    const x = 618;
    this.bankDeskVal = state.write(x, 134, '', PRIZE).setOrigin(0.5);
    const button = state.add.image(x, 206, 'gameAssets', 'btnTakeBank.png');
    this.btnTakeBank = tap(button, 'btnTakeBank', onTake, { margin: 6 });
    this.btnTakeBankText = state.write(x, 201, words.take, BUTTON).setOrigin(0.5);
    panel.add([
      state.add.image(x, 128, 'gameAssets', 'bankDesk.png'),
      state.write(x, 109, words.prize, BUTTON).setOrigin(0.5),
      this.bankDeskVal,
      this.btnTakeBank,
      this.btnTakeBankText,
    ]);
    this.show(0);
    this.setEnabled(false);
  }

  show(prize: number): void {
    const sum = `$${prize}`;
    if (sum !== this.bankDeskVal.text) pulse(this.bankDeskVal.setText(sum), GAIN);
  }

  setEnabled(on: boolean): void {
    setEnabled(on, this.btnTakeBank, this.btnTakeBankText);
  }
}
