// The road that every page opens by: fonts and lists, the engine, the first state.
import Phaser from 'phaser';
import { startAds } from '../outside/ads/start.ts';
import { startAnalytics } from '../outside/analytics/start.ts';
import './page.css';
import { openShell } from '../outside/shell/open.ts';
import { outside } from '../screen/state.ts';
import { speak } from './letters.ts';
import { Page, type PageIndex, type PagePlan } from './page.ts';
import { patiently } from './patience.ts';

/** A game's own page. Whatever is on the screen, the phone's back button leads to the hub. */
export async function openGame(plan: Omit<PagePlan, 'folder'>): Promise<void> {
  const page = await openPage({ ...plan, folder: './' });
  page.shell.onBack(() => page.leave());
}

export async function openPage(plan: PagePlan): Promise<Page> {
  const { shape, width, height } = plan.design;
  document.body.dataset.shape = shape;
  const shell = openShell();
  // The engine starts while all else is on its way.
  const [index, game] = await Promise.all([
    readIndex(plan.folder),
    startEngine(),
    patiently(shell.ready),
    speak(plan.fonts, plan.speech),
  ]);
  shell.hideSplashScreen();
  shell.hideStatusBar();
  shell.lockOrientation(shape === 'window' ? 'any' : width < height ? 'portrait' : 'landscape');
  outside.game = game;
  const analytics = startAnalytics();
  const ads = startAds(plan.adService);
  if (plan.hearAd) ads.listen(plan.hearAd);
  const page = new Page(game, plan, index, { shell, ads, analytics });
  page.go('Boot');
  shell.onPause(() => {
    page.sounds.stopAll();
    console.log('Mute');
  });
  return page;
}

function startEngine(): Promise<Phaser.Game> {
  return new Promise((resolve) => {
    const game = new Phaser.Game({
      type: Phaser.WEBGL,
      parent: document.body,
      scale: { mode: Phaser.Scale.NONE, width: 1, height: 1, expandParent: false },
      transparent: true,
      banner: false,
      disableContextMenu: true,
      // Two fingers may pull two things apart while a thumb rests on the screen.
      input: { activePointers: 3 },
      // Else the game would run slower than the clock for 120 frames after each ad.
      fps: { panicMax: 0 },
      images: { missing: EMPTY_PICTURE },
      callbacks: { postBoot: resolve },
    });
    game.sound.pauseOnBlur = false;
  });
}

/** What stands where a picture didn't load: nothing, rather than a sign that says so. */
const EMPTY_PICTURE = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';

/** These lists are worth waiting for on a slow line: without them the page shows nothing. */
async function readIndex(folder: string): Promise<PageIndex> {
  const [pictures, sounds] = await Promise.all(
    ['pictures.json', 'sounds.json'].map((list) => readJson(folder + list).catch(() => ({}))),
  );
  return { pictures, sounds } as PageIndex;
}

async function readJson(address: string): Promise<object> {
  const reply = await fetch(address);
  if (!reply.ok) throw new Error(`${address}: ${reply.status}`);
  return (await reply.json()) as object;
}
