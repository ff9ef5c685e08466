// Shows how far a long piece of work is.

/** Time between two lines in a log file, in milliseconds. */
const NOW_AND_THEN = 10_000;

/** Returns a function that shows a text. In a terminal each text replaces the last; an empty one wipes it. */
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
