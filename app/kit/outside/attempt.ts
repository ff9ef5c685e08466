// Calls what this device may lack or refuse. An error only goes to the console, and the game goes on.

export function attempt(call: () => unknown): void {
  const answer = (async () => call())();
  answer.catch((reason) => console.info('Not available here:', reason));
}
