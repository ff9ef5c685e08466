// How an ad ends, whatever its service reports.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { AdEventType, AdKind } from './ads.ts';
import { openAdDesk } from './desk.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function openDesk(ready = true) {
  const desk = openAdDesk(
    'Applovin',
    () => ready,
    { interstitial() {}, rewarded() {} },
    () => {},
  );
  const rewards: string[] = [];
  desk.listen(({ type }) => type === 'reward' && rewards.push(type));
  const tell = (kind: AdKind, type: AdEventType) => desk.tell({ kind, type, name: type });
  return { desk, rewards, tell };
}

interface Case {
  /** The service's events, and the seconds between them. */
  told: readonly (AdEventType | number)[];
  kind?: AdKind;
  ready?: false;
  outcome: 'paid' | 'closed' | 'none';
  /** Seconds from the request until the outcome is known. */
  heard: number;
  /** Seconds from the request until the page is open again. */
  open: number;
}

test.each<Case>([
  { told: ['displayed', 20, 'reward', 5, 'hidden'], outcome: 'paid', heard: 20, open: 25 },
  { told: ['displayed', 20, 'hidden', 1, 'reward'], outcome: 'paid', heard: 21, open: 20 },
  { told: ['displayed', 20, 'hidden', 1, 'progress', 1, 'reward'], outcome: 'paid', heard: 22, open: 20 },
  { told: ['displayed', 4, 'hidden'], outcome: 'closed', heard: 5.5, open: 4 },
  { told: ['displayed', 4, 'hidden', 2, 'reward'], outcome: 'closed', heard: 5.5, open: 4 },
  { told: ['displayed', 4, 'clicked', 40, 'loaded'], outcome: 'closed', heard: 904, open: 124 },
  { told: ['displayed', 200, 'reward', 5, 'hidden'], outcome: 'paid', heard: 200, open: 120 },
  { told: ['displayed', 200, 'hidden'], outcome: 'closed', heard: 201.5, open: 120 },
  { told: [0.3, 'displayFailed'], outcome: 'none', heard: 0.3, open: 0.3 },
  { told: [], outcome: 'none', heard: 10, open: 10 },
  { told: ['loadFailed'], ready: false, outcome: 'none', heard: 0, open: 0 },
  { told: ['displayed', 6, 'hidden'], kind: 'interstitial', outcome: 'closed', heard: 6, open: 6 },
  {
    told: ['displayed', 6, 'reward', 1, 'hidden'],
    kind: 'interstitial',
    outcome: 'closed',
    heard: 7,
    open: 7,
  },
])('$told ends $outcome', async ({ told, kind = 'rewarded', ready, outcome, heard, open }) => {
  const { desk, rewards, tell } = openDesk(ready);
  const start = Date.now();
  const seconds = () => (Date.now() - start) / 1000;
  const ad = desk.show(kind);
  const ends = Promise.all([ad.outcome.then((how) => [how, seconds()]), ad.over.then(() => seconds())]);
  for (const step of told) {
    if (typeof step === 'number') await vi.advanceTimersByTimeAsync(step * 1000);
    else tell(kind, step);
  }
  await vi.advanceTimersByTimeAsync(1_000_000);
  expect(await ends).toEqual([[outcome, heard], open]);
  expect(rewards).toHaveLength(outcome === 'paid' ? 1 : 0);
});

test('a newer ad ends the one before it, and earns its own reward', async () => {
  const { desk, tell } = openDesk();
  const first = desk.show('rewarded');
  tell('rewarded', 'displayed');
  const second = desk.show('rewarded');
  expect(await first.outcome).toBe('closed');
  tell('rewarded', 'reward');
  expect(await second.outcome).toBe('paid');
});

test('an ad that never ends makes way when the player touches the page behind it', async () => {
  vi.stubGlobal('window', new EventTarget());
  const { desk, tell } = openDesk();
  const ad = desk.show('rewarded');
  tell('rewarded', 'displayed');
  await vi.advanceTimersByTimeAsync(130_000);
  window.dispatchEvent(new Event('pointerdown'));
  await vi.advanceTimersByTimeAsync(2000);
  expect(await Promise.race([ad.outcome, 'open'])).toBe('closed');
  vi.unstubAllGlobals();
});

test('while something covers the page, an ad that says nothing may still be playing', async () => {
  const page = { hidden: true };
  vi.stubGlobal('document', page);
  const { desk, tell } = openDesk();
  const { outcome } = desk.show('rewarded');
  await vi.advanceTimersByTimeAsync(60_000);
  tell('rewarded', 'reward');
  expect(await outcome).toBe('paid');
  vi.unstubAllGlobals();
});
