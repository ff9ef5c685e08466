// Source, not a build's output: opens the match-3 for its developers, in a frame on the OK network.
import { settings } from '../../../kit/outside/settings.ts';
import { meetTester } from './tester.ts';

/** Our web counter. It is only there if the frame around the page brings it. */
interface Counter {
  (order: 'create', trackingId: string): void;
  (order: 'send', hit: { eventCategory: string; eventAction: string; eventLabel: string }): void;
}

const viewer = meetTester();
const { ga: counter } = globalThis as { ga?: Counter };
const now = new Date();
const time = [now.getHours(), now.getMinutes(), now.getSeconds()].join(':');
counter?.('create', settings.analytics.webCounter.trackingId);
counter?.('send', { eventCategory: viewer, eventAction: '1. RunGame:0', eventLabel: `Time = ${time}` });
await import('../../main.ts');
