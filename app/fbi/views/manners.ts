// How things come and go on this page.

export const SOFT = { ease: 'Sine.easeInOut' };
export const ARRIVAL = { peak: 1.1, up: 500, back: 200, ...SOFT };
export const LEAVING = { peak: 1.1, up: 200, down: 500, ...SOFT };
