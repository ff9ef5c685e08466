// How far a notch reaches into the screen.

/** The display's top safe-area inset in canvas pixels; a part of a page pixel doesn't count. */
export function topInset(devicePixelRatio: number): number {
  const inset = Number.parseInt(getComputedStyle(document.documentElement).getPropertyValue('--sat'), 10);
  return inset > 0 ? inset * devicePixelRatio : 0;
}
