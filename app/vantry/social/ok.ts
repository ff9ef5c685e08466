// The OK platform, in whichever of its two kits the page runs: for the web, or for OK's phone app.
import { replyOf } from '../../kit/outside/replies.ts';
import { settings } from '../../kit/outside/settings.ts';

/** What the platform tells while the page lives. */
export interface OkNews {
  /** A mid-roll ad is prepared. */
  ads: { ready: boolean };
  /** Of the platform's page, where it is lower than usual. */
  innerHeight: number;
}

export interface Ok {
  /** Kept once the platform lets us in. */
  start(launch: Record<string, string>): Promise<void>;
  /** Kept when the platform reports "ok". */
  call<Reply>(method: string, parameters?: Record<string, string>): Promise<Reply>;
  /** Prepares a mid-roll ad, now and after each one shown. */
  startAds(): void;
  invite(text: string): void;
}

type Answer = (status: string, data: unknown, error: unknown) => void;

interface WebKit {
  init(server: string, connection: string, success: () => void, failure: (error: unknown) => void): void;
  Client: { call(request: Record<string, string>, answer: Answer): void };
  UI: {
    getPageInfo(): void;
    setWindowSize(width: number, height: number): void;
    showInvite(text: string, parameters: string, friends: string): void;
  };
  invokeUIMethod(method: 'prepareMidroll'): void;
}

interface PhoneKit {
  init(
    app: { app_id: string; app_key: string },
    success: () => void,
    failure: (error: unknown) => void,
  ): void;
  REST: { call(method: string, parameters: Record<string, string>, answer: Answer): void };
  Widgets: { suggest(settings: { comment: string; autosel: number }): void };
  Ads: {
    started: boolean;
    ready: boolean;
    init(answer: () => void): void;
    prepare(): void;
    hideFrame(): void;
  };
}

/** Each kit puts itself into the page; the web's calls this function with what became of a request to its surface. */
const outside = globalThis as {
  FAPI?: WebKit;
  OKSDK?: PhoneKit;
  API_callback?: (method: string, result: string, data: string) => void;
};

/** Nothing where the kit isn't there. */
export function openOk(news: OkNews): Ok | null {
  const { FAPI, OKSDK } = outside;
  if (settings.ok.kit === 'phone') return OKSDK ? inPhoneApp(OKSDK, news) : null;
  return FAPI ? onTheWeb(FAPI, news) : null;
}

/** Every status but "ok" breaks the promise. */
const answered = <Reply>(ask: (answer: Answer) => void): Promise<Reply> =>
  replyOf('OK', (resolve, reject) =>
    ask((status, data, error) => (status === 'ok' ? resolve(data as Reply) : reject(error))),
  );

const USUAL_HEIGHT = 800;

function onTheWeb(kit: WebKit, news: OkNews): Ok {
  const prepareAds = () => kit.invokeUIMethod('prepareMidroll');
  const call = <Reply>(method: string, parameters = {}) =>
    answered<Reply>((answer) => kit.Client.call({ method, ...parameters }, answer));
  return {
    async start({ api_server = '', apiconnection = '' }) {
      await replyOf<void>('OK', (resolve, reject) => kit.init(api_server, apiconnection, resolve, reject));
      outside.API_callback = (method, result, data) => {
        if (method === 'getPageInfo' && result === 'ok') {
          const { innerWidth, innerHeight } = JSON.parse(data) as Record<
            'innerWidth' | 'innerHeight',
            number
          >;
          if (innerHeight >= USUAL_HEIGHT) return;
          news.innerHeight = innerHeight;
          kit.UI.setWindowSize(innerWidth, innerHeight);
        }
        if (method === 'prepareMidroll') news.ads.ready = result === 'ok';
        if (method === 'showMidroll') {
          news.ads.ready = false;
          prepareAds();
        }
      };
      kit.UI.getPageInfo();
    },
    call,
    startAds: prepareAds,
    invite(text) {
      call<string[]>('friends.get').then(
        (friends) => kit.UI.showInvite(text, '', friends.join(';')),
        () => {},
      );
    },
  };
}

/** What became of an ad, as a window message. */
interface AdMessage {
  call?: { method: string };
  result?: { status: string; code?: string };
}

function inPhoneApp(kit: PhoneKit, news: OkNews): Ok {
  const { appId, appKey, origin } = settings.ok;
  const ready = (is: boolean) => {
    kit.Ads.ready = is;
    news.ads.ready = is;
  };
  const heard: Record<string, (ok: boolean, code?: string) => void> = {
    init(ok) {
      kit.Ads.started = ok;
      if (ok) kit.Ads.prepare();
    },
    prepare(ok, code) {
      if (!ok) ready(false);
      else if (code === 'ready') ready(true);
    },
    show(ok, code) {
      kit.Ads.hideFrame();
      if (ok && code !== 'complete') return;
      ready(false);
      kit.Ads.prepare();
    },
  };
  const hear = ({ data, source, origin: sender }: MessageEvent) => {
    // Any window may send messages: only the platform's own count.
    if (!origin || sender !== origin || source !== window.parent) return;
    const { call, result } = messageOf(data);
    if (call) heard[call.method]?.(result?.status === 'ok', result?.code);
  };
  return {
    async start() {
      await replyOf<void>('OK', (resolve, reject) =>
        kit.init({ app_id: appId, app_key: appKey }, resolve, reject),
      );
      window.addEventListener('message', hear);
    },
    call: (method, parameters = {}) => answered((answer) => kit.REST.call(method, parameters, answer)),
    startAds: () => kit.Ads.init(() => {}),
    invite: (comment) => kit.Widgets.suggest({ comment, autosel: 100 }),
  };
}

function messageOf(data: unknown): AdMessage {
  try {
    return ((typeof data === 'string' ? JSON.parse(data) : data) ?? {}) as AdMessage;
  } catch {
    return {};
  }
}
