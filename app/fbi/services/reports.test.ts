import { afterAll, expect, test, vi } from 'vitest';
import { settings } from '../../kit/outside/settings.ts';
import type { Shell } from '../../kit/outside/shell/shell.ts';

vi.stubGlobal('location', { search: '?platform=android' });
vi.stubGlobal('window', globalThis);
const fetched = vi.fn(async (_address: string) => Response.json({ response: [{ uid: 17 }] }));
vi.stubGlobal('fetch', fetched);
afterAll(() => {
  settings.tracking.brainTeaser = '';
  vi.unstubAllGlobals();
});

const shell = { deviceId: async () => 'phone 1' } as Shell;

test('nothing is sent to a tracking server without https', async () => {
  const { startReports } = await import('./reports.ts');
  settings.tracking.brainTeaser = 'http://track.example';
  await startReports({ shell, analytics: { report() {} } });
  expect(fetched).not.toHaveBeenCalled();
});

test('the tracking server gets nothing before it has answered the login', async () => {
  const { startReports, track } = await import('./reports.ts');
  settings.tracking.brainTeaser = 'https://track.example';
  const solved = { method: 'lvls', lvl: 3, life: 0, tips: 2 } as const;
  const login = startReports({ shell, analytics: { report() {} } });
  track(solved);
  await login;
  track(solved);
  expect(fetched.mock.calls.map(([address]) => address)).toEqual([
    'https://track.example/api/track.php?method=login&uuid=phone+1&platform=and&lang=en',
    'https://track.example/api/track.php?method=lvls&uid=17&lvl=3&life=0&tips=2',
  ]);
});
