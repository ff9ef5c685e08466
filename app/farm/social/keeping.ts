// A farm that was kept elsewhere takes the place of the device's, unless the device's is newer.
import { isRecord } from '../../kit/rules/shape.ts';
import type { SaveEnvelope } from '../rules/record.ts';
import { data } from '../save.ts';

export function takeSaved(kept: unknown): void {
  if (!isRecord(kept) || !isRecord(kept.game)) return;
  const version = Number(kept.version) || 0;
  if (data.isKept() && data.load().version > version) return;
  // Whoever reads it measures it first.
  data.keep({ ...(kept as unknown as SaveEnvelope), version });
}
