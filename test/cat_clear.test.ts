import { expect, test } from 'vitest';
import type { Round } from '../app/cat_clear/rules/round.ts';
import { friendsBonus, textsOf } from '../app/cat_clear/texts.ts';
import { player, visit } from './play.ts';
import type { Phone } from './player.ts';

const [ru, en] = [textsOf('ru'), textsOf('en')];

const open = (phone: Phone = {}, firstScreen?: string) =>
  visit('cat_clear', { width: 844, height: 390, ads: true, ...phone }, firstScreen);

/** Runs in the page: before each frame, presses the key that brings the cat under whatever lands next. */
function runAfterKittens(): void {
  const { game } = window as unknown as { game: { events: { on(event: string, look: () => void): void } } };
  const keys = { left: 65, right: 39 };
  const press = (type: string, keyCode: number) => dispatchEvent(new KeyboardEvent(type, { keyCode }));
  let held: keyof typeof keys | null = null;
  game.events.on('prestep', () => {
    const { round } = (window as unknown as { gc: { round?: Round } }).gc;
    if (!round) return;
    const { cat, flyers, statue } = round;
    const next = flyers
      .filter(({ kind, state, y }) => kind !== 'bomb' && state === 'flies' && y < 380)
      .map((flyer) => flyer.landing(cat.cloth.y))
      .sort((a, b) => a.after - b.after)[0];
    const coin = [...statue.coins].sort((a, b) => b.y - a.y)[0];
    const middle = cat.x - 40;
    const goal = next ? next.x : coin ? coin.x + 18 : middle;
    const side = Math.abs(goal - middle) < 25 ? null : goal < middle ? 'left' : 'right';
    if (side === held) return;
    if (held) press('keyup', keys[held]);
    if (side) press('keydown', keys[side]);
    held = side;
  });
}

const rescued = (): Promise<number> => player.page.evaluate('gc.round.scoreKittens');

/** Lets the round go on until the thing can be tapped. Nothing is drawn meanwhile, and only game time passes. */
async function playUntil(name: string): Promise<void> {
  await player.page.evaluate('game.loop.sleep()');
  await player.ready(name);
  await player.page.evaluate('game.loop.wake()');
}

/** Waits for these words of the guide, and taps the button below them. */
async function hear(words: string, button = 'traningBtn'): Promise<void> {
  await playUntil(button);
  await player.reads(words);
  await player.tap(button);
}

/** Time limit in milliseconds: each of these tests plays several rounds. */
const ROAD_TAKES = 240_000;

test(
  'a newcomer learns to play, rescues kittens, opens the chest and finds it all again',
  async () => {
    await open();
    await player.page.evaluate(runAfterKittens);
    await hear(ru.TRANING_1_1);
    await hear(ru.TRANING_1_2, 'traningBtn2');
    await player.later(3000);
    await hear(ru.TRANING_1_3_MOBILE);
    await hear(ru.TRANING_BONUS);
    const kittens = await rescued();
    expect(kittens).toBeGreaterThan(0);
    // They are safe before the statue brings its coins.
    expect(await player.store()).toMatchObject({ round: '1', kitty: String(kittens) });
    await player.ads({ next: 'pays' });
    // The statue offers its video for five seconds.
    await player.later(1500);
    await player.tap('statueBtn');
    await hear(ru.doubled(kittens, 2 * kittens));
    await hear(ru.TRANING_1_4);
    await player.later(1000);
    await hear(ru.TRANING_1_5);
    await playUntil('openChest');
    await player.tap('openChest');
    await player.reads(ru.TRAMP_SSP_LABEL);
    await player.tap('chestOpen');
    const saved = await player.store();
    expect(saved).toMatchObject({ round: '1', kitty: String(kittens), bonus_gold: '1', sunduk_count: '1' });
    expect(Number(saved.gold)).toBeGreaterThan(500);
    await player.ads({ next: 'closes' });
    await player.tap('btnFinalPlayAgain');
    await hear(ru.TRANING_2);

    await player.page.reload();
    await player.sees('MainMenu');
    expect(await player.store()).toMatchObject(saved);
  },
  ROAD_TAKES,
);

test(
  'a rich player buys a level, sneakers and a trampoline, is paid for missions, and owns it all tomorrow',
  async () => {
    const store = { soc_id: '0', gold: '3000', kitty: '230', round: '9', score: '0', mission: '0' };
    await open({ language: 'en-US', store });
    await player.tap('GUIstart');
    await player.tap('statueBtn');
    await hear(en.TRANING_LEVELUP_1);
    await player.later(1000);
    await hear(en.TRANING_LEVELUP_2.replace(/^ +/gm, ''));
    await player.later(1500);

    await player.tap('btnShop');
    await player.tap('btnShopShoes');
    await player.tap('tSpeed');
    for (const part of ['BuyEx', 'EquipEx', 'UpgrBtn', 'UpgrBtn']) await player.tap(`tSpeed${part}`);
    await player.tap('btnSneakShopBack');
    await player.tap('btnShopTramp');
    for (const part of ['Buy', 'Equip']) await player.tap(`tSSpeed${part}`);
    await player.tap('btnTrampShopBack');
    await player.tap('btnShopBack');
    const bought = { gold: '1030', kitty: '250', item1: '2', item6: '0', obuv: '1', batut: '3' };
    expect(await player.store()).toMatchObject(bought);

    await player.tap('btnMissions');
    await player.reads(en.missions[1]!);
    await player.later(10_000);
    await player.reads(en.missions[2]!);
    const paid = { ...bought, gold: '1130', mission: '0.1' };
    expect(await player.store()).toMatchObject(paid);

    await player.page.reload();
    await player.sees('MainMenu');
    await player.reads(`3 ${en.GUI_START_LABEL}`);
    expect(await player.store()).toMatchObject(paid);
    await player.tap('tapToStart');
    await player.page.waitForFunction('gc.round.gameStart');
    await player.later(3000);
    await player.tap('GUIpause');
    await player.tap('btnMenu');
    await player.misses('btnMenu');
    await player.tap('GUIpause');
    await player.tap('btnOptions');
    await player.find('cat');
  },
  ROAD_TAKES,
);

