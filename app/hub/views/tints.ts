// Colours laid over pictures.

/** What can't be tapped now. */
export const LOCKED = 0x6b768e;
