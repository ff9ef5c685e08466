// Reports to our analytics what the player does. The game never waits for a report, and works without any.
import type { Analytics, AnalyticsParameters } from '../../kit/outside/analytics/analytics.ts';
import { settings } from '../../kit/outside/settings.ts';
import type { Shell } from '../../kit/outside/shell/shell.ts';
import { FriendsData } from '../friends.ts';
import { type TrackingRecord, trackingQuery } from '../rules/tracking.ts';
import { Lang } from '../texts/texts.ts';
import { system } from './system.ts';

let analytics: Analytics | null = null;
/** The player's id on the tracking server. Until the server has told it, nothing else is sent there. */
let uid: string | number = 0;

export function report(event: string, parameters?: AnalyticsParameters): void {
  analytics?.report(event, parameters);
  FriendsData.social?.report?.(event, parameters);
}

export async function startReports(services: { analytics: Analytics; shell: Shell }): Promise<void> {
  ({ analytics } = services);
  const uuid = system.platform === 'mobile' ? await services.shell.deviceId() : '0';
  const reply = await ask(
    trackingQuery({ method: 'login', uuid, platform: system.environment, lang: Lang.code }),
  );
  uid = (reply as { response?: { uid?: string | number }[] } | null)?.response?.[0]?.uid ?? 0;
}

export function track(record: TrackingRecord): void {
  if (uid && uid !== '0') void ask(trackingQuery({ ...record, uid }));
}

async function ask(query: string): Promise<unknown> {
  const { brainTeaser: server } = settings.tracking;
  if (!server.startsWith('https://')) return null;
  try {
    const reply = await fetch(`${server}/api/track.php?${query}`);
    return await reply.json();
  } catch (error) {
    console.log('Not tracked:', String(error));
    return null;
  }
}
