// The word SEEDS has to be dragged into five holes. Birds take all seeds until the player has lost all
// hearts, and taps the scarecrow who sells new ones.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import { FOR_THUMBS } from './level.ts';
import { darkenOffTheBoard, looseWord } from './pieces/question-word.ts';
import type { Puzzle } from './puzzle.ts';

interface Hole {
  picture: Phaser.GameObjects.Sprite;
  isTaken: boolean;
}

const HOLES = [
  [114, 332],
  [284, 332],
  [198, 378],
  [114, 426],
  [284, 426],
] as const;
/** Where a seed lies, seen from the upper left corner of its hole. */
const SEED = { x: 41, y: 18 };

export const field: Puzzle = (level) => {
  const grass = level.tap(level.put('lvl37Grass', 42, 182), () => level.wrongAnswer());
  const holes = HOLES.map(([x, y]): Hole => ({ picture: level.put('lvl37Hole', x, y), isTaken: false }));
  const scarecrow = level.put('lvl37Scare', 188, 172).setAlpha(0);
  const word = looseWord(level);
  const { x, y } = word;
  const acts = {
    moves: () => darkenOffTheBoard(word),
    drops() {
      sow();
      word.setColor('#ffffff').setPosition(x, y);
    },
  };
  level.drag(word, acts, FOR_THUMBS);
  let isGuarded = false;
  let plants = 0;
  return {
    completeLevel() {
      word.disableInteractive();
      if (scarecrow.alpha === 0) level.move(scarecrow, 1000, { alpha: 1 });
      holes.forEach(plant);
      level.later(1500, () => level.rightAnswer());
    },
    showSolution: () => word.destroy(),
    showScare() {
      isGuarded = true;
      level.move(scarecrow, 1000, { alpha: 1 });
    },
  };

  function sow(): void {
    const hole = holes.find(({ picture, isTaken }) => !isTaken && level.meets(word, picture));
    if (!hole) return;
    hole.isTaken = true;
    const seed = level.put('lvl37Seed', hole.picture.x + SEED.x, hole.picture.y + SEED.y);
    if (!isGuarded) {
      sendBird(hole, seed);
      return;
    }
    level.later(1500, () => grow(hole, seed));
    // All seeds are sown, and only have to grow: from now on a tap on the grass costs no heart.
    if (holes.every(({ isTaken }) => isTaken)) grass.disableInteractive();
  }

  function grow(hole: Hole, seed: Phaser.GameObjects.Sprite): void {
    seed.destroy();
    plant(hole);
    plants += 1;
    if (plants === holes.length) level.later(1500, () => level.rightAnswer());
  }

  function plant({ picture }: Hole): void {
    const [x, y] = [picture.x + SEED.x - 6, picture.y + SEED.y - 42];
    level.film('lvl37Plant', x, y, { name: 'plant', to: 3, once: true });
  }

  function sendBird(hole: Hole, seed: Phaser.GameObjects.Sprite): void {
    const bird = level.film('lvl37Bird', 600, 140, { name: 'bird', to: 3 });
    const flyAway = () => {
      seed.destroy();
      play(bird, { name: 'bird', from: 4, to: 7 });
      const isGone = () => {
        bird.destroy();
        hole.isTaken = false;
      };
      level.move(bird, 1000, { x: -200, y: 0, onEnd: isGone });
    };
    level.move(bird, 1000, { x: seed.x, y: seed.y - 46, onEnd: flyAway });
  }
};
