// Opens the save of the VK edition: our server keeps it, sends it once, and is told of each change.
import { attempt } from '../kit/outside/attempt.ts';
import { askServer, type Query, signature } from '../kit/outside/score-server.ts';
import { settings } from '../kit/outside/settings.ts';
import { Store } from '../kit/page/store.ts';
import type { PageArguments } from '../kit/rules/page-arguments.ts';
import { GameData, type SaveServer } from './save.ts';

/** An owned item in the server's record. "1-0.5-2.": item 1 without upgrades, item 5 with two. */
const OWNED = /([1-6])-(\d)/g;

export async function openServerSave({ viewer_id = '', auth_key = '' }: PageArguments): Promise<GameData> {
  const { server, signingKey } = settings.scores.catRescue;
  const ask = <Response>(method: string, signed: Query | null, more: Query = {}): Promise<Response> => {
    const proof = signed && { key: signature(signingKey, viewer_id, ...Object.values(signed)) };
    return askServer(server, { method, viewer_id, ...signed, ...more, ...proof, auth_key });
  };
  const [record] = await ask<Record<string, unknown>[]>('getDataFromDB', null, { platform: 'vk' });
  if (!record) throw new Error('The score server knows no such player');
  const shelf = new Map([['soc_id', viewer_id]]);
  for (const [key, value] of Object.entries(record)) shelf.set(key, String(value));
  for (const [, item, level] of String(record.item).matchAll(OWNED)) shelf.set(`item${item}`, level!);
  const store = new Store(() => ({
    getItem: (key) => shelf.get(key) ?? null,
    setItem: (key, text) => void shelf.set(key, text),
  }));
  const keeper: SaveServer = {
    tell: (...deed) => attempt(() => ask(...deed)),
    async sunduk() {
      const [found] = await ask<Awaited<ReturnType<SaveServer['sunduk']>>[]>('sunduk', null);
      return { ...found!, prize: Number(found!.prize) };
    },
  };
  return new GameData(store, Date.now, Math.random, keeper);
}
