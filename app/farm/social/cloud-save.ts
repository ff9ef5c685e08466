// Puts a farm that was kept elsewhere in place of the device's own, unless the device's own is newer.
import { isRecord } from '../../kit/rules/shape.ts';
import type { SaveEnvelope } from '../rules/record.ts';
import { data } from '../save.ts';

export function takeSaved(kept: unknown): void {
  if (!isRecord(kept) || !isRecord(kept.game)) return;
  const version = Number(kept.version) || 0;
  if (data.isKept() && data.load().version > version) return;
  // Stored unchecked: `data.load()` checks the record whenever it reads it.
  data.keep({ ...(kept as unknown as SaveEnvelope), version });
}
