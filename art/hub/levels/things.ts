// Food, tools, instruments, vehicles, clothes and games: what people make.
import type { Level } from './level.ts';

export const things: Record<number, Level> = {};
