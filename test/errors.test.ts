import { expect, test } from 'vitest';
import { player, visit } from './play.ts';

test('an error stops only what threw it, and the page plays on', async () => {
  await visit('', { drawn: true });
  await player.find('bonus');
  await player.page.evaluate(`{
    const fail = (what) => () => { throw new Error(what); };
    const thing = { x: 0 };
    gc.tweens.add({ targets: thing, x: 1, duration: 1e6, onUpdate: fail('motion') });
    gc.time.addEvent({ delay: 1, loop: true, callback: fail('timer') });
    gc.events.on('preupdate', fail('listener'));
    gc.input.on('pointerdown', fail('tap'));
    gc.add.image(0, 0, '').setDepth(-1).addRenderStep(fail('picture'), 0);
    gc.sys.sceneUpdate = fail('update');
    const next = () => gc.time.delayedCall(100, () => thing.arrived = true);
    gc.tweens.add({ targets: thing, x: 1, duration: 100, onComplete: next });
    window.thing = thing;
  }`);
  await player.page.waitForFunction('thing.arrived');
  await player.tap('bonus');
  await player.sees('Trivia');
  const reported = new Set(player.complaints.splice(0));
  const told = ['motion', 'timer', 'listener', 'tap', 'picture', 'update'];
  expect([...reported].sort()).toEqual(told.map((what) => `Error: ${what}`).sort());
});

test('a screen that the page lacks is refused by its name, and the page plays on', async () => {
  await visit('');
  for (const call of ['go', 'prepare']) {
    const asked = player.page.evaluate(`gc.page.${call}('Preloder')`);
    await expect(asked).rejects.toThrow('Unknown state "Preloder": main.ts has Boot, Preloader, ');
  }
  await player.tap('bonus');
  await player.sees('Trivia');
});

test('a slip in a question file is named in the console, and holds the player only until it is mended', async () => {
  await visit('');
  const { page } = player;
  const slip = page.waitForEvent('console', (line) => /^Trivia has to wait: .*ru1.*JSON/.test(line.text()));
  await page.route('**/ru1*.json', (file) => file.fulfill({ body: '[{"id":1 "vo":""}]' }));
  await player.tap('bonus');
  await slip;
  await page.unroute('**/ru1*.json');
  await player.tap('bonus');
  await player.sees('Trivia');
});
