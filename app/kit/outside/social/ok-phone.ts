// The OK platform as its phone app has it: dialogs and ads are pages of its own, in frames over the game.
import { type PageArguments, pageArguments } from '../../rules/page-arguments.ts';
import { openNetworkAds } from '../ads/network-ads.ts';
import { Answers, replyOf } from '../replies.ts';
import { settings } from '../settings.ts';
import { type Network, nowhere } from './network.ts';
import { type OkAnswer, type OkCall, okAnswer, okMediatopic, peopleOnOk } from './ok-people.ts';

type Widget = (returnTo: string | null, options: object) => string;

interface Kit {
  init(
    app: { app_id: string; app_key: string },
    success: () => void,
    failure: (error: unknown) => void,
  ): void;
  REST: { call(method: string, parameters: Record<string, string>, answer: OkAnswer): void };
  /** Addresses of the platform's dialogs; each leads back to a page of ours. */
  Widgets: Record<'post' | 'suggest' | 'videoAdv', Widget>;
}

/** A dialog that has come back to our page, which tells the page around it how it ended. */
type Dialog = 'post' | 'invite' | 'suggest';
interface Return {
  type: Dialog;
  isGood: boolean;
}

/** What the ads' frame tells. */
interface AdMessage {
  call?: { method: string };
  result?: { status: string; code?: string };
}

export async function openOkPhone(): Promise<Network> {
  const kit = (globalThis as { OKSDK?: Kit }).OKSDK;
  const launch = pageArguments(location.search, '+');
  const returned = returnIn(launch);
  if (returned && window.parent !== window) {
    window.parent.postMessage(returned, location.origin);
    // The frame is taken away with whatever is in it.
    return new Promise(() => {});
  }
  if (!kit) throw new Error('OKSDK not found');
  const { appId, appKey } = settings.ok;
  await replyOf<void>('OK', (resolve, reject) =>
    kit.init({ app_id: appId, app_key: appKey }, resolve, reject),
  );
  const call: OkCall = (method, parameters = {}) =>
    okAnswer((answer) => kit.REST.call(method, parameters, answer));
  const dialogs = openDialogs();
  const back = location.href;

  return {
    ...nowhere,
    ...peopleOnOk(call),
    launch,
    ads: openVideos(kit, launch),
    async invite(text) {
      const state = JSON.stringify({ event: 'invite', status: 'ok' });
      await dialogs('invite', kit.Widgets.suggest(back, { comment: text, autosel: 100, state }));
    },
    async tell(friends, text) {
      const state = JSON.stringify({ event: 'suggest', status: 'ok' });
      const options = { comment: text, target: friends.join(','), target_only: 'on', state };
      await dialogs('suggest', kit.Widgets.suggest(back, options));
      return [...friends];
    },
    async post(post) {
      const attachment = JSON.stringify(okMediatopic(post));
      await dialogs('post', kit.Widgets.post(back, { attachment, silent: 'on' }));
    },
  };
}

/** How a dialog ended, where the page was opened by one on its way back. */
export function returnIn({ state, code, result, custom_args }: PageArguments): Return | null {
  if (!state) return result && !custom_args ? { type: 'post', isGood: true } : null;
  try {
    const { event, status } = JSON.parse(state) as { event?: string; status?: string };
    if (status !== 'ok') return null;
    if (event === 'suggest') return { type: 'suggest', isGood: code === 'OK' };
    return event === 'invite' ? { type: 'invite', isGood: true } : null;
  } catch {
    return null;
  }
}

/** One frame a dialog. Any window may send messages: only those of our own page in that very frame count. */
function openDialogs(): (dialog: Dialog, address: string) => Promise<unknown> {
  const answers = new Answers();
  const frames = new Map<Dialog, HTMLIFrameElement>();
  window.addEventListener('message', ({ data, origin, source }: MessageEvent<Return>) => {
    const frame = frames.get(data?.type);
    if (!frame || origin !== location.origin || source !== frame.contentWindow) return;
    frame.remove();
    frames.delete(data.type);
    answers.hear(data.type, data.isGood);
  });
  return (dialog, address) =>
    answers.to(dialog, () => {
      frames.get(dialog)?.remove();
      frames.set(dialog, openFrame(`${dialog}Frame`, address, 'white'));
    });
}

function openFrame(id: string, address: string, background: string): HTMLIFrameElement {
  const frame = document.createElement('iframe');
  frame.id = id;
  frame.allow = 'autoplay';
  frame.style.cssText = `position:absolute;top:0;left:0;width:100%;height:100%;border:0;z-index:100;background:${background}`;
  document.body.append(frame);
  frame.src = address;
  return frame;
}

/** The ads' frame lies hidden over the page. The player starts a video by a tap of his own: else it may not play. */
function openVideos(kit: Kit, { container }: PageArguments) {
  const address = kit.Widgets.videoAdv(null, { call_id: 1 });
  const frame = openFrame('advFrame', address, 'black');
  frame.hidden = true;
  const answers = new Answers();
  const order = (method: 'prepare' | 'show') =>
    answers.to(method, () => {
      const message = JSON.stringify({ method, arguments: ['midroll'] });
      frame.contentWindow?.postMessage(message, new URL(address, location.href).origin);
    });
  const started = answers.to('init', () => {});
  started.catch(() => {});
  window.addEventListener('message', ({ data, source }: MessageEvent) => {
    if (source !== frame.contentWindow) return;
    const { call, result } = messageIn(data);
    // On its way a video tells its steps by other codes.
    const isStep = result?.status === 'ok' && result.code && !['ready', 'complete'].includes(result.code);
    if (call && !isStep) answers.hear(call.method, result?.status === 'ok');
  });
  return openNetworkAds('OK', {
    rewarded: {
      async prepare() {
        if (container === 'true') throw new Error('No videos in a container');
        await started;
        await order('prepare');
      },
      async show() {
        await tapOnCover();
        frame.hidden = false;
        try {
          await order('show');
        } finally {
          frame.hidden = true;
        }
      },
    },
  });
}

function tapOnCover(): Promise<unknown> {
  const cover = document.createElement('button');
  cover.id = 'adsPlayBlock';
  cover.textContent = '▶';
  cover.style.cssText =
    'position:absolute;inset:0;width:100%;border:0;z-index:99;background:#000c;color:white;font-size:25vmin';
  document.body.append(cover);
  return new Promise((resolve) => cover.addEventListener('click', resolve, { once: true })).finally(() =>
    cover.remove(),
  );
}

function messageIn(data: unknown): AdMessage {
  try {
    return ((typeof data === 'string' ? JSON.parse(data) : data) ?? {}) as AdMessage;
  } catch {
    return {};
  }
}
