// What a watched video is worth.

const USUAL = 20;

/** The ad service may name an amount; one that is no better than nothing pays the usual. */
export const energyPaid = (amount?: number): number =>
  amount !== undefined && Number.isFinite(amount) && amount > 1 ? Math.floor(amount) : USUAL;
