import { test } from 'vitest';
import { buySkip, comeToTheMap, isSolved, open, playPuzzles } from './fbi-puzzles.ts';
import { player } from './play.ts';

playPuzzles({ from: 21, to: 40 });

test('the farmer can still solve the puzzle after the dog has been fed', async () => {
  await comeToTheMap();
  await open(29);
  await player.drag('gameUiHeart1Twin', 'lvl29Dog');
  await player.later(1500);
  await buySkip();
  await isSolved(29);
});
