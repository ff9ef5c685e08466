// Three candles, and one match for the middle one. Its flame lights the others when the phone is tipped.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import { pop } from '../../kit/screen/motions.ts';
import { FOR_THUMBS } from './level.ts';
import { tiltedLeft, tiltedRight } from './pieces/tilt-watch.ts';
import type { Puzzle } from './puzzle.ts';

const WICKS = { middle: [250, 288], left: [190, 279], right: [311, 279] } as const;
type Candle = keyof typeof WICKS;
/** How far a flame leans: degrees for each m/s² that pulls the phone to a side. */
const LEANS = 7;
const ENJOYED_FOR = 2000;

export const cake: Puzzle = (level) => {
  const { host } = level;
  const { motion } = host;
  const flames = new Map<Candle, Phaser.GameObjects.Sprite>();
  const cake = level.tap(level.put('lvl32Cake', 147, 270), () => level.wrongAnswer());
  const match = level.film('lvl32Match', 340, 180, { name: 'match', to: 7 });
  level.drag(match, { drops: () => level.meets(match, cake) && begin() }, FOR_THUMBS);
  const lean = level.every(50, () => turnFlames(LEANS * (motion.acceleration?.x ?? 0)));
  const glance = level.every(500, look);
  lean.paused = true;
  glance.paused = true;
  return {
    completeLevel() {
      glance.remove();
      putOut();
      for (const flame of flames.values()) flame.destroy();
      for (const candle of ['middle', 'left', 'right'] as const) light(candle);
      level.later(ENJOYED_FOR, finish);
    },
  };

  function begin(): void {
    putOut();
    light('middle');
    motion.startWatchMotion();
    glance.paused = false;
  }

  function putOut(): void {
    if (!match.input?.enabled) return;
    match.disableInteractive();
    play(match, { name: 'match', from: 8, to: 15, once: true });
  }

  function light(candle: Candle): void {
    const [x, y] = WICKS[candle];
    const flame = level.film('lvl32Fire', x, y, { name: 'fire', to: 7 }).setOrigin(0.5, 1);
    flames.set(candle, flame);
    pop(flame, { peak: 1.1, up: 500, back: 200 });
  }

  function look(): void {
    const pull = motion.acceleration;
    lean.paused = false;
    if (!pull || !host.isWatching) return;
    if (tiltedRight(pull) && !flames.has('left')) light('left');
    if (tiltedLeft(pull) && !flames.has('right')) light('right');
    if (flames.size < 3) return;
    glance.remove();
    level.later(ENJOYED_FOR, finish);
  }

  function finish(): void {
    lean.remove();
    motion.stopWatchMotion();
    turnFlames(0);
    level.rightAnswer();
  }

  function turnFlames(angle: number): void {
    for (const flame of flames.values()) flame.setAngle(angle);
  }
};
