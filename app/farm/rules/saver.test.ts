import { expect, test } from 'vitest';
import { launchDataSaver } from './saver.ts';
import { TestFarm } from './test-farm.ts';

function opened() {
  const farm = new TestFarm();
  const page = { focus: true, refuses: false, kept: [] as number[], reloads: 0 };
  launchDataSaver(farm.game, {
    hasFocus: () => page.focus,
    keep: ({ version }) => !page.refuses && page.kept.push(version) > 0,
    reload: () => page.reloads++,
  });
  return { farm, page };
}

test('the farm is saved once a second, but not while nobody looks at it', () => {
  const { farm, page } = opened();
  const start = farm.now;
  farm.tick(3);
  page.focus = false;
  farm.tick(4);
  page.focus = true;
  farm.tick(1);
  expect(page.kept.map((at) => at - start)).toEqual([1000, 2000, 3000, 8000]);
});

test.each([
  { seconds: 60, sleeps: true },
  { seconds: 3600, sleeps: true },
  { seconds: 3600, sleeps: false },
])('a video pays after $seconds s, page asleep: $sleeps; gems and time away are saved', (video) => {
  const { farm, page } = opened();
  farm.start().tick(1);
  farm.game.ads.launchRewarded(() => farm.game.ui.uiIndicators.addDiamonds(7));
  page.focus = false;
  if (video.sleeps) farm.now += 1000 * video.seconds;
  else farm.tick(video.seconds);
  farm.endVideo(true);
  expect(page.kept).toHaveLength(2);
  const { popup, ui } = farm.return(0).game;
  expect(ui.uiIndicators.state.diamonds).toBe(7);
  expect(popup.popupOfflines.state.offlineTime).toBeGreaterThanOrEqual(1000 * (video.seconds - 1));
});

test.each([
  { seconds: 300, reloads: 0 },
  { seconds: 301, reloads: 1 },
])('coming back after $seconds s reloads the page $reloads times', ({ seconds, reloads }) => {
  const { farm, page } = opened();
  farm.tick(1);
  page.focus = false;
  farm.tick(seconds);
  page.focus = true;
  farm.tick(2);
  expect(page.reloads).toBe(reloads);
  expect(page.kept).toHaveLength(reloads ? 1 : 3);
});

test.each([
  { wakes: 'at once', focus: true },
  { wakes: 'before it is looked at', focus: false },
])('a page that was put to sleep and wakes $wakes notices, and does not save', ({ focus }) => {
  const { farm, page } = opened();
  farm.tick(1);
  farm.now += 3_600_000;
  page.focus = focus;
  farm.tick(1);
  page.focus = true;
  farm.tick(1);
  expect(page).toMatchObject({ reloads: 1, kept: [expect.any(Number)] });
});

test('if the device refuses to store the farm, the page never reloads: the farm would be lost', () => {
  const { farm, page } = opened();
  page.refuses = true;
  farm.tick(1);
  farm.now += 3_600_000;
  farm.tick(2);
  expect(page.reloads).toBe(0);
});
