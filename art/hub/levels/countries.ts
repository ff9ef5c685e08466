// Countries, their flags, signs, scripts and sights.
import type { Level } from './level.ts';

export const countries: Record<number, Level> = {};
