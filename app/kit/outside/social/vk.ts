// The VK platform through the kit that its pages bring along.
import { pageArguments } from '../../rules/page-arguments.ts';
import { openNetworkAds, type Spot } from '../ads/network-ads.ts';
import { Answers, withTimeout } from '../timeout.ts';
import { type Network, noNetwork } from './network.ts';
import { groupsOnVk, peopleOnVk, type VkCall, type VkGroups } from './vk-people.ts';
import { vkVideos } from './vk-videos.ts';

interface Kit {
  init(success: () => void, failure: () => void, version: string): void;
  api(
    method: string,
    parameters: Record<string, string | number>,
    answer: (reply: { response?: unknown; error?: unknown }) => void,
  ): void;
  callMethod(method: string, ...parameters: (string | number)[]): void;
  addCallback(event: string, listener: (result?: unknown) => void): void;
}

export interface VkPlan {
  /** Version of the server's methods, which differ a little from one to the next. */
  version: string;
  /** Whether the page is in VK's own phone app, which has other dialogs and no videos. */
  isDirect?: boolean;
  /** How VK's site shows an interstitial, for a game that has some there. */
  interstitial?: Spot;
  /** Marks the game's invitations, so that we can count the players who come by them. */
  requestKey?: string;
}

/** Events that end a dialog, on the web or in the phone app. Without `isGood`, the reported result counts. */
const BOXES: [event: string, box: 'tell' | 'invite', isGood?: boolean][] = [
  ['onRequestSuccess', 'tell', true],
  ['onRequestCancel', 'tell', false],
  ['onRequestFail', 'tell', false],
  ['onRequestBoxDone', 'tell'],
  ['onInviteBoxDone', 'invite', true],
];

export async function openVk(plan: VkPlan): Promise<Network & VkGroups> {
  const { version, isDirect = false, interstitial, requestKey } = plan;
  const kit = (globalThis as { VK?: Kit }).VK;
  if (!kit) throw new Error('VK not found');
  const launch = pageArguments(location.search, '+');
  const { viewer_id = '' } = launch;
  const marks = requestKey ? [requestKey] : [];
  await withTimeout(
    'VK',
    new Promise<void>((resolve, reject) => kit.init(resolve, () => reject('init'), version)),
  );

  const call: VkCall = (method, parameters = {}) =>
    withTimeout(
      `VK's ${method}`,
      new Promise((resolve, reject) =>
        kit.api(method, { ...parameters, v: version }, ({ response, error }) =>
          error ? reject(error) : resolve(response as never),
        ),
      ),
    );
  const answers = new Answers();
  for (const [event, box, isGood] of BOXES) {
    kit.addCallback(event, (result) => answers.hear(box, isGood ?? result === 'success'));
  }

  return {
    ...noNetwork,
    ...peopleOnVk(call, viewer_id),
    ...groupsOnVk(call, viewer_id),
    launch,
    ads: openNetworkAds('VK', isDirect ? {} : { rewarded: vkVideos(launch), interstitial }),
    async invite(text, friend) {
      if (friend) kit.callMethod('showRequestBox', Number(friend), text, ...marks);
      else if (isDirect) await answers.to('invite', () => kit.callMethod('showInviteBox'));
      else kit.callMethod('showInviteBox');
    },
    /** VK takes one friend at a time: the last one gets the message. */
    async tell(friends, text) {
      const friend = friends.at(-1)!;
      await answers.to('tell', () => kit.callMethod('showRequestBox', Number(friend), text));
      return [friend];
    },
    async post({ text, picture }) {
      if (isDirect) kit.callMethod('showShareBox', text, picture, 'wall');
      else await call('wall.post', { message: text, attachments: picture });
    },
    showLeaderboard: (score) => kit.callMethod('showLeaderboardBox', score),
  };
}
