// Buttons with captions, two in a row: the player's answers in levels and duels.
import type Phaser from 'phaser';
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { CAPTION, LIGHT_COPY } from './lettering.ts';

const BUTTON = { width: 252, height: 58 };
/** The middle of each column's buttons, and how far to its right the captions stand. */
const COLUMNS = [
  { x: 346, aside: -1 },
  { x: 626, aside: 2 },
] as const;
/** The middle of each row: two rows of captions, or one below a picture. */
const ROWS = { four: [345, 415], two: [435] };
/** Width for a caption, between the button's round ends. */
const ROOM = 222;

export interface AnswersPlan {
  /** Four captions, or two below a picture. */
  captions: readonly string[];
  sizeOf?: (caption: string) => number;
  onAnswer: (answer: number) => void;
}

export function showAnswers(
  state: State,
  { captions, sizeOf = () => 22, onAnswer }: AnswersPlan,
): Phaser.GameObjects.Container[] {
  const rows = captions.length > 2 ? ROWS.four : ROWS.two;
  return captions.map((caption, place) => {
    const { x, aside } = COLUMNS[place % 2]!;
    const write = (dx: number, dy: number, style: typeof CAPTION) =>
      fitLine(state.write(dx, dy, caption, style).setFontSize(sizeOf(caption)).setOrigin(0.5), ROOM);
    const button = state.add
      .container(x, rows[Math.floor(place / 2)], [
        state.add.image(0, -BUTTON.height / 2, 'gameQusBtn').setOrigin(0.5, 0),
        write(aside + 1, 2, LIGHT_COPY),
        write(aside, -1, CAPTION),
      ])
      .setSize(BUTTON.width, BUTTON.height);
    return tap(button, `questBtn${place + 1}`, () => onAnswer(place + 1));
  });
}
