import { expect, test } from 'vitest';
import { player, visit } from './play.ts';
import { drawOverWords, openFirstLevel, playOn, record } from './puzzle-strokes.ts';

test('a newcomer wins the first level by strokes, and comes home to the notebook with a star and coins', {
  timeout: 150_000,
}, async () => {
  await visit('puzzle', { width: 640, height: 360, ads: true }, 'Preloader');
  await openFirstLevel();
  const movesLeft = () => player.page.evaluate('gc.session.gameState.getLeftMoves()') as Promise<number>;
  const moves = await movesLeft();
  await drawOverWords();
  expect(await movesLeft()).toBe(moves - 1);
  // The strokes take the longest chain, whatever the level wants: its own moves are too few once in thirty games.
  await player.page.evaluate('gc.session.addMoves(30)');
  while ((await record()).level === 1) await playOn();
  await player.ready('levelWonBeside');
  expect((await record()).resources).toMatchObject({ stars: 1, money: 100_050 });
  // No ad comes between the first win and the notebook.
  await player.tap('levelWonBeside');
  await player.tap('notebook');
  await player.find('task1');
});
