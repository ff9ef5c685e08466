// Sky and science, body and music, art, history and tales.
import type { Level } from './level.ts';

export const skyAndLore: Record<number, Level> = {};
