import { expect, test } from 'vitest';
import { Clock } from '../../kit/rules/clock.ts';
import { Talk } from './talk.ts';

test.each([
  // a line, the one that begins 120 ms later, and when whoever waits for either of them goes on
  ['Time flies', 'Stop', 550],
  ['Stop', 'Time flies', 670],
])('"%s" goes silent as "%s" begins, but takes its time all the same', (older, newer, end) => {
  const written: string[] = [];
  const write = (text: string) => written.push(text);
  const ignore = () => {};
  const bubble = { write, beat: ignore, fadeIn: ignore, small: ignore, hide: ignore, askYesNo: ignore };
  const clock = new Clock();
  const talk = new Talk({ host: { play: ignore }, bubble }, clock, ignore);

  let now = 0;
  const pass = (milliseconds: number) => {
    for (const until = now + milliseconds; now < until; clock.advance(10)) now += 10;
  };
  const said: Record<string, number> = {};
  function* speak(line: string) {
    yield* talk.say('hostHi', line);
    said[line] = now;
  }
  clock.play(speak(older));
  pass(120);
  clock.play(speak(newer));
  pass(1000);

  const letters = Array.from(newer, (_, i) => newer.slice(0, i + 1));
  expect(written).toEqual([older.slice(0, 1), older.slice(0, 2), ...letters, newer]);
  expect(said).toEqual({ [older]: end, [newer]: end });
});
