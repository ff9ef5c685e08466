import { expect, test } from 'vitest';
import { Rehearsal } from '../rehearsal.ts';
import { HOUR } from '../time-display.ts';

test('three gifts are taken one by one, and come back together', () => {
  const farm = new Rehearsal().start();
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
  const farm = new Rehearsal().start();
  const { popup, ui } = farm.game;
  ui.uiTests.actionTap();
  popup.popupBubbles.actionTapClose();
  popup.popupBubbles.actionTapSuper();
  expect([farm.told('leave'), popup.popupGirls.state.active]).toEqual([[], false]);
  ui.uiTests.actionTap();
  popup.popupBubbles.actionTapSuper();
  expect(farm.told('leave')).toHaveLength(1);
});
