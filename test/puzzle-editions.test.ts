// The match-3's other editions: for testers, as a phone app of its own, and on social networks.
import { expect, test } from 'vitest';
import { player } from './play.ts';
import { comeBack, playOn, record, runOutOfMoves } from './puzzle-strokes.ts';

/** The address of our game server. */
const server = 'https://scores.example';
const ROAD_TAKES = 240_000;

test(
  'in the phone edition any level can be tested, heroes change places, and videos pay for moves and coins',
  async () => {
    const settings = { platforms: { matchThree: 'MOB' } };
    const kept = { level: 35, resources: { money: 100 }, tasksData: { day: 2 } };
    await comeBack(kept, { settings, query: '?runTestMenu=1', ads: true, notebook: true });
    await player.tap('level20');
    await player.reads('Уровень 20');
    await player.tap('levelPlay');
    await player.sees('Level');
    while (!(await player.page.evaluate('gc.isMatchingPossible'))) await playOn();

    await player.page.evaluate('gc.selectSpec()');
    await player.tap('selectSpec');
    const heroes = () => player.page.evaluate<number[]>('[...gc.session.curChars.values()]');
    const other = (await heroes())[0] === 10 ? 40 : 10;
    await player.tap(`hero${other}`);
    await player.misses(`hero${other}`);
    await player.tap('heroesReady');
    expect((await heroes())[0]).toBe(other);

    await player.ads({ next: 'pays' });
    await runOutOfMoves();
    await player.tap('steps3');
    await player.page.waitForFunction('gc.session.gameState.getLeftMoves() === 3');
    await player.page.waitForFunction("gc.page.ads.isReady('rewarded')");
    await player.page.evaluate("gc.page.go('Island', { result: 'won', level: 34, money: 63 })");
    await player.ads({ next: 'pays' });
    await player.tap('double');
    await player.reads('126');
    await player.tap('levelWonBeside');
    expect((await record()).resources.money).toBe(163);
    const reports = await player.reports();
    expect(reports).toContainEqual(['Applovin', { rewardvideo: { Closed: 'reward' } }]);
    await expect.poll(() => player.reports()).toContainEqual(['Level', { Level: 35 }]);
  },
  ROAD_TAKES,
);

test(
  'volunteers test the levels that the server names, and it hears how they went',
  async () => {
    const standing = { run: 1, training: 1, levels_testing: '40', stars: 3, total_attempts: 9, version: '7' };
    const settings = { scores: { matchThree: { server } } };
    const networks = { servers: { getInfoSystemTesting: standing, completeLevel: {} } };
    await comeBack({ level: 1 }, { settings, networks, query: '?runTestSystem=1&viewer_id=7' });
    await player.tap('test');
    await player.tap('levelPlay');
    await player.sees('Level');
    await runOutOfMoves();
    await player.tap('outOfMovesClose');
    await player.find('test');
    expect((await record()).level).toBe(1);
    const told = (await player.asked()).map((line) => new URLSearchParams(line.split(' ').at(-1)));
    expect(told.map((form) => form.get('event'))).toEqual([
      ...['getInfoSystemTesting', 'completeLevel', 'getInfoSystemTesting'],
    ]);
    expect(Object.fromEntries(told[1]!)).toMatchObject({
      user_id: '7',
      level: '40',
      status: 'GameOverTesting',
    });
  },
  ROAD_TAKES,
);

test(
  'on VK the player sees how far friends are, and invites others',
  async () => {
    const settings = { platforms: { matchThree: 'VK' }, scores: { matchThree: { server } } };
    const lines = [8, 7, 9].map((user_id, i) => ({ user_id, level: 41 - i }));
    const servers = { getInfo: { level: 35, tasksData: { day: 2 } }, getData: lines };
    await comeBack({}, { settings, networks: { servers }, query: '?platform=web&viewer_id=7' });
    await player.tap('btnFriends');
    await player.reads('Борис Волк');
    await player.reads('41 уровень');
    await player.tap('invite10');
    expect((await player.asked()).at(-1)).toMatch(/^showRequestBox 10 Я на/);
    await player.tap('friendsClose');
    await player.tap('btnTop100');
    await player.reads('2. Аня Лис');
  },
  ROAD_TAKES,
);

test(
  'among Facebook’s instant games an ad opens the island, and friends are asked in the network’s own windows',
  async () => {
    const settings = { platforms: { matchThree: 'FB' } };
    await comeBack({ level: 35, tasksData: { day: 2 } }, { settings, networks: {} });
    await player.tap('btnFriends');
    await player.tap('btnTop100');
    await expect.poll(() => player.asked()).toContain('share Bromwake: a great game for the whole family!');
    expect(await player.asked()).toEqual(expect.arrayContaining(['begins', 'video', 'choose']));
  },
  ROAD_TAKES,
);
