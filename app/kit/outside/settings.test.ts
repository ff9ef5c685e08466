// Tests that each system gets its own settings.
import { afterEach, expect, test, vi } from 'vitest';
import file from '../../../settings.json';

afterEach(() => vi.unstubAllGlobals());

const units = { interstitial: '1', rewarded: '2' };
const maker = { sdkKey: 'sample: key' };
const SETTINGS = {
  ...file,
  ads: { appLovinMax: { ...maker, ...units }, ironSource: { appKey: 'key' } },
  links: { ...file.links, store: 'market://details?id=app.pelkora', privacy: 'https://policy' },
  iPhone: { ads: { appLovinMax: { ...units, rewarded: '3' } }, links: { store: '' } },
};

test.each([
  { system: 'Linux; Android 14', rewarded: '2', store: SETTINGS.links.store },
  { system: 'iPhone; CPU iPhone OS 18_5 like Mac OS X', rewarded: '3', store: '' },
])('$system: ads and the store are its own, all else is shared', async ({ system, rewarded, store }) => {
  vi.doMock('../../../settings.json', () => ({ default: SETTINGS }));
  vi.stubGlobal('navigator', { userAgent: `Mozilla/5.0 (${system})` });
  vi.resetModules();
  const { ads, links } = (await import('./settings.ts')).settings;
  expect(ads).toEqual({
    appLovinMax: { sdkKey: 'key', interstitial: '1', rewarded },
    ironSource: { appKey: 'key' },
  });
  expect([links.store, links.privacy]).toEqual([store, 'https://policy']);
});
