// Opens a page: loads fonts and lists, starts the engine and outside services, and goes to the first state.
import Phaser from 'phaser';
import { startAds } from '../outside/ads/start.ts';
import { startAnalytics } from '../outside/analytics/start.ts';
import './page.css';
import { fetchJson, replacePage, retry } from '../outside/fetch.ts';
import { openShell } from '../outside/shell/open.ts';
import type { Shell } from '../outside/shell/shell.ts';
import { type Network, noNetwork } from '../outside/social/network.ts';
import { settleWithTimeout, withTimeout } from '../outside/timeout.ts';
import { pageGlobals } from '../screen/state.ts';
import { restoreBackup } from './backup.ts';
import { surviveErrors } from './errors.ts';
import { loadFonts } from './fonts.ts';
import { sayWhatIsMissing } from './no-webgl.ts';
import { HUB, Page, type PageIndex, type PagePlan } from './page.ts';
import { deviceStore } from './store.ts';
import { addWayHome } from './turn-sign.ts';

/** Opens the hub. The phone's back button leads nowhere from there, so the shell minimizes the app. */
export async function openPage(plan: PagePlan): Promise<void> {
  await open(plan, openShell());
}

/** Opens a game's page. From the first moment on, the phone's back button leads from it to the hub. */
export async function openGame(plan: Omit<PagePlan, 'folder'>): Promise<void> {
  const shell = openShell();
  let page: Page | null = null;
  const goHome = () => {
    // If the connection is down, nothing on the canvas has to say so.
    page?.lastTap.forget();
    return page ? page.leave() : replacePage(HUB);
  };
  shell.onBack(() => void goHome());
  if (plan.design.shape === 'lying' && !shell.turnsScreen) addWayHome(goHome);
  page = await open({ ...plan, folder: '' }, shell);
}

async function open(plan: PagePlan, shell: Shell): Promise<Page | null> {
  // When another tab or `restoreBackup` has changed the store, the page loads anew with what is there now.
  const catchUp = () => deviceStore.isStale() && location.reload();
  window.addEventListener('focus', catchUp);
  // The browser's back button can bring a page back as it was left, without giving it the focus anew.
  window.addEventListener('pageshow', ({ persisted }) => persisted && catchUp());
  void restoreBackup().then(catchUp);
  const { shape, width, height } = plan.design;
  document.body.dataset.shape = shape;
  // A browser can't translate words on a canvas: this keeps it from offering to.
  document.documentElement.translate = false;
  const engine = startEngine().catch((error) => {
    console.error(error);
    shell.hideSplashScreen();
    sayWhatIsMissing();
  });
  // The engine starts while everything else loads.
  const [index, game, network] = await Promise.all([
    readIndex(plan.folder),
    engine,
    enter(plan.network),
    settleWithTimeout(shell.ready),
    loadFonts(plan.fonts, plan.speech),
  ]);
  if (!game) return null;
  shell.hideSplashScreen();
  shell.hideStatusBar();
  shell.lockOrientation(shape === 'window' ? 'any' : width < height ? 'portrait' : 'landscape');
  pageGlobals.game = game;
  const analytics = startAnalytics();
  const ads = network.ads ?? startAds(plan.adService, plan.adRetries);
  if (plan.hearAd) ads.listen(plan.hearAd);
  const page = new Page(game, plan, index, { shell, ads, analytics, network });
  page.go('Boot');
  shell.onPause(() => console.log('Mute'));
  return page;
}

/** Longest wait for a social network and all that the page asks of it at the start, in milliseconds. */
const NETWORK_TIMEOUT = 15_000;

/** Enters the page's social network; returns `noNetwork` without one, or when it refuses or doesn't answer in time. */
async function enter(network: PagePlan['network']): Promise<Network> {
  if (!network) return noNetwork;
  try {
    return await withTimeout('The network', network(), NETWORK_TIMEOUT);
  } catch (reason) {
    console.info('Not available here:', reason);
    return noNetwork;
  }
}

function startEngine(): Promise<Phaser.Game> {
  surviveErrors();
  return new Promise((resolve) => {
    const game = new Phaser.Game({
      type: Phaser.WEBGL,
      parent: document.body,
      scale: { mode: Phaser.Scale.NONE, width: 1, height: 1, expandParent: false },
      transparent: true,
      banner: false,
      disableContextMenu: true,
      // Two fingers can drag two things while a thumb rests on the screen.
      input: { activePointers: 3 },
      // By default the game would run slower than the clock for 120 frames after each ad.
      fps: { panicMax: 0 },
      images: { missing: EMPTY_PICTURE },
      callbacks: { postBoot: resolve },
    });
    game.sound.pauseOnBlur = false;
  });
}

/** An empty picture, shown instead of one that didn't load. The engine's own would be a warning sign. */
const EMPTY_PICTURE = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';

/** Loads the lists of pictures and sounds, however long it takes: without them the page shows nothing. */
async function readIndex(folder: string): Promise<PageIndex> {
  const [pictures, sounds] = await Promise.all(
    ['pictures.json', 'sounds.json'].map((list) => retry(() => fetchJson<object>(folder + list))),
  );
  return { pictures: pictures ?? {}, sounds: sounds ?? {} } as PageIndex;
}
