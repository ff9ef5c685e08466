// Four cards to choose from: each a framed picture with a caption, in the text levels also with large words.
import type Phaser from 'phaser';
import { fitWords } from '../../kit/screen/fit-words.ts';
import { pop } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { Board, type Marks } from './Board.ts';
import { BIG_ANSWER, CARD_CAPTION } from './lettering.ts';

type Spot = readonly [x: number, y: number];
type Part = Phaser.GameObjects.Components.Transform & Phaser.GameObjects.GameObject;

/** Where each card's parts stand: `caption` and `word` by their middle, others by the upper left corner. */
const CARDS: readonly Record<'frame' | 'card' | 'plate' | 'caption' | 'word' | 'mark', Spot>[] = [
  {
    frame: [-5, 230],
    card: [22, 257],
    plate: [26, 400],
    caption: [130, 419],
    word: [140, 340],
    mark: [0, 240],
  },
  {
    frame: [260, 230],
    card: [287, 257],
    plate: [291, 400],
    caption: [395, 419],
    word: [405, 340],
    mark: [270, 240],
  },
  {
    frame: [-5, 425],
    card: [22, 452],
    plate: [26, 595],
    caption: [130, 614],
    word: [140, 534],
    mark: [0, 435],
  },
  {
    frame: [260, 425],
    card: [287, 452],
    plate: [291, 595],
    caption: [395, 614],
    word: [405, 534],
    mark: [270, 435],
  },
];
const SCALE = 0.94;
const PICTURE = { width: 250 * SCALE, height: 176 * SCALE };
const MIDDLES = CARDS.map(({ card: [x, y] }) => [x + PICTURE.width / 2, y + PICTURE.height / 2] as const);
const CAPTION_ROOM = { width: 196, height: 30 };
const WORD_ROOM = { width: 226, height: 60 };
/** All four cards appear at once. Each reaches its size `later` milliseconds after the one before. */
const DEAL = { from: 0.6, peak: 1.04, up: 120, later: 50 };

export interface CardsLook {
  /** A picture cut into four: the right answer's part first, then the others in the order of their cards. */
  picture: string;
  captions: readonly string[];
  /** The right card's number, from 1 to 4. */
  right: number;
  /** Outline colour of the captions written large on the pictures. Without it, none are written there. */
  stroke?: string;
  marks: Marks;
}

export class Cards extends Board {
  protected readonly frames: Phaser.GameObjects.Sprite[];
  private readonly cards: Phaser.GameObjects.Container[];

  constructor(
    state: State,
    panel: Phaser.GameObjects.Container,
    private readonly look: CardsLook,
    choose: (card: number) => void,
  ) {
    super(state, panel, look.marks);
    const { add } = state;
    this.frames = CARDS.map(({ frame }) =>
      add
        .sprite(...frame, 'otv')
        .setOrigin(0)
        .setScale(1, 1.02),
    );
    this.cards = CARDS.map((_, i) => this.showCard(i + 1, choose));
    const plates = CARDS.map(({ plate }) => add.image(...plate, 'btn').setOrigin(0));
    const captions = CARDS.map(({ caption }, i) =>
      fitWords(state.write(...caption, look.captions[i]!, CARD_CAPTION).setOrigin(0.5), CAPTION_ROOM),
    );
    // Neighbours overlap: all frames lie under all cards, and all cards under all plates.
    const layers = [this.frames, this.cards, plates, captions];
    this.board.add(layers.flatMap((parts) => parts.map((part, i) => this.deal(part, i))));
  }

  override judge(card: number, right: boolean): void {
    this.cards[card - 1]!.disableInteractive();
    this.mark(this.frames[card - 1]!, ...CARDS[card - 1]!.mark, right);
  }

  /** Makes one part of a card appear. All parts grow from the card's middle, so that they stay together. */
  private deal(part: Part, card: number): Phaser.GameObjects.Container {
    const [x, y] = MIDDLES[card]!;
    const { up, later, ...dealt } = DEAL;
    const holder = this.state.add.container(x, y, part.setPosition(part.x - x, part.y - y));
    pop(holder, { ...dealt, up: up + card * later });
    return holder;
  }

  private showCard(number: number, choose: (card: number) => void): Phaser.GameObjects.Container {
    const { right, picture, captions, stroke } = this.look;
    const { word } = CARDS[number - 1]!;
    const [x, y] = MIDDLES[number - 1]!;
    const frame = number === right ? 0 : number < right ? number : number - 1;
    const card = this.state.add
      .container(x, y, this.state.add.image(0, 0, picture, String(frame)).setScale(SCALE))
      .setSize(PICTURE.width, PICTURE.height);
    if (stroke) {
      const style = { ...BIG_ANSWER, stroke };
      const answer = this.state.write(word[0] - x, word[1] - y, captions[number - 1]!, style);
      card.add(fitWords(answer.setOrigin(0.5), WORD_ROOM));
    }
    return tap(card, `kart${number}`, () => choose(number), { margin: 12 });
  }
}
