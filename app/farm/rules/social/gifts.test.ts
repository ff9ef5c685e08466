import { expect, test, vi } from 'vitest';
import { TestFarm } from '../test-farm.ts';
import { HOUR } from '../time-display.ts';

test('three gifts are taken one by one, and come back together', () => {
  const farm = new TestFarm().start();
  const { social, ui } = farm.game;
  const open = ({ blanks }: Pick<typeof social.socialRewards.state, 'blanks'>) =>
    blanks.map(({ received }) => !received);
  ui.uiSocials.actionIconTap();
  for (const slot of [0, 0]) social.socialRewards.actionRewardTap('blank', slot);
  expect([ui.uiIndicators.state.diamonds, social.socialRewards.state.timeoutString]).toEqual([3, '22h 0m']);
  const later = farm.tick(1).return(21 * HOUR);
  later.game.social.socialRewards.actionRewardTap('blank', 1);
  expect([later.game.ui.uiIndicators.state.diamonds, open(later.game.social.socialRewards.state)]).toEqual([
    6,
    [false, false, true],
  ]);
  expect(later.game.social.socialRewards.state.timeoutString).toBe('0h 59m');
  const last = later
    .tick(1)
    .return(2 * HOUR)
    .tick(1).game.social.socialRewards.state;
  expect([open(last), last.timeout]).toEqual([[true, true, true], 0]);
});

test('the farm girl asks before she lets the player go to the hub', () => {
  const farm = new TestFarm().start();
  const { popup, ui } = farm.game;
  ui.uiTests.actionTap();
  popup.popupBubbles.actionTapClose();
  popup.popupBubbles.actionTapSuper();
  expect([farm.callsTo('leave'), popup.popupGirls.state.active]).toEqual([[], false]);
  ui.uiTests.actionTap();
  popup.popupBubbles.actionTapSuper();
  expect(farm.callsTo('leave')).toHaveLength(1);
});

test('in a network the player’s friends give gems, too, once they have been told of a gift', async () => {
  const friends = [
    { id: 'Ben', avatar: '' },
    { id: 'Ann', avatar: '' },
  ];
  const heard = vi.fn(async (friend: string) => {
    if (!friend) throw new Error('He thinks better of it');
    return ['Ben', 'Ann'];
  });
  const farm = new TestFarm({ social: { friends, tellsOfGifts: true, showNotification: heard } }).start();
  const { social, ui } = farm.game;
  social.socialRewards.actionRewardTap('blank', 2);
  social.socialRewards.actionRewardTap('friend', 0);
  await vi.waitFor(() => expect(ui.uiIndicators.state.diamonds).toBe(20));
  const { state } = farm.return(0, { social: { friends: friends.slice(1) } }).game.social.socialRewards;
  expect(state.friends).toMatchObject([{ id: 'Ann', received: true }]);
});

test('the farm girl greets a new player by name, and pays once for permission to send messages', async () => {
  const openMessagesPermission = vi.fn(async () => {});
  const social = { sendsMessages: true, firstName: 'Аня', openMessagesPermission };
  const farm = new TestFarm({ social }).start().wait(500);
  const { popup, ui } = farm.game;
  expect(farm.callsTo('popup.popupBubbles.goGetMessages')).toEqual([
    'popup.popupBubbles.goGetMessages("Аня")',
  ]);
  for (const _ of [1, 2]) popup.popupBubbles.actionTapSuper();
  await vi.waitFor(() => expect(popup.popupBubbles.state.active).toBe(false));
  farm.wait(200);
  expect([ui.uiIndicators.state.diamonds, farm.callsTo('leave')]).toEqual([10, []]);
});

test('a new level is shared while its box is ticked', () => {
  const sharePost = vi.fn();
  const farm = new TestFarm({ social: { sharesLevels: true, sharePost } }).start();
  const { popupLevels } = farm.game.popup;
  for (const ticked of [true, false]) {
    if (!ticked) popupLevels.actionTapCheck();
    popupLevels.showLevelPopup(3);
    popupLevels.actionTapOk();
    farm.wait(4000);
  }
  expect(sharePost.mock.calls).toEqual([[{ kind: 'level', level: 1, total: '0' }]]);
});
