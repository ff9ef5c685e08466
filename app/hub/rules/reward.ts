// How much energy a watched video pays.

const USUAL = 20;

/** Pays the amount that the ad service names, or `USUAL` if it names none above 1. */
export const energyPaid = (amount?: number): number =>
  amount !== undefined && Number.isFinite(amount) && amount > 1 ? Math.floor(amount) : USUAL;
