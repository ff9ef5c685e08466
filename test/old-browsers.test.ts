// Browsers of 2020 play, though they lack functions of today's; older ones say that they are too old.
import { expect, test } from 'vitest';
import { player, visit } from './play.ts';

/** Takes functions from the browser that Chrome had not yet in version 80. */
const OF_2020 = `for (const [owner, ...names] of [
  [window, 'reportError', 'structuredClone'],
  [Array.prototype, 'at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with'],
  [String.prototype, 'at', 'replaceAll'],
  [Object, 'groupBy', 'hasOwn'],
  [Promise, 'any', 'try', 'withResolvers'],
  [Intl, 'Segmenter'],
  [Element.prototype, 'replaceChildren'],
]) for (const name of names) delete owner[name];`;

test.each([
  ['', 'MainMenu'],
  ['vantry', 'MainMenu'],
  ['vonkel', 'LevelSelect'],
  ['fbi', 'Menu'],
  ['farm', 'Game'],
  ['puzzle', 'Preloader'],
  ['cat_clear', 'MainMenu'],
  ['zolvo', 'MainMenu'],
])('a browser of 2020 opens the page “%s”', async (folder, firstScreen) => {
  await visit(folder, { before: OF_2020, language: 'th-TH', width: 640, height: 360 }, firstScreen);
});

test.each(['index.html', 'farm/index.html'])('an older browser says so in place of %s', async (address) => {
  await visit('', { language: 'en-US' });
  const { page } = player;
  // As if the browser couldn't read the words that each page asks it for.
  await page.addInitScript('window.Function = () => { throw new SyntaxError(); }');
  await page.evaluate((next) => location.replace(next), address);
  await page.getByText('Time for an update').waitFor();
  expect(await page.getByText('Пора обновиться').isVisible()).toBe(false);
  await page.getByText('Try again').click();
  await page.getByText('Time for an update').waitFor();
});
