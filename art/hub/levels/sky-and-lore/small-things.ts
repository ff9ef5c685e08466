// Things from the packages in places of this realm.
import { colours } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import { flatThing, thing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, layers } from '../../../kit/svg.ts';
import { raysOn } from './grounds.ts';
import { before, type Ground } from './modelled.ts';

/** A thing by its name, before one of our grounds. */
export const thingOn = (ground: Ground, size = 0.74, foot = 0.9) =>
  before<string>(ground, (side, name) => thing(name, side), { size, foot });

/** A horseshoe magnet hangs over something small. */
export const underMagnet: Draw<[name: string]> = (width, height, name) => {
  const side = height * 0.5;
  const magnet = at(side, 0, flatThing('magnet', side), { turn: 90 });
  return layers(
    raysOn(colours.teal)(width, height),
    at(width / 2 - side / 2, -height * 0.08, finished(magnet, { size: side })),
    at(width / 2 - side / 2, height * 0.47, thing(name, side)),
  );
};
