// A card of the business screen: a moving picture, a name, a level and how many cards were collected.
import type Phaser from 'phaser';
import { film } from '../../kit/screen/film.ts';
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { State } from '../../kit/screen/state.ts';
import type { Bank, Business, BusinessKey } from '../rules/business.ts';
import { LangData } from '../texts.ts';
import { DETAIL, NAME } from './lettering.ts';

export const CARD = { width: 160, height: 330, pitch: 170 };

/** Frames a second of the cards' pictures: at first, and at most. They play faster with each level. */
const [RATE, FASTEST] = [10, 30];

interface Look {
  card: 'Green' | 'Purple' | 'Red';
  picture: string;
  frames: string;
  name: keyof typeof LangData & `inv${string}Name`;
}

const LOOKS: Record<'bank' | BusinessKey, Look> = {
  bank: { card: 'Green', picture: 'invBank', frames: 'bank', name: 'invBankName' },
  rest: { card: 'Green', picture: 'invDiner', frames: 'diner', name: 'invRestName' },
  mall: { card: 'Green', picture: 'invMall', frames: 'mall', name: 'invMallName' },
  club: { card: 'Green', picture: 'invClub', frames: 'club', name: 'invClubName' },
  hotel: { card: 'Green', picture: 'invHotel', frames: 'hotel', name: 'invHotelName' },
  airport: { card: 'Purple', picture: 'invAirport', frames: 'airport', name: 'invAirportName' },
  factory: { card: 'Purple', picture: 'invPlant', frames: 'plant', name: 'invFactName' },
  oil: { card: 'Red', picture: 'invOilrig', frames: 'oilrig', name: 'invOilName' },
};

export abstract class Card<Holding extends Bank | Business> {
  readonly group: Phaser.GameObjects.Container;
  private readonly picture: Phaser.GameObjects.Sprite;
  private readonly level: Phaser.GameObjects.Text;
  private readonly counter: Phaser.GameObjects.Text;

  constructor(
    protected readonly state: State,
    slot: number,
    key: 'bank' | BusinessKey,
    protected readonly record: Holding,
  ) {
    const { card, picture, frames, name } = LOOKS[key];
    this.picture = film(state, 0, -104, picture, { name: frames, to: 4, rate: RATE });
    this.level = this.write(-27, '', DETAIL);
    this.counter = this.write(-10, '', DETAIL);
    this.group = state.add.container(CARD.width / 2 + slot * CARD.pitch, CARD.height / 2, [
      state.add.image(0, 0, 'gameAssets', `invCards${card}.png`),
      this.picture,
      fitLine(this.write(-46, LangData[name], NAME), 140),
      this.level,
      this.counter,
    ]);
    this.group.setSize(CARD.width, CARD.height);
  }

  /** How many cards the next level needs; undefined for a business that needs none. */
  protected abstract readonly cardsNeeded: number | undefined;
  protected abstract readonly rate: number;

  showLevel(): void {
    const { level, cards } = this.record;
    this.level.setText(`${LangData.invCardLevel} ${level}`);
    this.counter.setText(this.cardsNeeded === undefined ? '' : `${cards}/${this.cardsNeeded}`);
    this.picture.anims.timeScale = Math.min(FASTEST, this.rate) / RATE;
  }

  /** Writes one or more lines, centred on the card. `y` counts from the card's middle. */
  protected write(
    y: number,
    text: string,
    style: Phaser.Types.GameObjects.Text.TextStyle,
  ): Phaser.GameObjects.Text {
    return this.state.write(0, y, text, style).setOrigin(0.5);
  }
}
