import { expect, test } from 'vitest';
import { TestFarm } from '../test-farm.ts';

test('themes and animals take turns, also while sound is off; the music begins again with the screen', () => {
  const farm = new TestFarm().start();
  const { audio } = farm.game;
  farm.tick(9);
  audio.toggleSound();
  farm.tick(1);
  audio.toggleSound();
  farm.start().tick(6);
  expect(farm.callsTo('sound.playSound').map((line) => line.slice(17, -2))).toEqual(
    'gameStart envGametheme1 envGametheme2 envBird envGametheme1 envGametheme2 gameStart envGametheme2 envGametheme1 envCow envGametheme2'.split(
      ' ',
    ),
  );
});
