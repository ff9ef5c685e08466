// The window on the island after a won level: a star, and coins that a video may double.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import { tap } from '../../../kit/screen/tap.ts';
import { isRussian } from '../../editions.ts';
import { inLanguage, texts } from '../../session.ts';
import { tapAnywhere } from '../anywhere.ts';
import { button } from '../button.ts';
import { keepAt } from '../corner.ts';
import { GameWindow } from '../GameWindow.ts';
import { rimmed } from './words.ts';

const RIM = { rim: '#9a3a0a' };
const BREATH = [
  { scale: 0.8, duration: 600, ease: 'Sine.easeInOut' },
  { scale: 1, duration: 1000, ease: 'Sine.easeInOut' },
];

const DOUBLE = isRussian ? 'УДВОИТЬ (реклама)' : inLanguage(['УДВОИТЬ(реклама)', 'DOUBLE IT (video)']);

export interface LevelWonActs {
  onClose: () => void;
  /** Shows a video that doubles the coins; tells whether it was watched. Missing where there is none. */
  watch?: () => Promise<boolean>;
  /** Opens another window over this one, whose own cross is hidden until the other has closed. */
  notice?: (onClose: () => void) => void;
}

export function openLevelWon(state: State, coins: number, { onClose, watch, notice }: LevelWonActs): void {
  const { add, tweens } = state;
  let cross: Phaser.GameObjects.Container | undefined;
  let isCovered = notice !== undefined;
  const window = new GameWindow(state, 'levelWon', {
    share: 0.77,
    lower: -2,
    sheets: ['levelWon', 'starRays'],
    closesBeside: watch ? 'never' : 'at once',
    motion: { from: 0, comes: 400, to: 0, goes: 500 },
    build: (put, _behind, screen) => {
      const rays = add.image(0, -10, 'ui02', 'raysStar').setScale(0.8);
      tweens.add({ targets: rays, scale: 1, duration: 300, ease: 'Quad.easeOut' });
      tweens.add({ targets: rays, angle: { from: 360, to: -360 }, duration: 50_000, yoyo: true, repeat: -1 });
      const star = add.image(0, -4, 'ui02', 'newStar').setScale(0.8);
      tweens.add({
        targets: star,
        scale: 1.1,
        duration: 500,
        ease: 'Back.easeOut',
        onComplete: () => tweens.chain({ targets: star, tweens: BREATH, loop: -1 }),
      });
      const sum = rimmed(state, 30, 168, coins, 45, RIM);
      const prompt = () => rimmed(state, 0, 226, texts.tapToGoOn, 26, { rim: '#0b3f49' });
      const offer = (watched: () => Promise<boolean>) => {
        const double = async () => {
          if (!(await watched()) || !window.isOpen) return;
          sign.destroy();
          sum.setText(String(2 * coins));
          put(
            prompt(),
            tapAnywhere(state, 'levelWonBeside', () => window.close()),
          );
        };
        const sign = button(state, 'double', DOUBLE, () => void double(), {
          fontSize: 21,
          width: 270,
          height: 60,
        });
        return sign.setY(230);
      };
      put(
        rays,
        star,
        rimmed(state, 0, -170, texts.excellent, 77, RIM),
        add.image(-sum.width / 2 - 8, 168, 'main', 'iconMoney').setScale(0.9),
        sum,
        watch ? offer(watch) : prompt(),
      );
      const sign = add.image(42, 42, 'main', 'btnClose');
      const corner = add.container(0, 0, [tap(sign, 'levelWonClose', () => window.close(), { margin: 10 })]);
      cross = keepAt(state, corner.setSize(85, 85), ({ height }, { width }) => ({ x: width, y: height }));
      screen.add(cross.setVisible(!isCovered));
    },
    onClose: () => {
      if (cross) tweens.add({ targets: cross, alpha: 0, duration: 200 });
      onClose();
    },
  });
  notice?.(() => {
    isCovered = false;
    cross?.setVisible(true);
  });
}
