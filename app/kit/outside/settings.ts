// What the makers of this build own: keys, ids and outside addresses, from settings.json at the root.
// An empty key switches its service off; an empty address hides its link. The keys of appLovinMax that come along are
// samples: whoever publishes the app puts their own there.
// Everybody can read in the built app what stands in settings.json, signing keys included: a server can't trust a
// request for its signature alone.
import file from '../../../settings.json';

export interface Settings {
  ads: {
    appLovinMax: { sdkKey: string; interstitial: string; rewarded: string };
    ironSource: { appKey: string };
  };
  analytics: {
    appMetrica: { apiKey: string };
    /** Of the match-3's development pages. */
    devtodev: { apiKey: string };
    webCounter: { trackingId: string };
  };
  push: { oneSignal: { appId: string } };
  /** What each game is built for: "web" is the phone app and any browser; the others are told in its `network.ts`. */
  platforms: Record<
    'hub' | 'ladderQuiz' | 'levelQuiz' | 'farm' | 'shooter' | 'matchThree' | 'catRescue',
    string
  >;
  /** Whether the level quiz opens with its main menu, which has the day's present and the best players. */
  menus: { levelQuiz: boolean };
  /** Whether players may sign in to VK first, and whether most rounds wait for an ad. */
  catRescue: { signsIn: boolean; showsAdsBeforePlay: boolean };
  /** Our own score servers: whole addresses with "https://", and what requests to them are signed with. */
  scores: {
    ladderQuiz: { server: string };
    levelQuiz: { server: string; signingKey: string };
    /** For players who come through OK and through VK. */
    brainTeaser: { ok: string; vk: string };
    farm: { server: string };
    matchThree: { server: string };
    catRescue: { server: string; signingKey: string };
    shooter: { server: string; messenger: string; signingKey: string };
  };
  /** Numbers of the web counters that are told how far players get: of the farm by networks, and of the match-3 on Yandex. */
  counters: { ok: string; vk: string; yandex: string; matchThree: string };
  /** Hosts, with "https://", that are told how far players get. */
  tracking: { brainTeaser: string };
  /** Ids of the lists that the phone's own game service keeps. */
  leaderboards: { brainTeaser: string; levelQuiz: string };
  /** Ids of what that service can praise the player for: the cat rescue's are its 27 missions, in their order. */
  achievements: { catRescue: readonly string[] };
  /** The social network OK: what it knows the app by, the game's group there, and the picture of its posts. */
  ok: { appId: string; appKey: string; group: string; picture: string };
  /**
   * What VK's phone kit knows the app by, the game's community there: its number, a photo there, and its page; the same
   * for VK's own games; and the mark of the match-3's invitations.
   */
  vk: Record<'appId' | 'community' | 'photo' | 'page' | 'games' | 'gamesPage' | 'requestKey', string>;
  /** What players send along from the farm. */
  farmPictures: {
    /** Of posts that tell of levels 2 to 7, and the seventh of all later ones: addresses. */
    ok: readonly string[];
    /** The same: photos of the game's community, as "photo-1_2". */
    vk: readonly string[];
    /** Addresses of the invitations' PNG, in Russian and for everybody else. */
    invitation: Record<'ru' | 'en', string>;
  };
  /** Facebook's names for the places where the game shows ads. */
  facebook: { interstitial: string; rewarded: string };
  yandex: {
    /** Its names for the banner under the game, at a desk and in the hand. */
    deskBanner: string;
    handheldBanner: string;
    /** The host that the banner comes from, with "https://". */
    adNetwork: string;
    /** The game's page in the catalogue. */
    catalogue: string;
    /** The farm's contest for its players there: the page with its terms, and when each round runs. */
    contest: {
      terms: string;
      /** Times are as in "2027-03-01T12:00Z". From `end` to `finish` the winners, told by their ids, read of it. */
      rounds: readonly (Record<'start' | 'end' | 'finish', string> & { winners: readonly string[] })[];
    };
  };
  links: {
    /** The outside games portal: its host with "https://", the campaign's name and the partner's id. */
    gamesPortal: { address: string; campaign: string; partner: string };
    /** The makers' page on their social network. */
    community: string;
    /** The app's page in the Android store; a "market://" address opens the store itself. */
    store: string;
    /** A "mailto:" link to whoever reads what players write. */
    emailLink: string;
    /** A short link to the app, sent to friends. */
    share: string;
    /** What becomes of the players' data: the farm's settings lead there, and their button does nothing without it. */
    privacy: string;
  };
}

/** Whoever serves the pages to another shell can say more, before the first script: `pelkora = { platforms: { farm: 'vk' } }`. */
const { pelkora: told = {} } = globalThis as { pelkora?: object };

export const settings: Settings = settle(file, told);

function settle<Part extends object>(part: Part, told: Partial<Part>): Part {
  const members = Object.entries(part).map(([name, value]) => {
    const said = told[name as keyof Part];
    const isGroup = typeof value === 'object' && !Array.isArray(value);
    return [name, isGroup ? settle(value, (said ?? {}) as object) : (said ?? value)];
  });
  return Object.fromEntries(members) as Part;
}
