// Leads a newcomer: a plate names the step, a light shows what to tap, and a hand shows how. None of the
// three takes a tap.
import type Phaser from 'phaser';
import { pop } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { tutorialStep } from '../../texts/sentences.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { Group } from '../pieces/Group.ts';
import { type PlaceName, spotOf } from '../places.ts';
import type { Screen } from '../screen.ts';

type Spot = readonly [group: PlaceName, x: number, y: number];

/** Where the player has to tap, by step. */
const TAPS: Readonly<Record<number, Spot>> = {
  1: ['farm', 213, 370],
  3: ['uiUpgrades', 53, 53],
  4: ['farm', 149, 274],
  6: ['uiShops', 45, 45],
  7: ['uiClouds', 76, 56],
  8: ['farm', 328, 305],
  9: ['farm', 264, 209],
  10: ['farm', 200, 113],
};

/** Where the hand strokes over the crops (step 2), and where it presses a board (step 3). */
const HANDS: Readonly<Record<number, Spot>> = { 2: ['farm', 200, 490], 3: ['farm', 300, 390] };

const STROKE = { x: '+=100', y: '-=100' };
const PRESS = { angle: -25 };

export const tutorial = (screen: Screen): Stage['tutorial'] => ({
  tutorialSteps: tutorialSteps(screen),
  tutorialTaps: tutorialTaps(screen),
  tutorialUps: tutorialUps(screen),
});

function tutorialSteps(screen: Screen): Stage['tutorial']['tutorialSteps'] {
  const group = new Group(screen, 'tutorialSteps');
  const { text } = build(group, {
    border: picture(-145, -53, 'tutorialAtlas', 'tutorialStepBorder'),
    text: words(1, 7, 24, { edge: ['#6B0000', 3], room: [240, 60] }),
  });
  return {
    ...group.seen,
    showTutorialStep(step, kind) {
      say(text, tutorialStep(screen.language, step, kind));
      group.show();
      pop(group, { from: 0.5, peak: 1.1 });
    },
    hideTutorialStep: () => group.hide(),
  };
}

function tutorialTaps(screen: Screen): Stage['tutorial']['tutorialTaps'] {
  const group = new Group(screen, 'tutorialTaps');
  const { ball } = build(group, {
    ball: picture(0, 0, 'tutorialAtlas', 'tutorialTapBall', { by: 'middle' }),
  });
  const swells = { targets: ball, repeat: -1 };
  group.lives(
    screen.tweens.add({ ...swells, scale: 2, duration: 500 }),
    screen.tweens.add({ ...swells, alpha: 0, duration: 400, repeatDelay: 100 }),
  );
  const point = pointer(group, ball, TAPS);
  return {
    ...group.seen,
    showTutorialTap: (step) => point(step),
    hideTutorialTap: () => group.hide(),
  };
}

function tutorialUps(screen: Screen): Stage['tutorial']['tutorialUps'] {
  const group = new Group(screen, 'tutorialUps');
  const { finger } = build(group, { finger: picture(0, 0, 'tutorialAtlas', 'tutorialUpHand') });
  finger.setOrigin(1);
  const point = pointer(group, finger, HANDS);
  return {
    ...group.seen,
    /** The hand shows the movement three times and leaves. */
    showTutorialUp(step) {
      screen.tweens.killTweensOf(finger);
      point(step);
      finger.setAngle(0).setVisible(true);
      screen.tweens.add({
        targets: finger,
        ...(step === 2 ? STROKE : PRESS),
        duration: 500,
        yoyo: true,
        repeat: 2,
        onComplete: () => void finger.setVisible(false),
      });
    },
    hideTutorialUp: () => group.hide(),
  };
}

/** Returns a function that shows `thing` on a step's spot, and keeps it there when the window changes. */
function pointer(
  group: Group,
  thing: Phaser.GameObjects.Image,
  spots: Readonly<Record<number, Spot>>,
): (step: number) => void {
  const { screen } = group;
  let spot: Spot = ['farm', 0, 0];
  const put = () => {
    const [place, x, y] = spot;
    const corner = spotOf(place, screen.page.scale);
    thing.setPosition(corner.x + x, corner.y + y);
  };
  screen.place(thing, put);
  return (step) => {
    spot = spots[step] ?? spot;
    put();
    group.show();
  };
}
