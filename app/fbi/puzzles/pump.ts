// The lesson: a balloon that only its pump can fill, then ketchup that has to be shaken out of its bottle.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import { isSocialDesk } from '../rules/platform.ts';
import { SKIP, SOLUTION } from '../rules/tips.ts';
import { report } from '../services/reports.ts';
import { system } from '../services/system.ts';
import type { Level } from './level.ts';
import { type Watch, watchShakes } from './pieces/shake-watch.ts';
import type { Puzzle } from './puzzle.ts';

const STROKES = 5;
const SHAKES = 3;
/** Distance from the balloon's board to the ketchup's, in design pixels. */
const AWAY = 800;

export const pump: Puzzle = (level) => {
  const kitchen = level.beside(AWAY, 'Q2');
  const piston = level.put('lvl0Piston', 380, 471);
  const pumpBody = level.put('lvl0Pump', 196, 380);
  const balloon = level.put('lvl0Balloon', 205, 380, 'balloon0000').setOrigin(0.5).setScale(0.5);
  let hand: Phaser.GameObjects.Image | null = null;
  const nudge = level.later(4000, () => {
    hand = point(level, [20, 230], [40, 250]).setAngle(-45);
  });
  level.tap(balloon, () => {
    balloon.disableInteractive();
    report('trainingNew', { step: '4' });
    nudge.remove();
    hand?.destroy();
    level.wrongAnswer();
    level.later(1000, () => level.host.tipTutor());
  });

  kitchen.put('lvl0Plate', 120, 400);
  const ketchup = kitchen.put('lvl0Ketchup', 214, 430, 0).setVisible(false);
  const bottle = kitchen.put('lvl0Bottle', 214, 202, 0);
  let watch: Watch | null = null;

  return {
    justPump() {
      let strokes = 0;
      hand = point(level, [290, 300], [290, 320]);
      level.tap(pumpBody, () => {
        level.play('audioLvl0Pump');
        pumpBody.disableInteractive();
        level.move(balloon, 100, { scale: balloon.scale + 0.1, ease: 'Sine.easeOut' });
        const onEnd = () => {
          strokes += 1;
          if (strokes < STROKES) pumpBody.setInteractive();
          else burst();
        };
        level.move(piston, 100, { x: 330, ease: 'Sine.easeOut', yoyo: true, onEnd });
      });
    },

    justKetchup() {
      let shakes = 0;
      watch = watchShakes(level, {
        after: 0,
        goesOn: true,
        onShake() {
          shakes += 1;
          level.play('audioLvl0Ketchup');
          pour(shakes);
          if (shakes < SHAKES) return;
          report('trainingNew', { step: '8' });
          watch?.stop();
          level.later(1000, () => level.rightAnswer());
        },
      });
      level.later(5000, () => shakes === 0 && level.host.tipTutorShow(SKIP));
    },

    completeLevel() {
      watch?.stop();
      level.rightAnswer();
    },

    showSolution() {
      kitchen.solved();
      pour(SHAKES);
    },
  };

  function burst(): void {
    report('trainingNew', { step: '6' });
    hand?.destroy();
    play(balloon, { name: 'balloon', to: 4, rate: 12, once: true });
    level.play('audioLvl0Balloon');
    level.later(500, () => {
      level.host.rightAnswer(true);
      level.later(2000, () => level.solved());
      if (isSocialDesk(system.platform)) level.later(2000, () => level.host.tapToClose());
      else level.later(3000, goToTheKitchen);
    });
  }

  function goToTheKitchen(): void {
    level.move(level, 500, { x: level.x - AWAY, ease: 'Sine.easeIn' });
    level.move(kitchen, 500, { x: kitchen.x - AWAY, ease: 'Sine.easeOut', delay: 700 });
    level.later(1000, () => level.host.tipTutorShow(SOLUTION));
  }

  function pour(shakes: number): void {
    ketchup.setVisible(true).setFrame(String(shakes - 1));
    bottle.setFrame(String(shakes));
  }
};

/** Shows a hand that points at something by moving to and fro. */
function point(level: Level, [x, y]: readonly [number, number], [toX, toY]: readonly [number, number]) {
  const hand = level.put('lvl0Hand', x, y);
  level.move(hand, 1000, { x: toX, y: toY, yoyo: true, repeat: -1 });
  return hand;
}
