// When Russian players see the button to an outside games catalogue, and where it leads.

/** The digit that the campaign's name ends with. */
export type CampaignDigit = 1 | 5;

/** Once an ad has loaded, group 0 sees the button from its first launch on, and group 1 from its fifth. */
export function campaignDigit(
  ab: 0 | 1,
  currentPlay: number,
  interstitialLoaded: boolean,
): CampaignDigit | null {
  const digit = ab === 0 ? 1 : 5;
  return interstitialLoaded && currentPlay >= digit ? digit : null;
}

export function catalogueAddress(
  portal: { address: string; campaign: string; partner: string },
  digit: CampaignDigit,
): string {
  const address = new URL('/games/', portal.address);
  address.search = new URLSearchParams({
    utm_source: 'distrib',
    utm_medium: `${portal.campaign}${digit}`,
    clid: portal.partner,
  }).toString();
  return address.href;
}
