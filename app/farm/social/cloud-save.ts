// Saves the farm in the cloud, at the network or on our server, and takes over a newer one from there.
import { welcome } from '../../kit/outside/social/players.ts';
import { isRecord } from '../../kit/rules/shape.ts';
import type { SaveEnvelope } from '../rules/record.ts';
import { data } from '../save.ts';
import { networkHooks } from '../services/network-hooks.ts';

/**
 * Takes over the farm from the cloud, and saves there from then on. If that farm can't be read, nothing is
 * written over it: it may be the better one.
 */
export const syncWithCloud = (
  cloudSave: Promise<unknown>,
  save: (farm: SaveEnvelope) => void,
  player = '',
): Promise<void> =>
  welcome(cloudSave, (farm) => {
    data.switchPlayer(player);
    restore(farm);
    networkHooks.keep = save;
  });

/** Puts the farm from the cloud in place of the device's own, unless the device's own is newer. */
function restore(farm: unknown): void {
  if (!isRecord(farm) || !isRecord(farm.game)) return;
  const version = Number(farm.version) || 0;
  if (data.isKept() && data.load().version > version) return;
  // Stored unchecked: `data.load()` checks the record whenever it reads it.
  data.keep({ ...(farm as unknown as SaveEnvelope), version });
}
