// What the makers of this build own: keys, ids and outside addresses, from settings.json at the root.
// An empty key switches its service off; an empty address hides its link.
// biome-ignore lint/style/noRestrictedImports: no page, but the app's own settings.
import file from '../../settings.json';

export interface Settings {
  ads: {
    appLovinMax: { sdkKey: string; interstitial: string; rewarded: string };
    ironSource: { appKey: string };
  };
  analytics: { appMetrica: { apiKey: string } };
  push: { oneSignal: { appId: string } };
  /** Our own score servers, and what requests to them are signed with. */
  scores: { shooter: { server: string; messenger: string; signingKey: string } };
  links: {
    /** The outside games portal: its host with "https://", the campaign's name and the partner's id. */
    gamesPortal: { address: string; campaign: string; partner: string };
    /** The makers' page on their social network. */
    community: string;
    /** The app's page in the Android store; a "market://" address opens the store itself. */
    store: string;
    /** A short link to the app, sent to friends. */
    share: string;
    /** Where players write, as a "mailto:" address. */
    support: string;
  };
}

export const settings: Settings = file;
