import { afterAll, expect, test, vi } from 'vitest';
import { settings } from '../kit/outside/settings.ts';
import { askGame } from './game-server.ts';

const { matchThree } = settings.scores;
const fetched = vi.fn(async () => Response.json({ level: 9 }));
vi.stubGlobal('fetch', fetched);
afterAll(() => {
  matchThree.server = '';
  vi.unstubAllGlobals();
});

test('session keys are sent only over https', async () => {
  const ask = () => askGame('ok/api', { session_key: 's' });
  for (const server of ['', 'http://game.example']) {
    matchThree.server = server;
    await expect(ask()).rejects.toThrow('No game server');
  }
  expect(fetched).not.toHaveBeenCalled();
  matchThree.server = 'https://game.example';
  expect(await ask()).toEqual({ level: 9 });
});
