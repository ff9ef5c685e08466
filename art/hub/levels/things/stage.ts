// How these levels show ready drawings, and the finish of their own ones.
import { type Finish, finished } from '../../../kit/finish.ts';
import { thing } from '../../../kit/package-art.ts';
import { at, type Box } from '../../../kit/svg.ts';
import { type Setting, seenIn } from '../company.ts';
import type { PlaceName } from '../places.ts';

/** Drawings from the package, by name. */
export const shown = (place: PlaceName, setting: Setting = {}) =>
  seenIn(place, (name: string) => at(-66, -66, thing(name, 132)), setting);

/** On a plate. */
export const served = (place: PlaceName) => shown(place, { plate: true });

const FIELD: Box = [-118, -82, 236, 164];

/** The house finish for what is drawn about the origin. */
export const glossy = (drawing: string, finish: Partial<Finish> = {}): string =>
  finished(drawing, { size: 130, box: FIELD, outline: 2.6, ...finish });
