// Facebook's instant games. What the kit can do depends on player, device and session, so it is asked first.
import { openNetworkAds, type Spot } from '../ads/network-ads.ts';
import { attempt } from '../attempt.ts';
import { fetchFile } from '../fetch.ts';
import { settings } from '../settings.ts';
import { withTimeout } from '../timeout.ts';
import { type Network, noNetwork, type Person } from './network.ts';

interface Ad {
  loadAsync(): Promise<void>;
  showAsync(): Promise<void>;
}

interface Player {
  getID(): string;
  getName(): string;
  getPhoto(): string;
}

interface Entry {
  getExtraData(): string | null;
  getPlayer(): Player;
}

interface Leaderboard {
  setScoreAsync(score: number, extra?: string): Promise<unknown>;
  getConnectedPlayerEntriesAsync(count: number): Promise<Entry[]>;
}

interface Kit {
  initializeAsync(): Promise<void>;
  startGameAsync(): Promise<void>;
  setLoadingProgress(percent: number): void;
  getSupportedAPIs(): string[];
  getPlatform(): string;
  getLocale(): string;
  onPause(listener: () => void): void;
  logEvent(name: string, value: number, parameters?: object): void;
  player: Player & {
    getDataAsync(keys: string[]): Promise<Record<string, unknown>>;
    setDataAsync(data: object): Promise<void>;
    canSubscribeBotAsync(): Promise<boolean>;
    subscribeBotAsync(): Promise<void>;
  };
  context: { getType(): string; chooseAsync(options?: object): Promise<void> };
  shareAsync(share: object): Promise<void>;
  updateAsync(update: object): Promise<void>;
  canCreateShortcutAsync(): Promise<boolean>;
  createShortcutAsync(): Promise<void>;
  getLeaderboardAsync(name: string): Promise<Leaderboard>;
  getInterstitialAdAsync(placement: string): Promise<Ad>;
  getRewardedVideoAsync(placement: string): Promise<Ad>;
}

/** A friend's place on the leaderboard. */
export interface Place {
  person: Person;
  /** What the game has stored beside the score. */
  extra: string;
}

/** News of the player that friends see in their chats. */
export interface Update {
  template: string;
  /** The words on its button. */
  cta: string;
  /** A data URL. */
  image: string;
  /** In English by default, and in other languages by the reader's locale: "pt_BR". */
  text: { default: string; localizations: Record<string, string> };
  strategy: 'IMMEDIATE' | 'IMMEDIATE_CLEAR';
}

export interface FacebookInstant extends Network {
  /** "ANDROID", "IOS", "WEB" and the like. */
  readonly device: string;
  /** As in "pt_BR". */
  readonly locale: string;
  /** Whether the game is played outside any chat, with nobody to share it with yet. */
  isAlone(): boolean;
  bestFriends(): Promise<Place[]>;
  setScore(score: number, extra: string): void;
  update(update: Update): void;
  report(event: string, parameters?: object): void;
}

const LEADERBOARD = 'Global';
const MOST_FRIENDS = 100;

const personOf = (player: Player): Person => ({
  id: player.getID(),
  first_name: player.getName(),
  last_name: '',
  photo: player.getPhoto(),
  portrait: player.getPhoto(),
});

/** Returns a picture of the page's own as a data URL, as Facebook takes it for posts. */
export async function dataUrlOf(address: string): Promise<string> {
  const picture = await fetchFile(address);
  if (!picture) throw new Error(`${address} is missing`);
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = reject;
    reader.readAsDataURL(picture);
  });
}

/** `key` is what the player's save is kept under. */
export async function openFacebookInstant(key = 'data'): Promise<FacebookInstant> {
  const kit = (globalThis as { FBInstant?: Kit }).FBInstant;
  if (!kit) throw new Error('FBInstant not found');
  await withTimeout('Facebook', kit.initializeAsync());
  const { interstitial, rewarded } = settings.facebook;
  /** Calls `act` if this session supports all these functions of the kit, else rejects. */
  const able = async <Reply>(abilities: string[], act: () => Promise<Reply>): Promise<Reply> => {
    const missing = abilities.find((ability) => !kit.getSupportedAPIs().includes(ability));
    if (missing) throw new Error(`${missing} is not supported in this session`);
    return act();
  };
  const tryTo = (abilities: string[], act: () => Promise<unknown>) => attempt(() => able(abilities, act));

  const spot = (ability: 'getInterstitialAdAsync' | 'getRewardedVideoAsync', placement: string): Spot => {
    let ad: Ad;
    return {
      async prepare() {
        ad = await able([ability], () => kit[ability](placement));
        await ad.loadAsync();
      },
      show: () => ad.showAsync(),
    };
  };

  return {
    ...noNetwork,
    device: kit.getPlatform(),
    locale: kit.getLocale(),
    isAlone: () => kit.context.getType() === 'SOLO',
    ads: openNetworkAds('Facebook', {
      interstitial: spot('getInterstitialAdAsync', interstitial),
      rewarded: spot('getRewardedVideoAsync', rewarded),
    }),
    me: async () => personOf(kit.player),
    async invite() {
      await able(['context.chooseAsync'], () => kit.context.chooseAsync({ filters: ['NEW_PLAYERS_ONLY'] }));
    },
    async post({ text, picture }) {
      await able(['shareAsync'], () => kit.shareAsync({ intent: 'SHARE', image: picture, text, data: {} }));
    },
    async allowMessages() {
      await able(['player.canSubscribeBotAsync', 'player.subscribeBotAsync'], async () => {
        if (!(await kit.player.canSubscribeBotAsync())) throw new Error('No messages for this player');
        await kit.player.subscribeBotAsync();
      });
    },
    load: () =>
      withTimeout(
        'Facebook',
        able(['player.getDataAsync'], async () => (await kit.player.getDataAsync([key]))[key]),
      ),
    keep: (data) => tryTo(['player.setDataAsync'], () => kit.player.setDataAsync({ [key]: data })),
    onPause: (listener) => tryTo(['onPause'], async () => kit.onPause(listener)),
    loading: (percent) => kit.setLoadingProgress(percent),
    begin: () => withTimeout('Facebook', kit.startGameAsync()),
    suggestShortcut: () =>
      tryTo(['canCreateShortcutAsync', 'createShortcutAsync'], async () => {
        if (await kit.canCreateShortcutAsync()) await kit.createShortcutAsync();
      }),
    async bestFriends() {
      const board = await withTimeout('Facebook', kit.getLeaderboardAsync(LEADERBOARD));
      const entries = await withTimeout('Facebook', board.getConnectedPlayerEntriesAsync(MOST_FRIENDS));
      return entries.map((entry) => ({
        person: personOf(entry.getPlayer()),
        extra: entry.getExtraData() ?? '',
      }));
    },
    setScore: (score, extra) =>
      attempt(async () => (await kit.getLeaderboardAsync(LEADERBOARD)).setScoreAsync(score, extra)),
    update: (update) =>
      tryTo(['updateAsync'], () =>
        kit.updateAsync({ action: 'CUSTOM', ...update, data: {}, notification: 'NO_PUSH' }),
      ),
    report: (event, parameters) => attempt(() => kit.logEvent(event, 0, parameters)),
  };
}
