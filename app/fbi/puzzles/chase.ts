// A stolen tractor drives off. The player stops it by dragging the farmer's pitchfork into both tyres.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import { letGo } from '../../kit/screen/touch.ts';
import type { Puzzle } from './puzzle.ts';

const TRACTOR = { x: 250, y: 276 };
const WHEELS = { left: [264, 368], right: [368, 378] } as const;
const FORK = { x: 40, y: 380 };
const RUNS = { name: 'farmer', to: 15 };
const STARTS_AFTER = 3000;
const DRIVES_FOR = 20_000;
const DISTANCE = 300;
/** How the tractor sinks to the side of a flat tyre. It turns about its upper left corner. */
const SINKS = { left: { angle: -3, y: TRACTOR.y + 11 }, right: { angle: 3, y: TRACTOR.y } };

export const chase: Puzzle = (level) => {
  const { host } = level;
  const grass = level.film('lvl39Grass', 42, 350, { name: 'grass', to: 13 });
  const tractor = level.film('lvl39Track', TRACTOR.x, TRACTOR.y, { name: 'track', to: 5 });
  level.tap(tractor, () => level.wrongAnswer());
  const leftWheel = level.put('lvl39WheelMask', ...WHEELS.left);
  const rightWheel = level.put('lvl39WheelMask', ...WHEELS.right);
  const farmer = level.film('lvl39Farmer', 20, 250, RUNS);
  const fork = level.put('lvl39ForkMask', FORK.x, FORK.y);
  const flat = { left: false, right: false };
  let isStopped = false;
  level.drag(fork, { begins: take, moves: pierce });
  let drive: Phaser.Tweens.Tween | null = null;
  const start = level.later(STARTS_AFTER, driveOff);
  // The tractor stops while the farmer talks.
  const glance = level.every(500, () => (host.isWatching ? drive?.resume() : drive?.pause()));
  return {
    completeLevel: stop,
    showSolution() {
      const isThere = () => farmer.stop();
      level.move(farmer, 5000, { x: tractor.x - farmer.width, y: 250, onEnd: isThere });
    },
  };

  function driveOff(): void {
    drive = host.tweens.add({
      targets: [tractor, leftWheel, rightWheel],
      x: `+=${DISTANCE}`,
      duration: DRIVES_FOR,
      onComplete: getAway,
    });
  }

  function take(): void {
    fork.setTexture('lvl39Fork');
    play(farmer.setTexture('lvl39Farmer2').setX(56), RUNS);
  }

  function pierce(): void {
    for (const [side, wheel] of [
      ['left', leftWheel],
      ['right', rightWheel],
    ] as const) {
      if (flat[side] || !level.meets(fork, wheel)) continue;
      flat[side] = true;
      level.play('audioLvl0Pump');
      level.move(tractor, 250, SINKS[side]);
    }
    if (flat.left && flat.right) stop();
  }

  function stop(): void {
    if (isStopped) return;
    isStopped = true;
    start.remove();
    glance.remove();
    drive?.stop();
    fork.disableInteractive();
    host.tweens.killTweensOf(tractor);
    tractor.stop().setTexture('lvl39TrackStand').setAngle(0).setY(286);
    grass.stop();
    level.later(1000, () => level.rightAnswer());
  }

  function getAway(): void {
    if (isStopped) return;
    level.wrongAnswer();
    level.later(1500, () => !isStopped && startAgain());
  }

  function startAgain(): void {
    tractor.setPosition(TRACTOR.x, TRACTOR.y).setAngle(0);
    leftWheel.setX(WHEELS.left[0]);
    rightWheel.setX(WHEELS.right[0]);
    letGo(fork);
    fork.setTexture('lvl39ForkMask').setPosition(FORK.x, FORK.y);
    play(farmer.setTexture('lvl39Farmer').setX(20), RUNS);
    Object.assign(flat, { left: false, right: false });
    driveOff();
  }
};
