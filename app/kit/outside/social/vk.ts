// The VK platform through the kit that its pages bring along.
import { pageArguments } from '../../rules/page-arguments.ts';
import { openNetworkAds } from '../ads/network-ads.ts';
import { Answers, replyOf } from '../replies.ts';
import { type Network, nowhere } from './network.ts';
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
  /** Of the platform's server: the methods differ a little from one to the next. */
  version: string;
  /** In the platform's own phone app, which has other boxes and no videos. */
  isDirect?: boolean;
  /** Marks the game's invitations, so that the makers can count who comes by them. */
  requestKey?: string;
}

/** How the boxes of the web and of the phone app end. */
const BOXES: [event: string, box: 'tell' | 'invite', isGood?: boolean][] = [
  ['onRequestSuccess', 'tell', true],
  ['onRequestCancel', 'tell', false],
  ['onRequestFail', 'tell', false],
  ['onRequestBoxDone', 'tell'],
  ['onInviteBoxDone', 'invite', true],
];

export async function openVk({ version, isDirect = false, requestKey }: VkPlan): Promise<Network & VkGroups> {
  const kit = (globalThis as { VK?: Kit }).VK;
  if (!kit) throw new Error('VK not found');
  const launch = pageArguments(location.search, '+');
  const { viewer_id = '' } = launch;
  const marks = requestKey ? [requestKey] : [];
  await replyOf<void>('VK', (resolve, reject) => kit.init(resolve, () => reject('init'), version));

  const call: VkCall = (method, parameters = {}) =>
    replyOf(`VK's ${method}`, (resolve, reject) =>
      kit.api(method, { ...parameters, v: version }, ({ response, error }) =>
        error ? reject(error) : resolve(response as never),
      ),
    );
  const answers = new Answers();
  for (const [event, box, isGood] of BOXES) {
    kit.addCallback(event, (result) => answers.hear(box, isGood ?? result === 'success'));
  }

  return {
    ...nowhere,
    ...peopleOnVk(call, viewer_id),
    ...groupsOnVk(call, viewer_id),
    launch,
    ads: openNetworkAds('VK', isDirect ? {} : { rewarded: vkVideos(launch) }),
    async invite(text, friend) {
      if (friend) kit.callMethod('showRequestBox', Number(friend), text, ...marks);
      else if (isDirect) await answers.to('invite', () => kit.callMethod('showInviteBox'));
      else kit.callMethod('showInviteBox');
    },
    /** One friend at a time: the last one. */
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
