// Saves the player's record in the cloud, at the social network or on a server. The record there is always
// read before it is first written: writing could destroy what the player has won on another device.
import { attempt } from '../../kit/outside/attempt.ts';
import type { Network } from '../../kit/outside/social/network.ts';
import { welcome } from '../../kit/outside/social/players.ts';
import { recordIn, textOf } from '../../kit/rules/record-text.ts';
import { isRecord, shaped } from '../../kit/rules/shape.ts';
import { platform, runTestSystem, urlParams, user_id } from '../editions.ts';
import { askGame } from '../game-server.ts';
import { now, player } from '../player.ts';
import { NEW_RECORD, type PlayerRecord } from '../rules/story/player-record.ts';
import type { Deed } from '../rules/story/profile.ts';
import { dataBD_02 } from '../save.ts';

/** Reads a record, as a text or an object; undefined where there is none yet. */
function recordFrom(kept: unknown): PlayerRecord | undefined {
  const record = typeof kept === 'string' && kept ? recordIn(kept) : kept;
  return isRecord(record) && 'level' in record ? shaped(NEW_RECORD, record) : undefined;
}

function keepAlso(copy: (record: string) => void): void {
  const { keep } = player;
  player.keep = (record) => {
    keep(record);
    copy(textOf(record));
  };
}

/** The network keeps a copy. The copy counts, unless the device's record is at a higher level. */
export const copyToNetwork = (network: Network): Promise<void> =>
  welcome(network.load(), (kept) => {
    keepAlso(network.keep);
    const copy = recordFrom(kept);
    if (copy && copy.level >= player.dataBD.level) player.become(copy);
    player.save();
  });

/** Our server keeps a copy. The copy always counts, even if the device's record is further on. */
export function copyToOk({ launch }: Network): Promise<void> {
  const { logged_user_id = '', session_key = '', auth_sig = '' } = launch;
  const ask = (method: string, form: object = {}) =>
    askGame<{ user_data?: unknown }>('ok/api', {
      logged_user_id,
      session_key,
      auth_sig,
      platform: 'ok',
      method,
      ...form,
    });
  return welcome(ask('login'), ({ user_data }) => {
    if (dataBD_02.switchPlayer(logged_user_id)) player.become(dataBD_02.load());
    keepAlso((record) => attempt(() => ask('putScore', { user_data: record })));
    const copy = recordFrom(user_data);
    if (copy) player.become(copy);
    player.save();
  });
}

/** Seconds added to the server's wait for the next life, so that a wait runs even if the server's is 0. */
const LATE = 15;

/** The game server has the only record. It is told what the player does, and changes the record itself. */
export function liveOnServer(): Promise<void> {
  const ref = platform === 'VK' ? (urlParams.referrer ?? '') : 'testOK';
  return welcome(askGame('php/getData', { user_id, ref, event: 'getInfo' }), (kept) => {
    const record = recordFrom(kept);
    if (!record) throw new Error('The game server knows no such player');
    // The server counts both times in seconds from now.
    const { lives } = record;
    lives.waitTime += now() + LATE;
    if (record.unlimite_time > 0) record.unlimite_time += now();
    player.become(record, lives.now);
    player.keep = (_, deed) => deed && attempt(() => tell(deed));
  });
}

const OF_LIVES = [
  'getData',
  'minLive',
  'buyBusters',
  'buySteps5',
  'buySteps10',
  'buyLives',
  'buyLivesUnlimit',
];

async function tell(deed: Deed): Promise<void> {
  // `testing-system.ts` reports the levels of volunteers.
  if (runTestSystem && deed.event === 'completeLevel') return;
  const script = OF_LIVES.includes(deed.event) ? 'php/actionLives' : 'php/getData';
  const { lives } = await askGame<{ lives?: number | string }>(script, { user_id, ...deed });
  if (deed.event === 'getData' && lives !== undefined) player.dataBD.lives.now = Number(lives);
}
