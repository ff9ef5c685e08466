import { md5 } from 'js-md5';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { settings } from '../kit/outside/settings.ts';
import { Store } from '../kit/page/store.ts';
import { GameData } from './save.ts';
import { openServerSave, shareSave } from './server-save.ts';

const kept = {
  gold: '900',
  score: '70',
  kitty: '120',
  round: '4',
  mission: '0.1',
  item: '1-0.5-2.',
  obuv: '1',
};
let replies: Record<string, unknown>;
let asked: Record<string, string>[];

beforeEach(() => {
  asked = [];
  replies = { getDataFromDB: [kept], sunduk: [{ prize: '25', next_time: '2100-01-01 00:00:00' }] };
  Object.assign(settings.scores.catRescue, { server: 'https://scores.example', signingKey: 'abc' });
  vi.stubGlobal('fetch', async (address: string) => {
    const query = Object.fromEntries(new URL(address).searchParams);
    asked.push(query);
    const response = replies[query.method!];
    return new Response(JSON.stringify({ response }), { status: response ? 200 : 500 });
  });
  vi.spyOn(console, 'info').mockReturnValue();
});
afterEach(() => vi.unstubAllGlobals());

const open = () => openServerSave({ viewer_id: '7', auth_key: 'k' });

test('on VK the server keeps the save, and hears what the player does with it', async () => {
  const data = await open();
  expect(data).toMatchObject({ gold: 900, score: 70, kitty: 120, obuv: 1, itemsArr: { 1: 0, 2: -1, 5: 2 } });
  expect(data.grade(1)).toBe(true);
  data.putScore({ score: 90, kittens: 6, bombs: 1, bonusGold: true, bonusTime: false } as never);
  expect(asked).toEqual([
    { method: 'getDataFromDB', viewer_id: '7', platform: 'vk', auth_key: 'k' },
    { method: 'grade', viewer_id: '7', item: '1', key: md5('71abc'), auth_key: 'k' },
    {
      method: 'putScore',
      viewer_id: '7',
      score: '90',
      old_score: '70',
      gold: '850',
      kitty: '6',
      bonus_time: '0',
      bonus_gold: '1',
      bomb: '1',
      round: '4',
      key: md5('790708506011abc'),
      auth_key: 'k',
    },
  ]);
});

test('the server fills the chest, which stays shut while the server does not answer', async () => {
  replies.getDataFromDB = [{ ...kept, sunduk_count: '1' }];
  const data = await open();
  expect(await data.sunduk()).toEqual({ coins: 25 });
  expect([data.gold, await data.sunduk()]).toEqual([925, null]);
  replies.sunduk = undefined;
  const other = await open();
  expect([await other.sunduk(), other.sundukWait(), other.sunduk_count]).toEqual([null, 0, 1]);
});

test('the first chest lends the magnet, whatever the server puts into it', async () => {
  const data = await open();
  expect([await data.sunduk(), data.gold]).toEqual([{ item: 6 }, 900]);
});

function onDevice(device: Record<string, string>) {
  const shelf = new Map(Object.entries(device));
  const store = new Store(() => ({
    getItem: (key) => shelf.get(key) ?? null,
    setItem: (key, text) => void shelf.set(key, text),
  }));
  return { shelf, data: new GameData(store) };
}

test.each([
  ['the server has more rounds', { round: '3', item4: '5' }, [kept], 'server'],
  ['both have the same', { round: '4' }, [kept], 'device'],
  ['the device has more', { round: '5' }, [kept], 'device'],
  ['the server knows no such player', { round: '0' }, [], 'device'],
  ["the server's save is damaged", { round: '3' }, [{ ...kept, gold: null }], 'neither'],
  ['the server does not answer', { round: '3' }, undefined, 'neither'],
])('signed in to VK on the phone, when %s', async (_, own, answer, goesOn) => {
  replies = { getDataFromDB: answer, save: 'ok' };
  const device = { soc_id: '0', gold: '33', item: 'false', last_login: '2024-03-05 07:09:02', ...own };
  const { shelf, data } = onDevice(device);
  const copy = await shareSave('7', data).catch(() => null);
  const sent = asked.filter(({ method }) => method === 'save').map(({ round, gold }) => ({ round, gold }));
  expect(sent).toEqual(goesOn === 'device' ? [{ round: own.round, gold: '33' }] : []);
  expect(Boolean(copy)).toBe(goesOn === 'server');
  if (copy)
    expect(data.giveWayTo(copy)).toMatchObject({
      gold: 900,
      round: 4,
      obuv: 1,
      itemsArr: { 1: 0, 4: -1, 5: 2 },
    });
  else expect(Object.fromEntries(shelf)).toEqual(device);
});

test('the server’s copy has an item that was bought since the last round', async () => {
  replies = { getDataFromDB: [], save: 'ok' };
  const { data } = onDevice({ soc_id: '0', gold: '5000', item: 'false' });
  data.buyitem(5);
  await shareSave('7', data);
  expect(asked.at(-1)).toMatchObject({ method: 'save', item: '5-0' });
});

test('players who share a device have a save each, and the first one takes over what was there', () => {
  const { data } = onDevice({ soc_id: '0', round: '9', gold: '33' });
  const first = data.switchPlayer('7');
  const second = first.switchPlayer('8');
  expect([first.gold, second.gold, second.round]).toEqual([33, 500, 0]);
  second.viralCallback();
  const back = second.switchPlayer('7');
  expect([back.gold, back.round, back.switchPlayer('8').gold]).toEqual([33, 9, 700]);
});
