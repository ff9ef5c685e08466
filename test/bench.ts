// npm run bench [-- puzzle …]: measures how fast and how light each built page is, its processor slowed four times.
import { preview } from 'vite';
import { needBrowser } from './browser.ts';
import { launch, Player } from './player.ts';

interface BenchedPage {
  name: string;
  path: string;
  /** The first screen that can be tapped. */
  menu: string;
  /** A button of that screen that comes later than the screen itself: the page counts as open once it is there. */
  door?: string;
  /** The phone is held on its side. */
  landscape?: true;
  /** Goes from the menu to the page's busiest screen. */
  play: (player: Player) => Promise<void>;
}

const PAGES: BenchedPage[] = [
  {
    name: 'hub',
    path: '',
    menu: 'MainMenu',
    async play(player) {
      await player.page.evaluate('gc.page.go("TriviaWin")');
      await player.sees('TriviaWin');
    },
  },
  {
    name: 'zolvo',
    path: 'zolvo/index.html',
    menu: 'MainMenu',
    async play(player) {
      await player.tap('menuBtnPlay');
      await player.sees('Game');
      await player.page.evaluate(crowdTheSky);
    },
  },
  {
    name: 'vantry',
    path: 'vantry/index.html',
    menu: 'MainMenu',
    landscape: true,
    async play(player) {
      await player.tap('questClose');
      await player.tap('menuPlay');
      await player.sees('Game');
    },
  },
  {
    name: 'cat_clear',
    path: 'cat_clear/index.html',
    menu: 'MainMenu',
    landscape: true,
    async play(player) {
      // By this round the guide has nothing left to explain.
      await player.page.evaluate('localStorage.round = 9');
      await player.page.reload();
      await player.tap('tapToStart');
      await player.page.waitForFunction('gc.round.gameStart');
      await player.page.evaluate(crowdTheField);
    },
  },
  {
    name: 'vonkel',
    path: 'vonkel/index.html',
    menu: 'LevelSelect',
    landscape: true,
    async play(player) {
      await player.tap('card1');
      await player.sees('Game');
    },
  },
  {
    name: 'fbi',
    path: 'fbi/index.html',
    menu: 'Menu',
    async play(player) {
      // Level 28, a hive full of bees, moves more things than any other.
      await player.page.evaluate('gc.startLevel(28)');
      await player.sees('Game');
      await player.page.waitForTimeout(4000);
    },
  },
  {
    name: 'farm',
    path: 'farm/index.html',
    menu: 'Game',
    async play(player) {
      await player.page.evaluate(harvestAll);
      await player.page.waitForTimeout(3000);
    },
  },
  {
    name: 'puzzle',
    path: 'puzzle/index.html',
    menu: 'Preloader',
    door: 'btnPlayGame',
    landscape: true,
    async play(player) {
      await player.page.evaluate(openJungle);
      await player.sees('Level');
      await player.page.evaluate(clearTheField);
      await player.page.waitForTimeout(5000);
    },
  },
];

/** Runs in the farm's page: plants all nine plots, and lets them hop and send coins without end. */
function harvestAll(): void {
  type Farm = {
    tutorial: { tutorialSteps: { state: object } };
    ui: { uiIndicators: { addCoins(coins: object): void } };
    popup: { popupPlantings: { actionPlantingUnit(choice: object): void } };
    picker: { coinPickers: { launchCoinPicker(plot: number): void } };
    farm: { plots: { plotUnits: { view: Record<'toggleUnit' | 'emitUnit', (plot: number) => void> } } };
  };
  const { farm } = (window as unknown as { gc: { farm: Farm } }).gc;
  const { popupPlantings } = farm.popup;
  Object.assign(farm.tutorial.tutorialSteps.state, { complete: true });
  farm.ui.uiIndicators.addCoins({ long: '9'.repeat(40), short: '' });
  const kinds = ['corn', 'zebra', 'strawberry', 'pumpkin', 'sunflower', 'panda', 'cow', 'octopus', 'hen'];
  for (const [plotNumber, plotType] of kinds.entries()) {
    popupPlantings.actionPlantingUnit({ plotNumber, plotType });
    setInterval(() => {
      farm.picker.coinPickers.launchCoinPicker(plotNumber);
      farm.farm.plots.plotUnits.view.toggleUnit(plotNumber);
      farm.farm.plots.plotUnits.view.emitUnit(plotNumber);
    }, 250);
  }
}

/** Runs in the match-3's page: opens a level without obstacles whose goals can't be reached. */
function openJungle(): void {
  const { gc } = window as unknown as { gc: { page: { go(state: string, start: object): void } } };
  const rows = (cell: number) => Array(6).fill(Array(7).fill(cell));
  const record = {
    cid: 200,
    moves: 9999,
    goals: { list: [1, 2, 3].map((cid) => ({ cid, count: 9999 })) },
    assort: { 1: 1, 2: 1, 3: 1, 4: 1, 5: 1 },
    specTiles: { 1: 'r', 2: 'r', 3: 'r', 4: 'r', 5: 'r' },
    backTiles: rows(6),
    frontTiles: rows(0),
  };
  gc.page.go('Level', { level: 50, record, selectedBusters: [] });
}

/** Runs in the match-3's level: sets off bombs whenever the pieces have come to rest. */
function clearTheField(): void {
  type Level = {
    isMatchingPossible: boolean;
    session: { specials: { createSpecTile(kind: string, count: number): void }; setOffBombs(): void };
    endStroke(matched: boolean, length: number): void;
  };
  const { gc } = window as unknown as { gc: Level };
  setInterval(() => {
    if (!gc.isMatchingPossible) return;
    gc.session.specials.createSpecTile('black_bomb', 15);
    gc.session.setOffBombs();
    gc.endStroke(true, 0);
  }, 100);
}

