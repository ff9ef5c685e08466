// How a round ends: the prize, the business cards that came with it, and a host who shares the mood.
import type Phaser from 'phaser';
import { play } from '../../kit/film.ts';
import type { State } from '../../kit/state.ts';
import { tap } from '../../kit/tap.ts';
import type { CardHolder } from '../rules/ladder.ts';
import type { Host } from '../session.ts';
import { happyHost } from './happyHost.ts';
import { END, END_PRIZE } from './lettering.ts';
import { moneyRain } from './money.ts';

const CARDS: Record<CardHolder, string> = {
  airport: '0',
  bank: '1',
  club: '2',
  hotel: '4',
  mall: '5',
  oil: '6',
  factory: '7',
};
/** Everything but the host stands about this line. */
const MIDDLE = 320;
const CARD = { step: 88, y: 262, after: 300 };
const HOST = { x: 770, y: 300 };
const CLOSE_AFTER = 3000;

export interface Outcome {
  happy: boolean;
  label: string;
  prize: number;
  cards: readonly CardHolder[];
  host: Host;
}

export class EndScreen {
  private readonly endBg: Phaser.GameObjects.Image;
  private readonly money: Phaser.GameObjects.Container | null;
  private readonly gameGroup3: Phaser.GameObjects.Container;

  constructor(
    private readonly state: State,
    { happy, label, prize, cards, host }: Outcome,
    onLeave: () => void,
  ) {
    const { add } = state;
    this.endBg = add.image(0, 0, 'endBg').setOrigin(0).setInteractive();
    const endPlay = tap(add.image(MIDDLE, 420, 'gameAssets', 'endPlay.png'), 'endPlay', onLeave);
    this.gameGroup3 = add.container(0, 0, [
      happy ? happyHost(state, HOST.x, HOST.y, host) : this.sadHost(host),
      ...this.prizeLine(label, prize),
      ...cards.map((card, i) => this.card(card, i, cards.length)),
      endPlay,
    ]);
    this.money = happy ? moneyRain(state) : null;
    state.time.delayedCall(CLOSE_AFTER, () => {
      const close = add.image(915, 45, 'gameAssets', 'invClose.png');
      this.gameGroup3.add(
        tap(close, 'invClose', () => {
          console.log('Закрыть');
          onLeave();
        }),
      );
    });
    this.place();
  }

  place(): void {
    this.state.scaleToCover(this.endBg);
    this.state.scaleToFit(this.gameGroup3);
    if (this.money) this.state.scaleToCover(this.money);
  }

  private sadHost(host: Host): Phaser.GameObjects.Sprite {
    return play(this.state.add.sprite(HOST.x, HOST.y, `${host}Sad`), { name: 'endHostSad', to: 79 });
  }

  /** The words and the prize, together in the middle. */
  private prizeLine(label: string, prize: number): Phaser.GameObjects.Text[] {
    const words = this.state.write(0, 140, `${label} `, END).setOrigin(0, 0.5);
    const sum = this.state.write(0, 140, `$${prize}`, END_PRIZE).setOrigin(0, 0.5);
    words.setX(MIDDLE - (words.width + sum.width) / 2);
    sum.setX(words.x + words.width);
    return [words, sum];
  }

  private card(card: CardHolder, i: number, count: number): Phaser.GameObjects.Image {
    const x = MIDDLE + (i - (count - 1) / 2) * CARD.step;
    const image = this.state.add.image(x, CARD.y, 'cards', CARDS[card]).setScale(0);
    this.state.tweens.add({
      targets: image,
      scale: 1,
      duration: 1000,
      ease: 'Bounce.easeOut',
      delay: i * CARD.after,
    });
    return image;
  }
}
