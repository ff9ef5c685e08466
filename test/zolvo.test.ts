/*
 * Flies the space shooter by touch and checks the ship, the pay, the upgrades and the fingers.
 * `look` reads the running flight inside the page, and `fly` turns each look into a move of the
 * finger until a condition holds. `takeOff` leaves a finger on the screen, which `fly` needs and
 * which has to be lifted before buttons are tapped; `crash` does so at its end. Results are read
 * from the store and the screen.
 */
import { expect, test } from 'vitest';
import type { Flight } from '../app/zolvo/rules/flight.ts';
import { player, visit } from './play.ts';
import type { Phone } from './player.ts';

const open = async (phone: Phone = {}) => {
  await visit('zolvo', phone);
};

/** Reads what is on the screen, and where a player would steer. */
const look = () =>
  player.page.evaluate(() => {
    // The function is sent to the page as text, so it can't use anything declared outside it; only
    // types may come from there.
    const { flight } = (window as unknown as { gc: { flight: Flight } }).gc;
    const { boss, gun, wave, isDead, ship } = flight;
    const lowest = (pool: Flight['boosters'] | Flight['asteroids']) =>
      [...pool.all].filter(({ alive, y }) => alive && y > 0 && y < ship.y).sort((a, b) => b.y - a.y)[0];
    // `lowest` takes the target nearest above the ship and ignores those not yet on the screen or
    // already past. Boosters go first, then a living boss, then asteroids: with a booster at y 100
    // and an asteroid at y 500, the finger goes to the booster.
    const goal = lowest(flight.boosters) ?? (boss.alive ? boss : lowest(flight.asteroids));
    // With nothing to aim at, the finger returns to x 180, where `takeOff` put it down.
    return { x: goal?.x ?? 180, gun, wave, isDead, boss: boss.alive ? boss.type : null };
  });

/** Steers the ship with a finger at height `y` towards boosters, the boss or asteroids, until `isEnough`. */
async function fly(y: number, isEnough: (seen: Awaited<ReturnType<typeof look>>) => boolean) {
  // Nothing is drawn from here on, and only game time passes.
  await player.page.evaluate('game.loop.sleep()');
  for (let glances = 0; ; glances++) {
    const seen = await look();
    if (isEnough(seen)) break;
    // A flight that never meets its condition fails here after 1000 moves of 300 ms, five minutes
    // of game time, rather than running into the test's time limit without a reason given.
    expect(glances).toBeLessThan(1000);
    await player.touch('touchMove', { x: seen.x, y });
    await player.later(300);
  }
  // Drawing has to resume, or the steps that follow would find a frozen game.
  await player.page.evaluate('game.loop.wake()');
}

async function takeOff() {
  await player.tap('menuBtnPlay');
  await player.sees('Game');
  await player.touch('touchStart', { x: 180, y: 600 });
}

/** Turns the guns off, without which the asteroids soon destroy the ship. */
async function crash() {
  await player.page.keyboard.press('Shift');
  // The finger steers higher than in the long flight, still towards the targets, so the unarmed
  // ship runs into them.
  await fly(330, ({ isDead }) => isDead);
  await player.touch('touchEnd');
}

/** Time limit in milliseconds: these flights are long, and each look at the screen takes time. */
const ROAD_TAKES = 180_000;

/** The stored ships: the first has all upgrades of attack and armour. */
const READY = '[{},{"grade1":"5","grade2":"5","grade3":"0"},{"grade1":"0","grade2":"0","grade3":"0"},{}]';

