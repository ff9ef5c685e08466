// The road that every page opens by: fonts and lists, the engine, the first state.
import Phaser from 'phaser';
import { startAds } from '../outside/ads/start.ts';
import { startAnalytics } from '../outside/analytics/start.ts';
import './page.css';
import { fetchList, insist, replacePage } from '../outside/line.ts';
import { inTime, patiently } from '../outside/replies.ts';
import { openShell } from '../outside/shell/open.ts';
import type { Shell } from '../outside/shell/shell.ts';
import { type Network, nowhere } from '../outside/social/network.ts';
import { pageGlobals } from '../screen/state.ts';
import { speak } from './letters.ts';
import { findLostMinute } from './lost-minute.ts';
import { outliveMishaps } from './mishaps.ts';
import { sayWhatIsMissing } from './no-webgl.ts';
import { HUB, Page, type PageIndex, type PagePlan } from './page.ts';
import { deviceStore } from './store.ts';
import { addWayHome } from './turn-sign.ts';

/** The hub. While it hears no back button, the phone puts the app aside. */
export async function openPage(plan: PagePlan): Promise<void> {
  await open(plan, openShell());
}

/** A game's own page. Whatever is on the screen, the phone's back button leads to the hub, from the first moment on. */
export async function openGame(plan: Omit<PagePlan, 'folder'>): Promise<void> {
  const shell = openShell();
  let page: Page | null = null;
  const goHome = () => (page ? page.leave() : replacePage(HUB));
  shell.onBack(() => void goHome());
  if (plan.design.shape === 'lying' && !shell.turnsScreen) addWayHome(goHome);
  page = await open({ ...plan, folder: './' }, shell);
}

async function open(plan: PagePlan, shell: Shell): Promise<Page | null> {
  // What another tab has won, or a killed app had lost, is in the store by now: the page opens anew with it.
  const catchUp = () => deviceStore.makesWay() && location.reload();
  window.addEventListener('focus', catchUp);
  void findLostMinute().then(catchUp);
  const { shape, width, height } = plan.design;
  document.body.dataset.shape = shape;
  // A browser can't translate what is drawn, and would only offer to.
  document.documentElement.translate = false;
  const engine = startEngine().catch(() => {
    shell.hideSplashScreen();
    sayWhatIsMissing();
  });
  // The engine starts while all else is on its way.
  const [index, game, network] = await Promise.all([
    readIndex(plan.folder),
    engine,
    enter(plan.network),
    patiently(shell.ready),
    speak(plan.fonts, plan.speech),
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
  page.go(plan.first ?? 'Boot');
  shell.onPause(() => console.log('Mute'));
  return page;
}

/** No network is waited for longer, in milliseconds, with all that the page asks of it. */
const NETWORK_WITHIN = 15_000;

/** Whatever refuses or keeps silent there, the page is played without it. */
async function enter(network: PagePlan['network']): Promise<Network> {
  if (!network) return nowhere;
  try {
    return await inTime('The network', network(), NETWORK_WITHIN);
  } catch (reason) {
    console.info('Not available here:', reason);
    return nowhere;
  }
}

function startEngine(): Promise<Phaser.Game> {
  outliveMishaps();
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

/** These lists are worth waiting for: without them the page shows nothing. */
async function readIndex(folder: string): Promise<PageIndex> {
  const [pictures, sounds] = await Promise.all(
    ['pictures.json', 'sounds.json'].map((list) => insist(() => fetchList<object>(folder + list))),
  );
  return { pictures: pictures ?? {}, sounds: sounds ?? {} } as PageIndex;
}
