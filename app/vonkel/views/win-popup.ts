// The popup of a won level: four friends jump up one after the other, and the trophy lands between them.
import type Phaser from 'phaser';
import { pulse } from '../../kit/screen/motions.ts';
import { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { confetti } from './confetti.ts';
import { WIN_SCORE, WIN_TITLE } from './lettering.ts';

interface WinPlan {
  title: string;
  score: string;
  /** Posts the win for the player's friends. Null without a social network. */
  share: (() => void) | null;
}

type Image = Phaser.GameObjects.Image;

/** The panel's inner edge, behind which the friends stand. */
const EDGE = 341.5;
const FRIENDS = [354, 429, 579, 654];
const TROPHY = { x: 504, y: EDGE + 4 };
/** Wider touch area for both round buttons. */
const ROUND = { margin: 10 };
const JUMPS = { first: 160, each: 110, duration: 260 };
const LANDS = { from: 60, delay: JUMPS.first + JUMPS.each * FRIENDS.length, duration: 420 };
const CHEERS = { peak: 1.07, each: 190 };
const BECKONS = { peak: 1.14, each: 260 };

export function openWinPopup(state: State, { title, score, share }: WinPlan, onClose: () => void): Panel {
  return new Panel(state, {
    onClose,
    sheets: share ? ['share'] : [],
    leaveUnseen: null,
    build(panel) {
      const { add } = state;
      const friends = FRIENDS.map((x, i) => add.image(x, EDGE, 'winGuest', String(i)).setOrigin(0.5, 1));
      const trophy = add.image(TROPHY.x, TROPHY.y, 'winTrophy').setOrigin(0.5, 1);
      const scraps = confetti(state, TROPHY.x, TROPHY.y - 60);
      const on = tap(add.image(693, 163, 'winGameClose'), 'winGameClose', () => panel.close(), ROUND);
      panel.add(
        add.image(292, 117, 'winGameDesk').setOrigin(0),
        ...friends,
        scraps,
        trophy,
        state.write(504, 150, title, WIN_TITLE).setOrigin(0.5),
        state.write(505, 210, score, WIN_SCORE).setOrigin(0.5),
        on,
      );
      if (share) panel.add(tap(add.image(323, 155, 'winGameShare'), 'winGameShare', share, ROUND));
      friends.forEach((friend, i) => {
        jumpUp(panel, friend, JUMPS.first + JUMPS.each * i);
      });
      land(panel, trophy, () => {
        scraps.explode();
        pulse(on, BECKONS);
      });
    },
  });
}

/** A friend rises from behind the panel's edge, and cheers until the panel closes. */
function jumpUp(panel: Panel, friend: Image, delay: number): void {
  friend.setScale(0.8, 0);
  panel.state.tweens.add({
    targets: friend,
    scaleX: 1,
    scaleY: 1,
    delay,
    duration: JUMPS.duration,
    ease: 'Back.easeOut',
    onComplete: () => panel.isOpen && pulse(friend, CHEERS),
  });
}

function land(panel: Panel, trophy: Image, onLanding: () => void): void {
  const { tweens, time } = panel.state;
  const { from, delay, duration } = LANDS;
  const { y } = trophy;
  trophy.setY(y - from).setAlpha(0);
  tweens.add({ targets: trophy, alpha: 1, delay, duration: 80 });
  tweens.add({ targets: trophy, y, delay, duration, ease: 'Bounce.easeOut' });
  // At this moment of the bounce, the trophy touches the ground for the first time.
  time.delayedCall(delay + duration / 2.75, () => panel.isOpen && onLanding());
}