test(
  'a player meets guns and a boss, loses the ship, is paid, buys an upgrade, and finds it all again',
  async () => {
    await open({ ads: true, store: { money: '100', ships: READY, best_score: '999999' } });
    await takeOff();
    const [guns, bosses] = [new Set(), new Set()];
    // The condition also collects: each look adds the gun and the boss seen, so a boss that comes
    // and goes is still known afterwards. `null` enters the set as well, for looks without a boss.
    await fly(600, ({ gun, boss, wave }) => {
      guns.add(gun);
      bosses.add(boss);
      return wave > 1 && guns.size > 1;
    });
    expect(bosses).toContain(1);
    await crash();
    // The coins are safe before the results show.
    const { money, asteroids, best_score, tutorialComplete } = await player.store();
    expect(tutorialComplete).toBe('1');
    await player.later(20_000);
    const figures = await player.texts();
    const coins = Number(figures.at(-1));
    expect(coins).toBeGreaterThan(Number(asteroids));
    // If the flight brings 250 coins, the store must hold 350. The upgrade bought later costs 100,
    // so exactly the 250 remain, which is why `saved` expects `String(coins)`.
    expect(money).toBe(String(100 + coins));
    expect(figures).toContain(best_score);

    await player.page.evaluate('adStandIn.next = "closes"');
    await player.tap('resultMenu');
    await player.sees('MainMenu');
    await player.page.waitForFunction('adStandIn.next === null');
    await player.tap('menuBtnArmory');
    await player.tap('buyRight');
    await player.tap('buyUpgrade');
    await player.tap('upBtnGrade2');
    const saved = {
      money: String(coins),
      ships: READY.replace('"grade2":"0"', '"grade2":"1"').replace(
        '{}]',
        '{"grade1":"0","grade2":"0","grade3":"0"}]',
      ),
    };
    expect(await player.store()).toMatchObject(saved);

    await player.page.reload();
    await player.sees('MainMenu');
    expect(await player.store()).toMatchObject(saved);
    await player.tap('menuBtnArmory');
    await player.reads(String(coins));
    await player.tap('buyRight');
    await player.tap('buyBack');
    await takeOff();
    // The second ship's upgrade shows.
    expect(await player.texts()).toContain('160%');
    await player.touch('touchEnd');
    await player.tap('gameGuiPause');
    await player.tap('pauseMenu');
    await player.sees('MainMenu');
    // Leaving through the pause menu must neither pay nor cost anything.
    expect(await player.store()).toMatchObject(saved);
  },
  ROAD_TAKES,
);

test(
  "the hub leads to the shooter, and the menu and the phone's back key lead home",
  async () => {
    await visit('');
    // The ways back are functions, so that each runs only once the shooter's menu is there. The
    // second pass also shows that the hub still works after the first return.
    for (const back of [() => player.tap('shopBack'), () => player.page.keyboard.press('Escape')]) {
      await player.tap('kordusk');
      await player.find('menuBtnPlay');
      await back();
      await player.find('kordusk');
    }
  },
  ROAD_TAKES,
);

test('with a damaged store the player starts anew, and a lost ship still pays', async () => {
  const damaged = { money: 'много', asteroids: '{"?', best_score: '', ships: '[{},{"grade1":' };
  await open({ language: 'en-US', store: damaged });
  // Opening the page must not overwrite damaged entries. The unreadable ships are also copied to a
  // key of their own, and `toEqual` allows no other key.
  expect(await player.store()).toEqual({ ...damaged, ships_unreadable: damaged.ships });
  await takeOff();
  expect(await player.texts()).toContain('100%');
  await player.later(10_000);
  await crash();
  const { money, asteroids } = await player.store();
  // The stored money isn't a number, so the count starts at nothing and the pay alone must reach
  // at least the asteroids' count.
  expect(Number(money)).toBeGreaterThanOrEqual(Number(asteroids));
  await player.later(2500);
  expect(await player.texts()).toContain('COINS GAINED:');
});

test('the finger that came down last leads the ship, however the others tremble', async () => {
  await open();
  await player.tap('menuBtnPlay');
  await player.sees('Game');
  const [thumb, finger] = [
    { x: 80, y: 500, id: 1 },
    { x: 280, y: 500, id: 2 },
  ];
  const shipAt = async () => {
    // The ship needs time to reach the finger, so its place is read a second later.
    await player.later(1000);
    return player.page.evaluate('Math.round(gc.flight.ship.x)');
  };
  await player.touch('touchStart', thumb);
  await player.touch('touchStart', finger);
  // Both fingers are reported, but only the thumb has moved, from 80 to 90. The ship must stay
  // with the later finger at 280, and go to the thumb's newest place, 90, once that finger is
  // lifted.
  await player.touch('touchMove', { ...thumb, x: 90 }, finger);
  expect(await shipAt()).toBe(280);
  await player.touch('touchEnd', finger);
  expect(await shipAt()).toBe(90);
});

test('an ad that reports late neither takes the finger from the ship nor sends it into the corner', async () => {
  await open({ ads: true });
  await takeOff();
  const hear = (name: string) => player.page.evaluate(`void dispatchEvent(new Event('${name}'))`);
  const finger = () =>
    player.page.evaluate('{ const { x, y, isDown } = gc.input.activePointer; ({ x, y, isDown }) }');
  // Both events report the end of an ad while the player is already flying, so the finger must
  // still count as down.
  for (const late of ['OnRewardedAdFailedToDisplayEvent', 'OnRewardedAdHiddenEvent']) await hear(late);
  await player.touch('touchMove', { x: 250, y: 500 });
  expect(await finger()).toEqual({ x: 250, y: 500, isDown: true });
  await hear('OnRewardedAdDisplayedEvent');
  // An ad that does appear takes the finger off, but its last place must stay; a reset to 0, 0
  // would pull the ship into the corner.
  expect(await finger()).toEqual({ x: 250, y: 500, isDown: false });
});
