// Things from the packages in places of this realm.
import { colours } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import { clayThing, flatThing, thing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, layers } from '../../../kit/svg.ts';
import { raysOn } from './grounds.ts';
import type { Ground } from './modelled.ts';
import { before, modelled, type Placing } from './modelled.ts';

/** Things by their names, before one of our grounds. */
export const thingOn = (ground: Ground, placing: Placing = {}) =>
  before<string>(ground, (size, name) => thing(name, size), { size: 0.74, foot: 0.9, ...placing });

/** Three of each, as one has them in the hand. */
export const handfulOn = (ground: Ground, placing: Placing = {}) =>
  before<string>(
    ground,
    (size, name) => {
      const one = () => thing(name, size * 0.56);
      return layers(
        at(size * 0.22, 0, one()),
        at(-size * 0.1, size * 0.42, one()),
        at(size * 0.54, size * 0.42, one()),
      );
    },
    placing,
  );

/** Things by their names again, where the package lacks some: those are drawn here, on the canvas of 100 by 100. */
export const thingOrOwn = (ground: Ground, own: Record<string, () => string>, placing: Placing = {}) =>
  before<string>(
    ground,
    (size, name) => (own[name] ? modelled(size, own[name]()) : thing(name, size)),
    placing,
  );

/** Silhouettes by their names, moulded in one colour. */
export const clayOn = (ground: Ground, colour: string, placing: Placing = {}) =>
  before<string>(ground, (size, name) => clayThing(name, size, colour), {
    size: 0.78,
    foot: 0.92,
    ...placing,
  });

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
