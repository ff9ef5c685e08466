// A tick flies from the right answer to the question's number.
import type Phaser from 'phaser';
import { pulse } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';

/** The tick leaves fast. The next question's answers are already there, and it belongs to none of them. */
const FLIES = { scale: 0.7, duration: 450, ease: 'Cubic.easeOut' };
const ARRIVES = { peak: 1.08, each: 90, beats: 1 };

export function flyRightMark(
  state: State,
  from: { x: number; y: number },
  title: Phaser.GameObjects.Text,
): void {
  const mark = state.add.image(from.x, from.y, 'gameRight').setScale(1.3);
  const sky = state.add.container(0, 0, mark);
  state.scaleToFit(sky);
  state.tweens.add({
    targets: mark,
    x: title.x + title.width / 2 + mark.width / 2,
    y: title.y,
    ...FLIES,
    onComplete() {
      sky.destroy();
      pulse(title, ARRIVES);
    },
  });
}
