// The menu's upper corners: the businesses with the player's money, and the way out.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { MONEY } from './lettering.ts';

/** From the screen's edges to the middle of each control, as a share of the control's width. */
const CORNER = 0.65;

export interface CornerActs {
  openBusinesses: () => void;
  leave: () => void;
}

export class Corners {
  private readonly menuDesk: Phaser.GameObjects.Image;
  private readonly menuDeskTxt: Phaser.GameObjects.Text;
  private readonly invClose2: Phaser.GameObjects.Image;

  constructor(
    private readonly state: State,
    { openBusinesses, leave }: CornerActs,
  ) {
    const picture = (frame: string) => state.add.image(0, 0, 'gameAssets', `${frame}.png`);
    this.menuDesk = tap(picture('invMenuIcon'), 'menuDesk', openBusinesses);
    this.menuDeskTxt = state.write(0, 0, '', MONEY).setOrigin(0, 0.5);
    this.invClose2 = tap(picture('invClose'), 'invClose2', leave, { on: 'press', margin: 8 });
    state.place(this.menuDesk, () => this.fit());
  }

  showMoney(money: bigint): void {
    this.menuDeskTxt.setText(`$ ${money}`);
  }

  setVisible(visible: boolean): void {
    for (const part of [this.menuDesk, this.menuDeskTxt, this.invClose2]) part.setVisible(visible);
  }

  private fit(): void {
    const { scaleRatio, realWidth } = this.state.page.scale;
    const away = ({ width }: Phaser.GameObjects.Image) => CORNER * width * scaleRatio;
    const [left, right] = [away(this.menuDesk), away(this.invClose2)];
    this.menuDesk.setScale(scaleRatio).setPosition(left, left);
    this.menuDeskTxt.setScale(scaleRatio).setPosition(2 * left, left);
    this.invClose2.setScale(scaleRatio).setPosition(realWidth - right, right);
  }
}
