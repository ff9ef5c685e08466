// Tells Apple's devices from all others.

/** Whether this is an iPhone, an iPad or a Mac. Many iPads call themselves Macs. */
export const isApple = (): boolean =>
  /iPhone|iPad|Macintosh/.test((globalThis as { navigator?: Navigator }).navigator?.userAgent ?? '');
