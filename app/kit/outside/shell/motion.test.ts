import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openMotion } from './motion.ts';

let phone: EventTarget;
beforeEach(() => {
  phone = new EventTarget();
  vi.stubGlobal('window', phone);
  vi.stubGlobal('navigator', { userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_5 like Mac OS X)' });
  vi.useFakeTimers();
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

const move = (x: number | null, y: number | null, z: number | null) =>
  phone.dispatchEvent(
    Object.assign(new Event('devicemotion'), { accelerationIncludingGravity: { x, y, z } }),
  );

test('a listener hears how the phone is held, until it is removed', () => {
  const heard = vi.fn();
  const end = openMotion().onMotion(heard);
  move(null, null, null);
  move(3, 0, -9);
  end();
  move(0, 0, -9.8);
  expect(heard.mock.calls).toEqual([[{ x: -3, y: 0, z: 9 }]]);
});

test('a shake is told once', () => {
  const shaken = vi.fn();
  openMotion().onShake(shaken, { timeout: 100 });
  vi.advanceTimersByTime(101);
  for (const jump of [0, 20, -20, 20]) move(jump, jump, 0);
  expect(shaken).toHaveBeenCalledOnce();
});

test('on an iPhone the next tap asks the player, once; the end of a swipe can not', async () => {
  const requestPermission = vi.fn(async () => 'denied').mockRejectedValueOnce(new Error('No tap'));
  vi.stubGlobal('DeviceMotionEvent', { requestPermission });
  const { askForMotion, expectsMotion, onMotion } = openMotion();
  askForMotion();
  onMotion(() => {});
  for (const [asked, isExpected] of [
    [0, true],
    [1, true],
    [2, false],
    [2, false],
  ] as const) {
    expect(requestPermission).toHaveBeenCalledTimes(asked);
    expect(expectsMotion()).toBe(isExpected);
    phone.dispatchEvent(new Event('touchend'));
    await vi.advanceTimersByTimeAsync(0);
  }
});
