// The magic chest on the result screen: it opens when its time has come, gives a prize, and counts down anew.
import type Phaser from 'phaser';
import { film } from '../../kit/screen/film.ts';
import { fitLine } from '../../kit/screen/fit-line.ts';
import { pop, pulse } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { withDots } from '../../kit/screen/waiting.ts';
import type { Prize } from '../rules/chest.ts';
import { ITEMS, type ItemNumber } from '../rules/items.ts';
import { formatLongTime } from '../rules/times.ts';
import type { GameData } from '../save.ts';
import type { LangData } from '../texts.ts';
import { refreshCoins } from './coin-counter.ts';
import { write } from './lettering.ts';

const MIDDLE = 270;
const COINS = 'prize7';
const PICTURES: Record<ItemNumber, string> = {
  1: 'prize4',
  2: 'prize5',
  3: 'prize6',
  4: 'prize1',
  5: 'prize2',
  6: 'prize3',
};
const SECOND = 1000;

export class Chest {
  readonly group: Phaser.GameObjects.Container;
  private readonly chest: Phaser.GameObjects.Sprite;
  /** Everything but the closed chest: label with button or countdown, or the prize. */
  private readonly corner: Phaser.GameObjects.Container;

  constructor(
    private readonly state: State,
    private readonly data: GameData,
    private readonly lang: LangData,
  ) {
    this.chest = film(state, 120, 200, 'chestAtlas', { name: 'chestAnim', to: 44, rate: 23 });
    // The chest leaps into the upper tenth of its picture, which lies above its place.
    this.chest.setOrigin(0, 0.1);
    this.corner = state.add.container();
    this.group = state.add.container(0, 0, [this.chest, this.corner]);
    this.wait();
  }

  /** Pictures of the open chest; they load while the closed one waits for a tap. */
  private get prizeSheets(): string[] {
    return [`chest${this.lang.CHEST_OPEN_ATLAS.slice(-2)}`];
  }

  /** Shows the time until the next opening, or the button that opens the chest. */
  private wait(): void {
    const { state, data, lang } = this;
    this.corner.removeAll(true);
    this.chest.setVisible(true);
    if (data.sundukWait() <= 0) {
      this.beckon();
      return;
    }
    const left = () => formatLongTime(Math.ceil(data.sundukWait() / SECOND));
    const time = write(state, MIDDLE, 385, left(), 30);
    this.corner.add([write(state, MIDDLE, 140, lang.FINAL_BONUS_LABEL_PAY, 30), time]);
    const clock = state.time.addEvent({
      delay: SECOND / 4,
      loop: true,
      callback: () => {
        if (time.scene && data.sundukWait() > 0) time.setText(left());
        else {
          clock.remove();
          if (time.scene) this.wait();
        }
      },
    });
  }

  private beckon(): void {
    const { state, lang } = this;
    void state.page.pictures.load(this, this.prizeSheets);
    const button = state.add.image(MIDDLE, 468, 'openChest');
    const caption = write(state, MIDDLE, 452, lang.FINAL_CHEST_BTN, 30);
    this.corner.add([
      write(state, MIDDLE, 140, lang.FINAL_BONUS_LABEL, 30),
      tap(button, 'openChest', () => this.open()),
      caption,
    ]);
    pulse(button, { peak: 1.04, each: 500 });
  }

  private async open(): Promise<void> {
    const { state, data } = this;
    const prize = await data.sunduk();
    if (!prize || !this.group.scene) return;
    const { pictures } = state.page;
    this.corner.removeAll(true);
    const isAwaited = () => Boolean(this.group.scene);
    if (!(await withDots(state, pictures.loadWithRetry(this, this.prizeSheets, isAwaited)))) {
      pictures.free(this);
      return;
    }
    this.chest.setVisible(false);
    this.showPrize(prize, () => pictures.free(this));
    refreshCoins(state);
  }

  private showPrize(prize: Prize, onClose: () => void): void {
    const { state, lang } = this;
    const openChest = film(state, 90, 140, lang.CHEST_OPEN_ATLAS, { name: 'openChest', to: 23, rate: 13 });
    const [title, words, picture] =
      'coins' in prize
        ? [lang.FINAL_PRIZE_COINS, `${prize.coins} ${lang.FINAL_PRIZE_COINS_D}`, COINS]
        : [lang[ITEMS[prize.item].name], lang.FINAL_PRIZE_SHMOT_D, PICTURES[prize.item]];
    const thing = state.add.image(MIDDLE, 292, picture);
    const close = () => {
      this.wait();
      onClose();
    };
    this.corner.add([
      tap(openChest.setOrigin(0), 'chestOpen', close, { pressed: 1 }),
      fitLine(write(state, MIDDLE, 212, title, 26), 280),
      thing,
      fitLine(write(state, MIDDLE, 350, words, 22), 300),
      write(state, MIDDLE, 430, lang.FINAL_CHEST_POPUP_BTN, 30),
    ]);
    pop(thing, { peak: 1.5, up: 250, delay: 200 });
  }
}
