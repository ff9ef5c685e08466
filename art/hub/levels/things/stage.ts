// Shows ready drawings in a place, and gives the drawings of this folder their finish.
import { type Finish, finished } from '../../../kit/finish.ts';
import { thing } from '../../../kit/package-art.ts';
import { at, type Box } from '../../../kit/svg.ts';
import { type Setting, seenIn } from '../company.ts';
import type { PlaceName } from '../places.ts';

/** Shows a drawing from the package, by its name. */
export const shown = (place: PlaceName, setting: Setting = {}) =>
  seenIn(place, (name: string) => at(-66, -66, thing(name, 132)), setting);

/** `shown` on a plate. */
export const served = (place: PlaceName) => shown(place, { plate: true });

const FIELD: Box = [-118, -82, 236, 164];

/** The house finish for a drawing about the origin. */
export const glossy = (drawing: string, finish: Partial<Finish> = {}): string =>
  finished(drawing, { size: 130, box: FIELD, outline: 2.6, ...finish });
