// Explains the game in three pictures: levels bring stars, stars pay for tasks, and then back to the levels.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import { languageGame, texts } from '../../session.ts';
import { GameWindow } from '../GameWindow.ts';

const PICTURE = 400;
const ARROW = 200;

export function openHelp(state: State): void {
  const { add, tweens } = state;
  const write = (x: number, y: number, words: string) =>
    state
      .write(x, y, words, {
        fontFamily: 'Calibri',
        fontStyle: 'bold',
        fontSize: 26,
        color: '#ffffff',
        align: 'center',
        stroke: '#0b3f49',
        strokeThickness: 4,
        lineSpacing: -8,
      })
      .setOrigin(0.5);
  const label = (x: number, y: number, frame: string, words: string, below: number) =>
    add.container(x, y, [add.image(0, 0, 'ui02', frame), write(0, below, words)]);
  const arrow = (x: number, y: number, turned: number) =>
    add.image(x, y, 'ui02', 'nextArrow').setRotation(turned);
  new GameWindow(state, 'help', {
    sheets: ['help'],
    closesBeside: 'at once',
    motion: { from: 0, to: 0 },
    stand: ({ realWidth, realHeight, scaleRatio }) =>
      scaleRatio < 1
        ? { x: realWidth / 2, y: realHeight / 5, scale: scaleRatio / 0.85 }
        : { x: realWidth / 2, y: realHeight / 2 - 180, scale: 1 },
    build: (put) => {
      const field = languageGame === 'ru' ? 'levelComplete' : 'levelComplete_EN';
      const steps: [Phaser.GameObjects.Container | Phaser.GameObjects.Image, number][] = [
        [label(0, 0, field, texts.playLevels, 104), PICTURE],
        [arrow(210, 75, 0), ARROW],
        [label(230, 255, 'labelStars', texts.getStars, 68), PICTURE],
        [arrow(10, 410, 2.15), ARROW],
        [label(-220, 265, 'labelTask', texts.doTasks, 120), PICTURE],
        [arrow(-210, 75, 4.4), ARROW],
      ];
      put(...steps.map(([thing]) => thing.setAlpha(0)));
      tweens.chain({ tweens: steps.map(([targets, duration]) => ({ targets, alpha: 1, duration })) });
    },
  });
}
