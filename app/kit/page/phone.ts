// What kind of device holds the page.

/** A screen that fits a hand: on it some pages lay themselves out otherwise. */
export const isPhone = (): boolean =>
  navigator.maxTouchPoints > 0 && Math.min(screen.width, screen.height) < 500;
