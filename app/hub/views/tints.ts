// Colours laid over pictures.

/** A button or chest that can't be tapped now. */
export const LOCKED = 0x6b768e;

/** The card of a game that is loading. */
export const COMING = 0x7c86b0;
/** The other answers, once the right one is found. */
export const PASSED = 0x8080b8;
