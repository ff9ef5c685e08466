// What the makers of this build own: keys, ids and outside addresses, from settings.json at the root.
// An empty key switches its service off; an empty address hides its link. The keys of appLovinMax that come along are
// samples: whoever publishes the app puts their own there.
import file from '../../../settings.json';

export interface Settings {
  ads: {
    appLovinMax: { sdkKey: string; interstitial: string; rewarded: string };
    ironSource: { appKey: string };
  };
  analytics: { appMetrica: { apiKey: string } };
  push: { oneSignal: { appId: string } };
  /** Our own score servers, and what requests to them are signed with. */
  scores: { shooter: { server: string; messenger: string; signingKey: string } };
  /** Hosts, with "https://", that are told how far players get. */
  tracking: { brainTeaser: string };
  /** Ids of the lists that the phone's own game service keeps. */
  leaderboards: { brainTeaser: string };
  /** The social platform OK. */
  ok: {
    /** Which of its kits the page is served with: "web", "phone", or none. */
    kit: string;
    /** What its phone kit knows the app by. */
    appId: string;
    appKey: string;
    /** Where that kit's messages come from, as in "https://ok.example"; others are not heard. */
    origin: string;
    /** The host of our score server for players who come through OK. */
    scoreServer: string;
  };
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
