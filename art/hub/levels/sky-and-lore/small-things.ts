// Shows things from the packages before the grounds of this folder.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { finished } from '../../../kit/finish.ts';
import { thing } from '../../../kit/package-art.ts';
import type { Staging } from '../../../kit/scenery/staged.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, d, layers, path, rect } from '../../../kit/svg.ts';
import type { View } from '../places/place.ts';
import { indoors } from '../places/rooms.ts';
import { before, modelled } from './modelled.ts';
import { bodyPart, somebody, type Tones } from './somebody.ts';

/** Things and animals by their names, before one of our grounds. */
export const thingOn = (ground: View, staging: Staging = {}) =>
  before<string>(ground, (size, name) => somebody(name, size), { size: 0.74, foot: 0.9, ...staging });

/** Parts of the body, which the package paints yellow, in another material. */
export const limbOf = (tones: Tones, ground: View, staging: Staging = {}) =>
  before<string>(ground, (size, name) => bodyPart(name, size, tones), { size: 0.74, foot: 0.9, ...staging });

/** Three of a kind, as one has them in the hand. */
export const handfulOn = (ground: View, staging: Staging = {}) =>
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
    staging,
  );

/** Things by their names. Those that the package lacks are in `own`, drawn on the canvas of 100 by 100. */
export const thingOrOwn = (ground: View, own: Record<string, () => string>, staging: Staging = {}) =>
  before<string>(
    ground,
    (size, name) => (own[name] ? modelled(size, own[name]()) : somebody(name, size)),
    staging,
  );

/** A horseshoe magnet looks down at something small. */
export const underMagnet: Draw<[name: string]> = (width, height, name) => {
  const magnet = layers(
    path('M-44 62V4A44 44 0 0 1 44 4V62H18V6A18 18 0 0 0 -18 6V62Z', across('#ff7a66', '#f0403f', '#c42a3a')),
    [-44, 18].map((x) => rect([x, 44, 26, 18], 0, across('#ffffff', '#e6ebf5', '#b5bfd3'))),
  );
  const face = thingFace({
    lid: '#f0403f',
    mood: 'glad',
    change: { look: [0, 1], mouth: 0 },
    x: 24,
    lips: 16,
    line: 4.4,
  });
  const pull = d`M${width / 2 - 19} ${height * 0.55}q19 7 38 0M${width / 2 - 24} ${height * 0.6}q24 7 48 0`;
  const side = height * 0.44;
  const scale = height * 0.0056;
  const box = [-50, -46, 100, 112] as const;
  return layers(
    indoors('workshop', 2)(width, height),
    at(width / 2, height * 0.25, finished(magnet, { size: 110, box, outline: 2.8 }), { scale }),
    at(width / 2, height * 0.18, face, { scale: scale * 0.8 }),
    path(pull, { stroke: '#fff', strokeWidth: 3 }),
    at(width / 2 - side / 2, height * 0.56, thing(name, side, { outline: 2.2 })),
  );
};
