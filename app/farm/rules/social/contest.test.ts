import { expect, test } from 'vitest';
import { TestFarm } from '../test-farm.ts';
import { newsOf } from './contest.ts';

const DAY = 86_400_000;
const start = Date.parse('2027-03-01');
const contest = {
  rounds: [{ start: '2027-03-01', end: '2027-03-08', finish: '2027-03-15', winners: ['7'] }],
  terms: '',
  player: '7',
  isInvited: false,
};

test.each([
  [-1, {}, null],
  [0, {}, 'goYandexLand'],
  [7, {}, 'goYandexWin'],
  [7, { player: '8' }, null],
  [14, {}, null],
  [14, { isInvited: true }, 'goYandexLand'],
])('%i days into a contest, a player with %o hears %s', (days, change, news) => {
  expect(newsOf({ ...contest, ...change }, start + days * DAY)).toBe(news);
});

test('the farm girl tells of a contest once, and a rainbow takes part in it', () => {
  const farm = new TestFarm({ now: start, social: { contest } });
  const { popup, task, tutorial, ui } = farm.game;
  Object.assign(tutorial.tutorialSteps.state, { complete: true, step: 11 });
  task.taskMegas.state.tasksList.fill(1);
  farm.start().wait(500);
  for (const _ of [1, 2]) {
    ui.uiSocials.actionIconTap();
    ui.uiCloses.actionClose();
    farm.wait(500);
    popup.popupBubbles.actionTapSuper();
  }
  expect(farm.callsTo('popup.popupBubbles.goYandexLand')).toHaveLength(1);
  expect([popup.popupBubbles.state.active, farm.callsTo('leave')]).toEqual([false, []]);
  task.taskMegas.actionRainbowButtonTap();
  expect(farm.callsTo('analytics.trackEvent("yandexMiniGo"')).toEqual([
    'analytics.trackEvent("yandexMiniGo",{"uid":"7"})',
  ]);
});
