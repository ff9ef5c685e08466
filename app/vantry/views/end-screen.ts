// The end screen of a round: the prize, the business cards that were won, and a happy or sad host.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import { pop, pulse, slide } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { CardHolder } from '../rules/ladder.ts';
import type { Host } from '../session.ts';
import { LangData } from '../texts.ts';
import { happyHost } from './happy-host.ts';
import { END, END_PRIZE } from './lettering.ts';
import { moneyRain } from './money.ts';
import { spoken } from './SpeechBubble.ts';

const GAIN = { peak: 1.15, each: 120, beats: 1 };
const CARDS: Record<CardHolder, string> = {
  airport: '0',
  bank: '1',
  club: '2',
  hotel: '4',
  mall: '5',
  oil: '6',
  factory: '7',
};
/** Everything but the host is centred on this x. */
const MIDDLE = 320;
const CARD = { step: 88, y: 262, after: 300 };
/** Size of the host's words in his bubble. */
const WORDS = 24;
const SPEAKS = { from: 0.5, peak: 1.1, delay: 400 };
/** The host slides in from `enters` pixels further right. */
const HOST = { x: 770, y: 300, enters: 350 };
const CURTAIN = 200;
const CLOSE_AFTER = 3000;
/** The prize counts up from 0 in this many steps. */
const COUNT = { duration: 900, steps: 20 };

export interface Outcome {
  happy: boolean;
  label: string;
  prize: number;
  cards: readonly CardHolder[];
  host: Host;
}

export function showEndScreen(
  state: State,
  { happy, label, prize, cards, host }: Outcome,
  onLeave: () => void,
): void {
  const { add } = state;
  const stage = [
    add.image(0, 0, 'endBg').setInteractive(),
    add.image(0, 0, happy || prize > 0 ? 'endFlowers' : 'endDark'),
  ];
  for (const picture of stage) state.scaleToCover(picture.setOrigin(0));
  state.tweens.add({ targets: stage, alpha: { start: 0.01, to: 1 }, duration: CURTAIN });
  const presenter = happy ? happyHost(state, HOST.x, HOST.y, host) : sadHost(state, host);
  const result = prizeLine(state, label, prize);
  const playButton = tap(add.image(MIDDLE, 420, 'gameAssets', 'endPlay.png'), 'endPlay', onLeave);
  const won = cards.map((card, i) => wonCard(state, card, i, cards.length));
  const gameGroup3 = add.container(0, 0, [
    presenter,
    result,
    ...(won.length > 0 ? won : [invitation(state)]),
    playButton,
  ]);
  state.scaleToFit(gameGroup3);
  for (const thing of [result, playButton]) pop(thing, { from: 0.5, peak: 1.1 });
  slide(presenter.setX(HOST.x + HOST.enters), { x: HOST.x }, { ms: 400 });
  if (happy) state.scaleToCover(moneyRain(state));
  state.time.delayedCall(CLOSE_AFTER, () => {
    const close = add.image(915, 45, 'gameAssets', 'invClose.png');
    const leave = () => {
      console.log('Закрыть');
      onLeave();
    };
    gameGroup3.add(tap(close, 'invClose', leave));
    pop(close);
  });
}

const sadHost = (state: State, host: Host): Phaser.GameObjects.Sprite =>
  play(state.add.sprite(HOST.x, HOST.y, `${host}Sad`), { name: 'endHostSad', to: 79 });

/** The words and the prize, together in the middle. */
function prizeLine(state: State, label: string, prize: number): Phaser.GameObjects.Container {
  const words = state.write(0, 0, `${label} `, END).setOrigin(0, 0.5);
  const sum = state.write(0, 0, `$${prize}`, END_PRIZE).setOrigin(0, 0.5);
  words.setX(-(words.width + sum.width) / 2);
  sum.setX(words.x + words.width);
  if (prize > 0) runUp(state, sum, prize);
  return state.add.container(MIDDLE, 140, [words, sum]);
}

function runUp({ tweens }: State, sum: Phaser.GameObjects.Text, prize: number): void {
  const { duration, steps } = COUNT;
  const show = (step: number) => sum.setText(`$${Math.round((prize * step) / steps)}`);
  show(0);
  tweens.addCounter({
    to: steps,
    duration,
    ease: 'Quad.easeOut',
    onUpdate: (_tween, { value }) => show(Math.floor(value)),
    onComplete: () => pulse(show(steps), GAIN),
  });
}

/** Where no card was won, the host invites the player to another round. */
function invitation(state: State): Phaser.GameObjects.Container {
  const [bubble, words] = spoken(state, LangData.hostElse);
  const speech = state.add.container(MIDDLE, CARD.y, [bubble, words.setFontSize(WORDS)]);
  pop(speech, SPEAKS);
  return speech;
}

function wonCard(state: State, card: CardHolder, i: number, count: number): Phaser.GameObjects.Image {
  const x = MIDDLE + (i - (count - 1) / 2) * CARD.step;
  const image = state.add.image(x, CARD.y, 'cards', CARDS[card]).setScale(0);
  state.tweens.add({
    targets: image,
    scale: 1,
    duration: 1000,
    ease: 'Bounce.easeOut',
    delay: i * CARD.after,
  });
  return image;
}
