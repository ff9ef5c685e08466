// A bar of metal on a hand.
import { lit } from '../../../kit/colour.ts';
import { across, at, downward, layers, path } from '../../../kit/svg.ts';
import { indoors } from '../places/rooms.ts';
import { sleeve } from '../reckoning/hands.ts';
import { before, modelled } from './modelled.ts';
import { bodyPart, skin } from './somebody.ts';

const metals = { gallium: '#c3d6ea', tin: '#ece6d6', lead: '#6c7388', bismuth: '#dcc0cc' };

const bar = (colour: string) =>
  layers(
    path('M8 70L18 40H92L100 70Z', across(lit(colour, 0.06), colour, lit(colour, -0.1))),
    path('M18 40L28 26H84L92 40Z', downward(lit(colour, 0.14), lit(colour, 0.05))),
    path('M30 50H80L84 62H26Z', { stroke: lit(colour, -0.14), strokeWidth: 2.6 }),
    path('M26 35L32 29H52', { stroke: '#fff', strokeOpacity: 0.85, strokeWidth: 2.6 }),
  );

export const metalInHand = before<keyof typeof metals>(
  indoors('laboratory', 3),
  (size, metal) =>
    layers(
      at(size * 0.08, size * 0.78, sleeve(), { turn: 90, scale: size / 170 }),
      at(0, size * 0.3, bodyPart('palm-up-hand', size, skin)),
      at(size * 0.16, size * 0.15, modelled(size * 0.84, bar(metals[metal]))),
    ),
  { size: 0.8, foot: 0.78 },
);
