// A stolen tractor drives off. The player stops it by dragging the farmer's pitchfork into both tyres.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import { letGo } from '../../kit/screen/touch.ts';
import type { Puzzle } from './puzzle.ts';

const TRACTOR = { x: 250, y: 276 };
const WHEELS = { left: [264, 368], right: [368, 378] } as const;
const FORK = { x: 40, y: 380 };
const RUNS = { name: 'farmer', to: 15 };
const DRIVES = { name: 'track', to: 5 };
/** The tractor with a flat tyre on this side. */
const LIMPS = { left: 'lvl39TrackLeft', right: 'lvl39TrackRight' };
const STARTS_AFTER = 3000;
const DRIVES_FOR = 20_000;
const DISTANCE = 300;

export const chase: Puzzle = (level) => {
  const { host } = level;
  const grass = level.film('lvl39Grass', 42, 350, { name: 'grass', to: 13 });
  const tractor = level.film('lvl39Track', TRACTOR.x, TRACTOR.y, DRIVES);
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
      play(tractor.setTexture(LIMPS[side]), DRIVES);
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
    tractor.stop().setTexture('lvl39TrackStand').setY(286);
    grass.stop();
    level.later(1000, () => level.rightAnswer());
  }

  function getAway(): void {
    if (isStopped) return;
    level.wrongAnswer();
    level.later(1500, () => !isStopped && startAgain());
  }

  function startAgain(): void {
    play(tractor.setTexture('lvl39Track').setPosition(TRACTOR.x, TRACTOR.y), DRIVES);
    leftWheel.setX(WHEELS.left[0]);
    rightWheel.setX(WHEELS.right[0]);
    letGo(fork);
    fork.setTexture('lvl39ForkMask').setPosition(FORK.x, FORK.y);
    play(farmer.setTexture('lvl39Farmer').setX(20), RUNS);
    Object.assign(flat, { left: false, right: false });
    driveOff();
  }
};
