// Calls to what this device may lack or refuse: the game goes on without it.

export function attempt(call: () => unknown): void {
  const answer = (async () => call())();
  answer.catch((reason) => console.info('Not available here:', reason));
}
