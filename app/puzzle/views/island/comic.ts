// The comic that opens the story: five pictures, with lightning in the last.
import { pulse } from '../../../kit/screen/motions.ts';
import type { State } from '../../../kit/screen/state.ts';
import { tap } from '../../../kit/screen/tap.ts';
import { texts } from '../../session.ts';
import { GameWindow } from '../GameWindow.ts';
import { rimmed } from './words.ts';

export const COMIC_SHEETS = ['comics1', 'comics2', 'comics3', 'comics4', 'comics5', 'comicButton'];

/** The middle of each panel, seen from the middle of the page. */
const PANELS = [
  ['comics1', -242, -98],
  ['comics2', -1, -98],
  ['comics3', 240, -98],
  ['comics4', -182, 103],
  ['comics5', 179, 103],
] as const;
const FLASHES = [
  { alpha: 1, duration: 30 },
  { alpha: 0.2, duration: 300 },
  { alpha: 1, duration: 10 },
  { alpha: 0, duration: 1500 },
];
const PAGE = 1400;
const BOUNCE = { up: 500, back: 200 };

export function openComic(state: State, onGone: () => void): void {
  const { add, time, tweens } = state;
  const window = new GameWindow(state, 'comic', {
    share: 0.67,
    lower: -6,
    dimmer: 0.9,
    sheets: COMIC_SHEETS,
    motion: { from: 0, alpha: 0.5, comes: PAGE, to: 0, goes: 500 },
    opensAfter: PAGE + BOUNCE.up + BOUNCE.back,
    build: (put) => {
      const flash = add.image(PANELS[4][1], PANELS[4][2], 'story', 'comics5_2').setAlpha(0);
      const play = add.image(0, 2, 'ui01', 'btnPlay').setVisible(false);
      const hint = rimmed(state, 0, 222, texts.tapToGoOn, 26, { rim: '#0b3f49' }).setAlpha(0);
      put(...PANELS.map(([frame, x, y]) => add.image(x, y, 'story', frame)), flash, play, hint);
      tap(play, 'comicPlay', () => window.fullOpen && window.close(), { waits: 0 });
      time.delayedCall(PAGE, () => {
        if (!window.isOpen) return;
        play.setVisible(true);
        tweens.chain({ targets: flash, tweens: FLASHES, loop: -1 });
        tweens.chain({
          targets: play,
          tweens: [
            { scale: 1.3, duration: BOUNCE.up },
            { scale: 1, duration: BOUNCE.back },
          ],
          onComplete: () => {
            pulse(play, { peak: 1.08, each: 600 });
            tweens.add({ targets: hint, alpha: 1, duration: 350 });
          },
        });
      });
    },
    onGone,
  });
}
