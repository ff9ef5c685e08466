// How far a notch reaches into the screen.

/** The display's top safe-area inset in canvas pixels. */
export const topInset = (devicePixelRatio: number): number => insetOf('--sat') * devicePixelRatio;

/** The left and right insets of a phone that is held sideways, in window pixels. */
export const sideInsets = () => ({ left: insetOf('--sal'), right: insetOf('--sar') });

/** Returns whole pixels, rounded down. */
function insetOf(name: string): number {
  return Number.parseInt(getComputedStyle(document.documentElement).getPropertyValue(name), 10) || 0;
}
