// A demonstration below the guide's words: the cat runs for as long as a finger holds the arrow.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { Cat } from '../rules/cat.ts';
import { Hero, type Outfit } from './Hero.ts';

const ARROW = { x: 500, y: 440 };
/** How far from the arrow the lifted finger waits; within the share `TOUCHES` of that way it presses. */
const LIFTED = { x: 26, y: 34 };
const TOUCHES = 0.1;
const TIMES = { duration: 220, hold: 1700, repeatDelay: 600 };

/** Draws the cat once more above the dark veil, where it stands, and lets it run on the spot. */
export function showRunning(state: State, outfit: Outfit): Phaser.GameObjects.Container {
  const cat = new Cat();
  const hero = new Hero(state, outfit);
  const arrow = state.add.image(ARROW.x, ARROW.y, 'arrowRightControl');
  const finger = state.add.image(ARROW.x, ARROW.y, 'traningFinger').setOrigin(0.12, 0.1);
  const presses = { away: 1 };
  const show = () => {
    const isHeld = presses.away < TOUCHES;
    finger.setPosition(ARROW.x + LIFTED.x * presses.away, ARROW.y + LIFTED.y * presses.away);
    arrow.setAlpha(isHeld ? 0.7 : 1);
    cat.pose = isHeld ? 'run' : 'stand';
    hero.show(cat, 0, true);
  };
  show();
  const motion = state.tweens.add({
    targets: presses,
    away: 0,
    yoyo: true,
    repeat: -1,
    ease: 'Sine.easeInOut',
    ...TIMES,
    onUpdate: show,
  });
  return state.add.container(0, 0, [hero.group, arrow, finger]).once('destroy', () => motion.remove());
}
