// Receives older browsers: runs in the head of each built page, before all other scripts. The very oldest have to
// understand it too, so it keeps to the words of 2015.

/** Leads a browser that can't read the game's scripts to the page `tooOld`, and gives others what they lack. */
export function receiveOldBrowser(tooOld: string): void {
  try {
    // Chrome reads this since 80, Safari since 14.1, Firefox since 78.
    Function('class Game { static words = null ?? /\\p{L}/u }');
  } catch (error) {
    // A page that forbids `Function` throws another error.
    if (error instanceof SyntaxError) location.replace(tooOld);
  }
  // Chrome has `at` since 92, Safari since 15.4, Firefox since 90.
  if (!Array.prototype.at)
    Object.defineProperty(Array.prototype, 'at', {
      configurable: true,
      writable: true,
      value: function (this: unknown[], place: number) {
        return this[place < 0 ? this.length + place : place];
      },
    });
}
