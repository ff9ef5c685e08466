import { afterEach, expect, test, vi } from 'vitest';
import type { Vk } from '../kit/outside/vk.ts';
import { GlobalSettings } from './session.ts';
import { Social } from './social.ts';

afterEach(() => vi.unstubAllGlobals());

test('only inside VK does the player get a profile', () => {
  const api = vi.fn<Vk['api']>((_method, _parameters, answer) =>
    answer({ response: [{ id: 7, first_name: 'Аня', last_name: 'Лис', photo_50: 's', photo_100: 'l' }] }),
  );
  vi.stubGlobal('VK', { init: (success: () => void) => success(), api });
  vi.stubGlobal('location', { search: '?viewer_id=7' });
  Social.init();
  expect(api).not.toHaveBeenCalled();
  GlobalSettings.platform = 'vk';
  Social.init();
  expect(api.mock.calls[0]?.slice(0, 2)).toEqual([
    'users.get',
    { user_ids: '7', fields: 'photo_50, photo_100', https: 1, test_mode: 1, v: '5.64' },
  ]);
  expect(Social).toMatchObject({ uid: '7', first_name: 'Аня', ready: true });
});
