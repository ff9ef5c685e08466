// Shapes, clocks, numbers, codes and patterns: what a sharp eye works out.
import type { Level } from './level.ts';

export const reckoning: Record<number, Level> = {};
