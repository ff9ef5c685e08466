// Where a rating of the game leads: many stars to the store, few to an e-mail to us.
import { reportToFacebook } from '../../kit/outside/facebook-events.ts';
import { reportToFirebase } from '../../kit/outside/firebase.ts';
import { settings } from '../../kit/outside/settings.ts';
import type { Shell } from '../../kit/outside/shell/shell.ts';
import { isSocial } from '../rules/platform.ts';
import { report } from './reports.ts';
import { system } from './system.ts';

/** What the player does after giving stars: goes to the store, writes to us, or neither. */
export type AfterRating = 'store' | 'write' | 'close';

/** Fewest stars of a player who likes the game. */
const LIKES = 4;
export const likesGame = (stars: number): boolean => stars >= LIKES;

export const canBeRated = (): boolean => {
  const { store, emailLink } = settings.links;
  return store !== '' && emailLink !== '' && !isSocial(system.platform);
};

export function openAppInStore(shell: Shell): void {
  if (system.environment === 'ios' && shell.canRate) shell.showRating();
  else shell.openSystemBrowser(settings.links.store);
}

export const openEmail = (shell: Shell): void => shell.openSystemBrowser(settings.links.emailLink);

export function reportRating(stars: number, then: AfterRating): void {
  report('stars', { [stars]: then });
  if (!likesGame(stars)) return;
  reportToFirebase('stars', { rate: stars });
  reportToFacebook('fb_mobile_rate', { rate: stars }, stars);
}
