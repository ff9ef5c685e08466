// Asks our server for the player's save. In the VK edition the server keeps it, and is told of each change; in the
// phone app it has a copy, for players who have signed in to VK.
import { attempt } from '../kit/outside/attempt.ts';
import { askServer, type Query, signature } from '../kit/outside/score-server.ts';
import { settings } from '../kit/outside/settings.ts';
import { Store } from '../kit/page/store.ts';
import type { PageArguments } from '../kit/rules/page-arguments.ts';
import { GameData, type SaveServer, type SaveTexts } from './save.ts';

/** An owned item in the server's record. "1-0.5-2.": item 1 without upgrades, item 5 with two. */
const OWNED = /([1-6])-(\d)/g;

/** Without these numbers, a record is damaged. */
const COUNTS = ['round', 'score', 'gold', 'kitty'];

/** Returns what the server has stored for the player, or null if it doesn't know them. */
async function keptFor(viewer_id: string, proof: Query = {}): Promise<SaveTexts | null> {
  const query = { method: 'getDataFromDB', viewer_id, platform: 'vk', ...proof };
  const [record] = await askServer<Record<string, unknown>[]>(settings.scores.catRescue.server, query);
  if (!record) return null;
  const kept = Object.entries(record).map(([key, value]) => [key, String(value)]);
  const items = [...String(record.item).matchAll(OWNED)].map(([, item, level]) => [`item${item}`, level!]);
  return { ...Object.fromEntries([...kept, ...items]), soc_id: viewer_id };
}

export async function openServerSave({ viewer_id = '', auth_key = '' }: PageArguments): Promise<GameData> {
  const { server, signingKey } = settings.scores.catRescue;
  const ask = <Response>(method: string, signed: Query | null, more: Query = {}): Promise<Response> => {
    const proof = signed && { key: signature(signingKey, viewer_id, ...Object.values(signed)) };
    return askServer(server, { method, viewer_id, ...signed, ...more, ...proof, auth_key });
  };
  const kept = await keptFor(viewer_id, { auth_key });
  if (!kept) throw new Error('The score server knows no such player');
  const shelf = new Map(Object.entries(kept));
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

/**
 * Compares the device's save with the server's copy. Returns the copy if that is ahead; otherwise the server gets a new
 * one. Fails if the copy doesn't come or can't be read: the server then keeps it as it is.
 */
export async function shareSave(player: string, data: GameData): Promise<SaveTexts | null> {
  const copy = await keptFor(player);
  if (copy && !COUNTS.every((key) => /^\d+$/.test(copy[key] ?? '')))
    throw new Error('The server’s copy is damaged');
  if (copy && data.isBehind(copy)) return copy;
  const { server, signingKey } = settings.scores.catRescue;
  const { record } = data;
  const key = signature(signingKey, player, record.score ?? '0');
  attempt(() => askServer(server, { method: 'save', viewer_id: player, ...record, key }));
  return null;
}
