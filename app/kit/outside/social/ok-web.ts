// The OK platform with the game in a frame of OK's own page: on the web, and in a phone's browser.
import { pageArguments } from '../../rules/page-arguments.ts';
import { openNetworkAds } from '../ads/network-ads.ts';
import { attempt } from '../attempt.ts';
import { settings } from '../settings.ts';
import { Answers, withTimeout } from '../timeout.ts';
import { type Network, noNetwork } from './network.ts';
import { type OkAnswer, type OkCall, okAnswer, okMediatopic, peopleOnOk } from './ok-people.ts';

interface Kit {
  init(server: string, connection: string, success: () => void, failure: (error: unknown) => void): void;
  Client: { call(request: Record<string, string>, answer: OkAnswer): void };
  UI: {
    getPageInfo(): void;
    setWindowSize(width: number, height: number): void;
    scrollTo(x: number, y: number): void;
    showInvite(text: string, parameters: string | null, friends: string | null): void;
    showNotification(text: string, parameters: string | null, friends: string | null): void;
    showPermissions(permissions: string[]): void;
    postMediatopic(attachment: object, status: boolean): void;
  };
  invokeUIMethod(method: 'prepareMidroll' | 'showMidroll' | 'showAd' | 'requestFullscreen'): void;
}

/**
 * Globals of OK's kit: `FAPI` is the kit itself, which calls our `API_callback` with
 * the result of each request to OK's page.
 */
const outside = globalThis as {
  FAPI?: Kit;
  API_callback?: (method: string, result: string, data: string) => void;
  /** Only in the platform's phone app. */
  OKApp?: { suggestDesktopIcon?(): void };
};

export interface OkWebPlan {
  /** Whether the game runs in a phone's browser, where its frame fills the screen. */
  isOnPhone?: boolean;
  /** Whether interstitials are shown too, which bring the player no reward. */
  hasInterstitials?: boolean;
  /** Whether the dialog to invite friends opens with nobody chosen, as it always does on phones. */
  choosesNobody?: boolean;
}

/** Usual height of OK's page and of the game, and how far down that page the game begins, in pixels. */
const USUAL = { height: 800, top: 76 };

export async function openOkWeb({
  isOnPhone,
  hasInterstitials,
  choosesNobody = isOnPhone,
}: OkWebPlan = {}): Promise<Network> {
  const kit = outside.FAPI;
  if (!kit) throw new Error('FAPI not found');
  const launch = pageArguments(location.search, '+');
  const { api_server = '', apiconnection = '' } = launch;
  await withTimeout(
    'OK',
    new Promise<void>((resolve, reject) => kit.init(api_server, apiconnection, resolve, reject)),
  );

  const answers = new Answers();
  outside.API_callback = (method, result, data) => {
    const isLeft = method === 'showMidroll' && data && data !== 'complete';
    answers.hear(method, result === 'ok' && !isLeft, data);
  };
  const call: OkCall = (method, parameters = {}) =>
    okAnswer((answer) => kit.Client.call({ method, ...parameters }, answer));
  const ad = (method: Parameters<Kit['invokeUIMethod']>[0]) => () =>
    answers.to(method, () => kit.invokeUIMethod(method));

  /** If OK's page is lower than usual, makes the game as low as that page, and scrolls it into sight. */
  async function fitFrame(): Promise<void> {
    const info = await answers.to<string>('getPageInfo', () => kit!.UI.getPageInfo());
    const { innerWidth, innerHeight } = JSON.parse(info) as Record<'innerWidth' | 'innerHeight', number>;
    if (innerHeight >= USUAL.height) return;
    await answers.to('setWindowSize', () => kit!.UI.setWindowSize(innerWidth, innerHeight));
    kit!.UI.scrollTo(0, USUAL.top);
  }
  if (!isOnPhone) attempt(fitFrame);

  return {
    ...noNetwork,
    ...peopleOnOk(call),
    launch,
    ads: openNetworkAds('OK', {
      rewarded: { prepare: ad('prepareMidroll'), show: ad('showMidroll') },
      ...(hasInterstitials && { interstitial: { show: ad('showAd') } }),
    }),
    /** Unless the plan says otherwise, all friends are chosen when the dialog opens. */
    async invite(text, friend) {
      const chosen = friend ? [friend] : choosesNobody ? [] : await call<string[]>('friends.get');
      const box = answers.to('showInvite', () => kit.UI.showInvite(text, '', chosen.join(';') || null));
      // It doesn't matter whether the player invites anybody.
      await box.catch(() => {});
    },
    async tell(friends, text) {
      const chosen = friends.join(';') || null;
      const told = await answers.to('showNotification', () => kit.UI.showNotification(text, null, chosen));
      return String(told ?? '')
        .split(',')
        .filter(Boolean);
    },
    async post(post) {
      kit.UI.postMediatopic(okMediatopic(post), false);
    },
    async allowMessages() {
      await call('group.isMessagesAllowed', { gid: settings.ok.group });
      await answers.to('showPermissions', () => kit.UI.showPermissions(['BOT_API_INIT']));
    },
    goFullscreen() {
      if (launch.mob_platform === 'androidweb') kit.invokeUIMethod('requestFullscreen');
    },
    suggestShortcut: () => outside.OKApp?.suggestDesktopIcon?.(),
  };
}