/** Runs in the cat rescue's page: twelve kittens and five boosters bounce without end, and bombs go off. */
function crowdTheField(): void {
  type Flyer = { x: number; y: number; vy: number };
  type Round = { flyers: Flyer[]; random: () => number; createKitten(): void };
  const { round, field } = (
    window as unknown as { gc: { round: Round; field: { hero: { explode(): void } } } }
  ).gc;
  const [kitten, booster] = [0.1, 0.95];
  for (let i = 0; i < 17; i++) {
    round.random = () => (i < 12 ? kitten : booster);
    round.createKitten();
  }
  const flyers = [...round.flyers];
  setInterval(() => {
    for (const [i, flyer] of flyers.entries()) {
      flyer.x = 300 + i * 35;
      if (flyer.y > 250) flyer.vy = -Math.abs(flyer.vy);
    }
  }, 20);
  field.hero.explode();
  setInterval(() => field.hero.explode(), 2000);
}

/** Runs in the shooter's page: shows 80 asteroids, 60 shots and a boss, which all stay. */
function crowdTheSky(): void {
  type Body = { x: number; y: number; vx: number; vy: number; hp: number; kind: number; picture: string };
  type Rock = Body & { launch(kind: number, area: object, random: () => number): void };
  type Shot = Body & { place(x: number, y: number, size: number[], scale: number): void };
  type Flight = {
    area: { width: number; height: number };
    armor: number;
    boss: Body;
    asteroids: { take(): Rock };
    guns: { shots: { take(): Shot | null } }[];
    startBoss(): void;
    initWeapon(kind: string): void;
  };
  const { flight } = (window as unknown as { gc: { flight: Flight } }).gc;
  const { width, height } = flight.area;
  flight.armor = Number.MAX_SAFE_INTEGER;
  flight.startBoss();
  flight.boss.hp = Number.MAX_SAFE_INTEGER;
  for (let i = 0; i < 80; i++) {
    const rock = flight.asteroids.take();
    rock.launch(1 + (i % 15), flight.area, Math.random);
    Object.assign(rock, { x: (i % 2) * width, y: (height * i) / 80, vx: 0, vy: 0 });
  }
  flight.initWeapon('ray_tiled');
  for (const { shots } of flight.guns) {
    for (let i = 0; i < 30; i++) {
      const shot = shots.take();
      shot?.place(width / 2, height * (0.6 + i / 100), [28, 45], 1);
      Object.assign(shot ?? {}, { picture: 'ray_tiled', vy: 0 });
    }
  }
}

const SLOWED = 4;
/** The engine draws as it does on phones: on a desktop computer it would prepare more data for the graphics card. */
const AS_PHONE = 'Object.defineProperty(navigator, "userAgent", { value: "Linux; Android 14; Mobile" });';
const server = await preview({ preview: { port: 0, host: '127.0.0.1' }, logLevel: 'warn' });
const browser = await launch(needBrowser());
const wanted = process.argv.slice(2);
const rows = [];
for (const page of PAGES)
  if (wanted.length === 0 || wanted.includes(page.name)) rows.push(await measure(page));
console.table(Object.fromEntries(rows));
await browser.close();
await server.close();

async function measure({ name, path, menu, door, landscape, play }: BenchedPage) {
  let bytes = 0;
  const address = (server.resolvedUrls?.local[0] ?? '') + path;
  const player = await Player.open(browser, 'about:blank', '', {
    ads: true,
    ...(landscape ? { width: 844, height: 390 } : { width: 390, height: 844 }),
    // There is no graphics card: more pixels would slow down the script that is measured.
    pixelRatio: 1,
    before: AS_PHONE,
    drawn: true,
  });
  const devtools = await player.page.context().newCDPSession(player.page);
  await devtools.send('Network.enable');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  devtools.on('Network.loadingFinished', (file) => {
    bytes += file.encodedDataLength;
  });
  const start = performance.now();
  await player.page.goto(address);
  await player.sees(menu);
  if (door) await player.find(door);
  const seconds = (performance.now() - start) / 1000;
  const megabytes = bytes / 1e6;
  const menuFrame = await frameTime(player);
  const menuTextures = (await player.textureMemory()) / 1e6;
  await play(player);
  const playFrame = await frameTime(player);
  const playTextures = (await player.textureMemory()) / 1e6;
  await player.close();
  const round = (value: number) => Math.round(value * 100) / 100;
  return [
    name,
    {
      'first screen, s': round(seconds),
      'until then, MB': round(megabytes),
      'menu frame, ms': round(menuFrame),
      'play frame, ms': round(playFrame),
      'textures in the menu, MB': round(menuTextures),
      'in play': round(playTextures),
    },
  ] as const;
}

/** The median script time of a frame, in milliseconds: a single frame may have waited for something else. */
function frameTime(player: Player): Promise<number> {
  return player.page.evaluate(async () => {
    const { events } = (window as unknown as { game: { events: { on(event: string, f: () => void): void } } })
      .game;
    let begin = 0;
    const times: number[] = [];
    events.on('prestep', () => {
      begin = performance.now();
    });
    events.on('postrender', () => times.push(performance.now() - begin));
    await new Promise((resolve) => setTimeout(resolve, 3000));
    return times.sort((a, b) => a - b)[times.length >> 1] ?? 0;
  });
}
