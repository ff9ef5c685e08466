// Our save server keeps the farms of players who come through OK and VK, as Base64 of their JSON.
import { attempt } from '../../kit/outside/attempt.ts';
import { askServer, type Query } from '../../kit/outside/score-server.ts';
import { settings } from '../../kit/outside/settings.ts';
import type { PageArguments } from '../../kit/rules/page-arguments.ts';
import { recordIn, textOf } from '../../kit/rules/record-text.ts';
import type { SaveEnvelope } from '../rules/record.ts';

export interface SaveServer {
  /** The player's id in the network. */
  readonly player: string;
  /** Returns the player's farm, or an empty record for a new player. */
  login(user_name: string): Promise<unknown>;
  putScore(farm: SaveEnvelope): void;
  /** On OK, reports that the player has agreed to get messages. On VK it does nothing. */
  allowSend(): void;
}

export function openSaveServer(platform: 'ok' | 'vk', launch: PageArguments): SaveServer {
  const { auth_sig = '', logged_user_id = '', session_key = '', refplace = '' } = launch;
  const { auth_key = '', viewer_id = '', referrer = '' } = launch;
  const proof: Query =
    platform === 'ok'
      ? { auth_sig, logged_user_id, platform, session_key }
      : { auth_key, platform, viewer_id };
  const source = platform === 'ok' ? refplace : referrer;
  const ask = <Response>(method: string, query: Query, body?: string) =>
    askServer<Response>(`${settings.scores.farm.server}/api/api.php`, { ...proof, method, ...query }, body);
  /** Points at the last save. VK's own leaderboard gets the points only when they have grown since. */
  let points: number | null = null;
  return {
    player: platform === 'ok' ? logged_user_id : viewer_id,
    async login(user_name) {
      const [farm] = await ask<{ user_data: string }[]>('login', { source, user_name });
      return recordIn(fromBase64(farm!.user_data));
    },
    putScore(farm) {
      const now = farm.game.ui.uiLevels.points;
      const score = points !== null && now > points ? now : 0;
      points = now;
      const query: Query = platform === 'vk' ? { score, source } : { source };
      attempt(() => ask('putScore', query, toBase64(textOf(farm))));
    },
    allowSend() {
      if (platform === 'ok') attempt(() => ask('allowSend', {}));
    },
  };
}

/** Encodes the text's UTF-8 bytes. */
const toBase64 = (text: string): string =>
  btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(''));

const fromBase64 = (code: string): string =>
  new TextDecoder().decode(Uint8Array.from(atob(code), (letter) => letter.charCodeAt(0)));
