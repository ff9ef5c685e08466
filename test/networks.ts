// Stand-ins for the kits of social networks and games portals, for our score servers, and for the people who play
// there. They have only what our games use.

export interface NetworkOrders {
  /** How the kits start: "never" is a kit that never answers, "refused" one that reports an error. */
  starts?: 'well' | 'never' | 'refused';
  /** Whether questions about people, and those to the score servers, are answered once a kit has started. */
  answers?: boolean;
  /** How the next videos end; "twice" is a kit that reports one reward two times. */
  videos?: 'watched' | 'closed' | 'twice' | 'unanswered';
  /** The score servers' answers, by method. */
  servers?: Record<string, unknown>;
  /** The record that the network has stored for the player. */
  kept?: unknown;
}

/** The address of all photos. */
export const PHOTOS = 'https://photos.example';

/** Returns all stand-ins by their global names. It is sent into a page, so it uses nothing from outside itself. */
export function standIns(orders: NetworkOrders) {
  const { starts = 'well', answers = true, servers = {} } = orders;
  /** All calls, in order. */
  const asked: string[] = [];
  const note = (...words: unknown[]) =>
    void asked.push(words.map((word) => (typeof word === 'object' ? JSON.stringify(word) : word)).join(' '));
  const people = [
    ['7', 'Аня', 'Лис'],
    ['8', 'Борис', 'Волк'],
    ['9', 'Вера', 'Заяц'],
    ['10', 'Глеб', 'Ёж'],
  ];
  const [me, ...friends] = people.map(([id]) => id!);
  const picture = (id: string, size: string) => `https://photos.example/${id}-${size}.png`;
  const start = (success: () => void, failure: (reason: string) => void) => {
    if (starts === 'well') success();
    if (starts === 'refused') failure('refused');
  };
  const startLater = () => new Promise<void>(start);
  let kept = orders.kept;

  /** Plays a video as `orders.videos` says: calls `watched`, `closed` or neither. */
  const video = (watched: () => void, closed: () => void) => {
    note('video');
    const { videos = 'watched' } = orders;
    if (videos === 'watched' || videos === 'twice') setTimeout(watched, 20);
    if (videos === 'twice') setTimeout(watched, 30);
    if (videos === 'closed') setTimeout(closed, 20);
  };
  const videoLater = () => new Promise<void>((watched, closed) => video(watched, () => closed('closed')));

  // OK

  const okUser = (id: string) => {
    const [, first_name, last_name] = people.find(([known]) => known === id) ?? [];
    return first_name
      ? { uid: id, first_name, last_name, pic50x50: picture(id, 's'), pic190x190: picture(id, 'l') }
      : null;
  };
  const ok: Record<string, (query: Record<string, string>) => unknown> = {
    'users.getCurrentUser': () => okUser(me!),
    'users.getInfo': ({ uids = '' }) => uids.split(',').map(okUser).filter(Boolean),
    'friends.getAppUsers': () => ({ uids: friends.slice(0, 2) }),
    'friends.get': () => friends,
    'group.isMessagesAllowed': () => false,
  };
  type OkAnswer = (status: string, data: unknown, error?: string) => void;
  const askOk = (method: string, query: Record<string, string>, answer: OkAnswer) => {
    note(method);
    if (answers && ok[method]) answer('ok', ok[method](query));
    else answer('error', null, 'refused');
  };
  const okPage = (method: string, result: string, data = '') => {
    const { API_callback } = globalThis as { API_callback?(...news: string[]): void };
    setTimeout(() => API_callback?.(method, result, data));
  };
  const FAPI = {
    init: (_server: string, _connection: string, success: () => void, failure: () => void) =>
      start(success, failure),
    Client: {
      call: ({ method, ...query }: { method: string }, answer: OkAnswer) => askOk(method, query, answer),
    },
    UI: {
      getPageInfo: () => okPage('getPageInfo', 'ok', '{"innerWidth":900,"innerHeight":760}'),
      setWindowSize(width: number, height: number) {
        note('setWindowSize', width, height);
        okPage('setWindowSize', 'ok');
      },
      scrollTo: (x: number, y: number) => note('scrollTo', x, y),
      showInvite(text: string, _parameters: string, ids: string | null) {
        note('invite', ids, text);
        okPage('showInvite', 'ok');
      },
      showNotification(text: string, _parameters: string, ids: string | null) {
        note('tell', ids, text);
        okPage('showNotification', 'ok', ids?.replace(/;/g, ',') ?? friends[0]);
      },
      showPermissions(permissions: string[]) {
        note('permissions', permissions);
        okPage('showPermissions', 'ok');
      },
      postMediatopic: (post: object) => note('post', post),
    },
    invokeUIMethod(method: string) {
      if (method === 'prepareMidroll') okPage(method, 'ok', 'ready');
      else
        video(
          () => okPage(method, 'ok', 'complete'),
          () => okPage(method, 'ok', 'skipped'),
        );
    },
  };

  /** A page of OK's for a frame: one that shows ads, or a dialog that leads straight back. */
  const okFrame = (script: string) => {
    const page = new Blob([`<script>${script}</script>`], { type: 'text/html' });
    return URL.createObjectURL(page);
  };
  const OKSDK = {
    init: (_app: object, success: () => void, failure: () => void) => start(success, failure),
    REST: { call: askOk },
    Widgets: {
      post: (back: string) => `${back}&result=1`,
      suggest(back: string, { comment, target, state }: Record<string, string>) {
        note('suggest', target, comment);
        return `${back}&code=OK&state=${encodeURIComponent(state!)}`;
      },
      videoAdv: () =>
        okFrame(`
          const tell = (method, code) =>
            parent.postMessage(JSON.stringify({ call: { method }, result: { status: 'ok', code } }), '*');
          const codes = { prepare: ['ready'], show: ['started', 'complete', 'complete'] };
          onmessage = ({ data }) => {
            const { method } = JSON.parse(data);
            for (const code of codes[method]) tell(method, code);
          };
          tell('init');`),
    },
  };

  // VK

  const vkUser = (id: string) => {
    const [, first_name, last_name] = people.find(([known]) => known === id) ?? [];
    return first_name
      ? { id: Number(id), first_name, last_name, photo_50: picture(id, 's'), photo_200: picture(id, 'l') }
      : null;
  };
  const vk: Record<string, (query: Record<string, string>) => unknown> = {
    'users.get': ({ user_ids = '' }) => user_ids.split(',').map(vkUser).filter(Boolean),
    'friends.getAppUsers': () => friends.slice(0, 2).map(Number),
    'friends.get': () => ({ items: friends.map(vkUser) }),
    'groups.isMember': () => 0,
    'groups.join': () => 1,
  };
  const vkListeners: Record<string, (result?: string) => void> = {};
  const VK = {
    init: (success: () => void, failure: () => void) => start(success, () => failure()),
    api(method: string, query: Record<string, string>, answer: (reply: object) => void) {
      note(method);
      answer(answers && vk[method] ? { response: vk[method](query) } : { error: 'refused' });
    },
    callMethod(method: string, ...parameters: unknown[]) {
      note(method, ...parameters);
      if (method === 'showRequestBox') setTimeout(() => vkListeners.onRequestSuccess?.());
      if (method === 'showInviteBox') setTimeout(() => vkListeners.onInviteBoxDone?.());
    },
    addCallback(event: string, listener: () => void) {
      vkListeners[event] = listener;
    },
  };
  const vkBridge = {
    isWebView: () => false,
    async send(name: string, parameters: Record<string, never> = {}): Promise<object> {
      const method = name.replace('VKWebApp', '');
      if (method === 'Init') await startLater();
      if (method === 'GetUserInfo') return vkUser(me!)!;
      if (method === 'CallAPIMethod') {
        const { method: called, params } = parameters;
        if (!answers) throw new Error('refused');
        return { response: vk[called!]?.(params!) };
      }
      if (method !== 'Init') note(method, parameters);
      return { result: true, success: true };
    },
  };
  const admanInit = (_who: object, ready: (prepared: object) => void) => {
    let [completed, skipped] = [() => {}, () => {}];
    ready({
      onStarted() {},
      onCompleted(listener: () => void) {
        completed = listener;
      },
      onSkipped(listener: () => void) {
        skipped = listener;
      },
      start: () =>
        video(
          () => completed(),
          () => skipped(),
        ),
    });
  };

  // Facebook's instant games, Yandex Games, and the portals

  const player = (id: string) => ({
    getID: () => id,
    getUniqueID: () => id,
    getName: () => people.find(([known]) => known === id)![1]!,
    getPhoto: () => picture(id, 's'),
  });
  const entry = (id: string, place: number) => ({
    getExtraData: () => JSON.stringify({ level: 3 + place }),
    getPlayer: () => player(id),
  });
  const own = {
    ...player(me!),
    async getData([key]: string[]) {
      if (!answers) throw new Error('refused');
      return { [key!]: kept };
    },
    async setData(data: object) {
      [kept] = Object.values(data);
      note('kept');
    },
  };
  const fbAd = async () => ({ loadAsync: async () => {}, showAsync: videoLater });
  const FBInstant = {
    initializeAsync: startLater,
    startGameAsync: async () => note('begins'),
    setLoadingProgress() {},
    getSupportedAPIs: () => [
      ...['player.getDataAsync', 'player.setDataAsync', 'shareAsync', 'updateAsync', 'context.chooseAsync'],
      ...['getInterstitialAdAsync', 'getRewardedVideoAsync'],
      ...['player.canSubscribeBotAsync', 'player.subscribeBotAsync'],
    ],
    getPlatform: () => 'ANDROID',
    getLocale: () => 'pt_BR',
    onPause() {},
    logEvent: (name: string) => note('event', name),
    player: {
      ...own,
      getDataAsync: own.getData,
      setDataAsync: own.setData,
      canSubscribeBotAsync: async () => true,
      subscribeBotAsync: async () => note('subscribed'),
    },
    context: { getType: () => 'THREAD', chooseAsync: async () => note('choose') },
    shareAsync: async ({ text }: { text: string }) => note('share', text),
    updateAsync: async ({ text }: { text: object }) => note('update', text),
    getLeaderboardAsync: async () => ({
      setScoreAsync: async (score: number) => note('score', score),
      getConnectedPlayerEntriesAsync: async () => friends.map(entry),
    }),
    getInterstitialAdAsync: fbAd,
    getRewardedVideoAsync: fbAd,
  };
  type YandexCallbacks = { callbacks: { onRewarded(): void; onClose(): void } };
  const yandexAd = ({ callbacks }: YandexCallbacks) => {
    const watched = () => {
      callbacks.onRewarded();
      callbacks.onClose();
    };
    video(watched, callbacks.onClose);
  };
  const YaGames = {
    async init() {
      await startLater();
      return {
        getPlayer: async () => own,
        adv: { showRewardedVideo: yandexAd, showFullscreenAdv: yandexAd },
      };
    },
  };
  const PokiSDK = {
    init: startLater,
    gameLoadingStart() {},
    gameLoadingFinished: () => note('begins'),
    gameplayStart: () => note('played'),
    gameplayStop: () => note('paused'),
    commercialBreak: videoLater,
    rewardedBreak: () =>
      videoLater().then(
        () => true,
        () => false,
      ),
    happyTime: () => note('happy'),
  };
  const gdsdk = { preloadAd: async () => {}, showAd: videoLater };

  // Our score servers

  const { fetch: elsewhere } = globalThis;
  const fetch = async (address: string, request?: { body?: string | URLSearchParams }) => {
    if (!String(address).startsWith('https://scores.example')) return elsewhere(address, request);
    const { pathname, searchParams } = new URL(address);
    const { body = '' } = request ?? {};
    note(pathname, decodeURIComponent(String(searchParams).replace(/\+/g, ' ')), String(body));
    // The match-3 sends its server a form, and takes the answer without a `response` around it.
    const isForm = body instanceof URLSearchParams;
    const method = (isForm ? body.get('event') : searchParams.get('method')) ?? '';
    const response = servers[method];
    const status = answers && method in servers ? 200 : 500;
    return new Response(JSON.stringify(isForm ? response : { response }), { status });
  };

  return {
    FAPI,
    OKSDK,
    VK,
    vkBridge,
    admanInit,
    FBInstant,
    YaGames,
    PokiSDK,
    gdsdk,
    fetch,
    networkOrders: orders,
    networkAsked: asked,
  };
}