test(
  'a player signed in to VK gets coins for friends; the console starts the booster and asks for a rating',
  async () => {
    const kept = { round: '9', gold: '500', score: '0', item: 'false' };
    const settings = {
      platforms: { catRescue: 'VK' },
      scores: { catRescue: { server: 'https://scores.example', signingKey: '123' } },
      links: { store: 'https://store.example' },
    };
    const servers = { getDataFromDB: [kept], getHighScores: [{ user_id: 9, score: 8421 }], putScore: 'ok' };
    await open({ settings, networks: { servers }, query: '?viewer_id=7' });
    await player.tap('btnLeaderboards');
    await player.tap('globalRatingBtn');
    await player.reads('8421');
    await player.tap('inviteFriends');
    await player.tap('btnRatingBack');
    await player.misses('btnRatingBack');
    await player.page.evaluate('gc.rateApp()');
    await player.tap('rateClose');
    await player.misses('rateClose');
    await player.later(1500);
    expect(await player.store()).not.toHaveProperty('rateStatus');

    await player.page.evaluate('gc.btnStatueStart()');
    await player.tap('tapToStart');
    await hear(ru.longerRound('02:30'));
    await player.page.waitForFunction('gc.round.gameStart');
    await player.page.evaluate('game.loop.sleep()');
    while (!(await player.page.evaluate('gc.hasThankedFriends'))) await player.later(1000);
    await player.later(800);
    await player.page.evaluate('game.loop.wake()');
    await player.reads(friendsBonus(ru, 2));
    await player.tap('statueBtn');
    await hear(ru.TRANING_STATUEFRIENDSBONUS);
    await playUntil('btnFinalPlayAgain');
    const asked = await player.asked();
    expect(asked.filter((line) => line.startsWith('showRequestBox'))).toHaveLength(2);
    expect(asked).toContainEqual(
      expect.stringMatching(/method=putScore&viewer_id=7&.*&bonus_time=1&.*&round=9&/),
    );
  },
  ROAD_TAKES,
);

/** Runs in the page: adds stand-ins for VK's phone kit and for the ads that show while a level loads. */
function bringOutside(): void {
  const user = [{ id: 7, first_name: 'Аня', last_name: 'Лис', photo: '' }];
  const calls: string[] = [];
  Object.assign(globalThis, {
    calls,
    SocialVk: {
      init: (_app: string, success: () => void) => success(),
      login: (_scopes: string[], success: (reply: string) => void) => success(JSON.stringify({ user })),
      callApiMethod: (_method: string, _query: object, _success: () => void, failure: () => void) =>
        failure(),
    },
    show_level_ads: () => calls.push('show'),
    hide_level_ads: () => calls.push('hide'),
  });
}

test(
  'where the settings ask for it, players sign in to VK first, find their old save, and wait for ads before they play',
  async () => {
    const store = { soc_id: '0', round: '9' };
    const settings = {
      catRescue: { signsIn: true, showsAdsBeforePlay: true },
      scores: { catRescue: { server: 'https://scores.example', signingKey: '123' } },
    };
    const kept = { round: '50', gold: '900', score: '0', kitty: '300', item: '1-2.' };
    await open({ store, settings, networks: { servers: { getDataFromDB: [kept] } } }, 'Preloader');
    await player.tap('vkAuth');
    await player.page.evaluate(bringOutside);
    await player.tap('vkAuth');
    await player.sees('MainMenu');
    const signedIn = { vkSignIn: 'true', vkId: '7', vkFirst_name: 'Аня' };
    expect(await player.store()).toMatchObject({ ...signedIn, round: '50', gold: '900', item1: '2' });

    await player.tap('tapToStart');
    await player.page.waitForFunction('gc.round.gameStart');
    await player.page.evaluate("gc.page.go('MainMenu')");
    await player.page.waitForFunction('!gc.round.gameStart');
    await player.tap('tapToStart');
    await player.reads(ru.TRANING_ADS_TITLE);
    expect(await player.page.evaluate('gc.round.gameStart')).toBe(false);
    await player.later(15_000);
    await player.page.waitForFunction('gc.round.gameStart');
    expect(await player.page.evaluate('calls')).toEqual(['show', 'hide']);
  },
  ROAD_TAKES,
);
