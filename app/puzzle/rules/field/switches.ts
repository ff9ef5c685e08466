// Switches hold blockers of one kind in place. Once all are on, these blockers leave the whole field.
import type { FieldData } from './field-data.ts';
import type { FrontTileData } from './front-tile.ts';

/** Removes blockers whose switches are all on. Returns the freed tiles, each with its blocker's `cid`. */
export function openSwitches(field: FieldData): { tile: FrontTileData; cid: number }[] {
  const switches = field.tiles.filter(({ cdData }) => cdData.stateTarget);
  const held = new Set(switches.filter((tile) => tile.hasHp()).map(({ cdData }) => cdData.stateTarget));
  const done = new Set(
    switches.map(({ cdData }) => cdData.stateTarget).filter((target) => !held.has(target)),
  );
  return field.tiles.flatMap((tile) => {
    const cid = tile.blocker?.cid;
    if (cid === undefined || !done.has(cid)) return [];
    tile.blocker = undefined;
    return [{ tile, cid }];
  });
}
