// The popup after a right answer: what there is to know about it, and a button to the next question.
import type Phaser from 'phaser';
import { heldTogether } from '../../kit/screen/even-lines.ts';
import { play } from '../../kit/screen/film.ts';
import { fitWords } from '../../kit/screen/fit-words.ts';
import { slide } from '../../kit/screen/motions.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { COUNTER, EXPLANATION, VERDICT } from './lettering.ts';
import { openPopup } from './popup.ts';

const WIDTH = 460;
const LONG = { x: 280, y: -50, style: EXPLANATION, room: { width: 280, height: 146, closerFrom: 116 } };
const SHORT = { x: 293, y: -63, style: VERDICT, room: { width: 300, height: 110 } };

export interface WinWords {
  title: string;
  body: string;
  /** True if `body` is only a word or two: it is then written large. */
  short?: boolean;
  /** How the kitten beside the words looks; `knows` by default. */
  opinion?: Opinion;
}

export type Opinion = 'knows' | 'amazed' | 'laughs' | 'winks';
const KITTEN = { x: 73, y: -60 };
/** How long the popup takes to touch down, in milliseconds. */
const LANDED = 800;
const HOP = { by: 18, up: 150, down: 400 };
const LAUGHTER = { name: 'laughs', to: 1, rate: 7 };

/** Opens the popup. Its y of 0 is the middle of the screen: the panel reaches above and below that. */
export const openWin = (
  state: State,
  { title, body, short, opinion = 'knows' }: WinWords,
  nextPicture: string,
  onNext: () => void,
): Panel =>
  openPopup(state, { width: WIDTH }, (panel) => {
    const { x, y, style, room } = short ? SHORT : LONG;
    // Here is room for another line: small words stay with the next one in any case.
    const words = state
      .write(x, y, heldTogether(body), { ...style, wordWrap: { width: room.width } })
      .setOrigin(0.5);
    panel.add(
      state.add.image(0, -200, 'win').setOrigin(0),
      showKitten(state, opinion),
      state.write(WIDTH / 2, -172, title, COUNTER).setOrigin(0.5),
      fitWords(words, room),
      tap(state.add.image(160, 25, nextPicture).setOrigin(0), 'btnNext', onNext, { margin: 8 }),
    );
  });

function showKitten(state: State, opinion: Opinion): Phaser.GameObjects.Sprite {
  const kitten = state.add.sprite(KITTEN.x, KITTEN.y, 'kitten', 'knows');
  if (opinion === 'laughs') return play(kitten, LAUGHTER);
  if (opinion === 'knows') return kitten;
  state.later(LANDED, () => {
    if (!kitten.scene) return;
    const { y } = kitten.setFrame(opinion === 'amazed' ? 'jumps' : opinion);
    const rest = () => kitten.setFrame(opinion);
    const land = () => slide(kitten, { y }, { ms: HOP.down, ease: 'Bounce.easeOut', onEnd: rest });
    slide(kitten, { y: y - HOP.by }, { ms: HOP.up, onEnd: land });
  });
  return kitten;
}
