// The OK platform in its phone app, where dialogs and ads are web pages in frames over the game.
import { type PageArguments, pageArguments } from '../../rules/page-arguments.ts';
import { openNetworkAds } from '../ads/network-ads.ts';
import { settings } from '../settings.ts';
import { Answers, withTimeout } from '../timeout.ts';
import { type Network, noNetwork } from './network.ts';
import { type OkAnswer, type OkCall, okAnswer, okMediatopic, peopleOnOk } from './ok-people.ts';

type Widget = (returnTo: string | null, options: object) => string;

interface Kit {
  init(
    app: { app_id: string; app_key: string },
    success: () => void,
    failure: (error: unknown) => void,
  ): void;
  REST: { call(method: string, parameters: Record<string, string>, answer: OkAnswer): void };
  /** Each returns the address of a dialog, which leads back to a page of ours when it ends. */
  Widgets: Record<'post' | 'suggest' | 'videoAdv', Widget>;
}

type Dialog = 'post' | 'invite' | 'suggest';
/** How a dialog ended. It leads back to a page of ours in its frame, which reports this to the outer page. */
interface Return {
  type: Dialog;
  isGood: boolean;
}

/** A message from the frame that shows ads. */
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
    // The outer page now removes the frame, with this page in it.
    return new Promise(() => {});
  }
  if (!kit) throw new Error('OKSDK not found');
  const { appId, appKey } = settings.ok;
  const app = { app_id: appId, app_key: appKey };
  await withTimeout('OK', new Promise<void>((resolve, reject) => kit.init(app, resolve, reject)));
  const call: OkCall = (method, parameters = {}) =>
    okAnswer((answer) => kit.REST.call(method, parameters, answer));
  const dialogs = openDialogs();
  const back = location.href;

  return {
    ...noNetwork,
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

/** Returns how a dialog ended, if that dialog has led back to this page; else null. */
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

/**
 * Opens each dialog in a frame. Any window may send messages: only those
 * of our own page in that very frame count.
 */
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

const OVER_ALL = 'position:absolute;top:0;left:0;width:100%;height:100%;border:0';

function openFrame(id: string, address: string, background: string): HTMLIFrameElement {
  const frame = document.createElement('iframe');
  frame.id = id;
  frame.allow = 'autoplay';
  frame.style.cssText = `${OVER_ALL};z-index:100;background:${background}`;
  document.body.append(frame);
  frame.src = address;
  return frame;
}

/**
 * Shows videos in a frame that is hidden between them. The player starts each one by
 * a tap, because it may not play otherwise.
 */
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
    // While a video plays, it reports its steps by other codes.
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
  cover.style.cssText = `${OVER_ALL};z-index:99;background:#000c;color:white;font-size:25vmin`;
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
