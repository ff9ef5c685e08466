// How far a long piece of work is.

/** So often a log file gets a line, in milliseconds. */
const NOW_AND_THEN = 10_000;

/** Where somebody watches, it is one line that rewrites itself; an empty text wipes it away. */
export function progressLine(): (text: string) => void {
  let last = performance.now();
  return (text) => {
    if (process.stdout.isTTY) process.stdout.write(`\r\x1b[K${text}`);
    else if (text && performance.now() - last > NOW_AND_THEN) {
      last = performance.now();
      console.log(text);
    }
  };
}
