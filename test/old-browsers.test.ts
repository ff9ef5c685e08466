// Browsers that are too old for the games say so, and lead back once they are newer.
import { expect, test } from 'vitest';
import { player, visit } from './play.ts';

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
