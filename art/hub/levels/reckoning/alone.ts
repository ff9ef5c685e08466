// One package drawing by itself.
import { thing } from '../../../kit/package-art.ts';
import { at } from '../../../kit/svg.ts';

export const alone = (name: string): string => at(-70, -72, thing(name, 140));
