// Small signs on clothes labels, buttons, ovens and dashboards.
import { at, circle, downward, layers, type Point, path, polyline, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

type Ink = { stroke: string; strokeWidth: number };
const fan = (ink: Ink) =>
  [0, 120, 240].map((turn) =>
    at(0, 4, path('M0 0C-14 -6 -16 -26 0 -28C8 -22 6 -8 0 0Z', ink.stroke), { turn }),
  );

/** Lines within 50 of the origin. */
const signs = {
  triangle: (ink: Ink) => path('M0 -40L46 38H-46Z', ink),
  circle: (ink: Ink) => circle(0, 0, 42, ink),
  square: (ink: Ink) => rect([-40, -40, 80, 80], 2, ink),
  tub: (ink: Ink) =>
    layers(path('M-52 -26L-42 36H42L52 -26', ink), path('M-47 -10Q-32 -22 -16 -10T16 -10T47 -10', ink)),

  power: (ink: Ink) => layers(path('M-22 -26A36 36 0 1 0 22 -26', ink), path('M0 -44V-6', ink)),
  search: (ink: Ink) => layers(circle(-8, -10, 28, ink), path('M13 11L38 38', ink)),
  microphone: (ink: Ink) =>
    layers(
      rect([-13, -46, 26, 52], 13, ink),
      path('M-28 -10V-6A28 28 0 0 0 28 -6V-10M0 22V42M-18 42H18', ink),
    ),
  refresh: (ink: Ink) =>
    layers(path('M26 -24A36 36 0 1 0 36 6', ink), path('M32 -46V-18H4Z', { ...ink, fill: ink.stroke })),

  fan: (ink: Ink) => layers(rect([-44, -40, 88, 84], 5, ink), fan(ink)),
  top: (ink: Ink) => layers(rect([-44, -40, 88, 84], 5, ink), path('M-26 -20H26', ink)),
  bottom: (ink: Ink) => layers(rect([-44, -40, 88, 84], 5, ink), path('M-26 24H26', ink)),
  grill: (ink: Ink) =>
    layers(
      rect([-44, -40, 88, 84], 5, ink),
      path('M-30 -10L-20 -24L-10 -10L0 -24L10 -10L20 -24L30 -10', ink),
    ),

  beam: (ink: Ink) =>
    layers(
      path('M4 -34C40 -34 50 -18 50 0S40 34 4 34C-4 14 -4 -14 4 -34Z', ink),
      [-28, -14, 0, 14, 28].map((y) => path(`M-14 ${y}H-52`, ink)),
    ),
  oil: (ink: Ink) =>
    layers(
      path('M-34 -4H-8L-2 -14H16L20 -4L50 -20L24 28H-28L-34 14L-50 6V-10Z', ink),
      path('M2 -14V-24M-8 -26H12', ink),
      path('M50 -2C44 8 44 14 50 14S56 8 50 -2Z', ink.stroke),
    ),
  battery: (ink: Ink) =>
    layers(
      rect([-46, -22, 92, 54], 4, ink),
      path('M-32 -24V-34H-16V-24M16 -24V-34H32V-24M-32 4H-14M14 4H32M23 -5V13', ink),
    ),
  tyre: (ink: Ink) =>
    layers(
      path('M-24 36C-52 10 -46 -20 -36 -36M24 36C52 10 46 -20 36 -36M-32 36H32', ink),
      path('M-22 36V44M-8 36V44M8 36V44M22 36V44', ink),
      path('M0 -30V4', { ...ink, strokeWidth: 10 }),
      circle(0, 20, 5.5, ink.stroke),
    ),
};

type Sign = keyof typeof signs;

const pinked: Point[] = Array.from({ length: 21 }, (_, i) => [i * 8 - 80, i % 2 ? -66 : -72]);

export const onLabel = (sign: Sign): string =>
  glossy(
    layers(
      path(`${polyline(pinked)}V66H-80Z`, downward('#ffffff', '#e9e2d2')),
      path('M-74 -56H74M-74 58H74', { stroke: '#d8a0b0', strokeWidth: 2.5, strokeDasharray: '6 5' }),
      signs[sign]({ stroke: '#3a3f50', strokeWidth: 6.5 }),
    ),
  );

export const onButton = (sign: Sign): string =>
  glossy(
    layers(
      circle(0, 0, 72, downward('#8b96ab', '#4b5163')),
      circle(0, -2, 62, downward('#4b5163', '#23262f')),
      at(0, 0, signs[sign]({ stroke: '#7df0ff', strokeWidth: 8 }), { scale: 0.82 }),
    ),
  );

/** A tray of biscuits, its foot in the origin. */
const tray = () =>
  layers(
    [-57, -19, 19, 57].map((x) =>
      layers(
        rect([x - 16, -17, 32, 13], 6, downward('#ffe09a', '#e09a48')),
        [-8, 0, 8].map((chip) => circle(x + chip, -11, 2.4, '#6a3a24')),
      ),
    ),
    rect([-84, -5, 168, 5], 2, '#6c7590'),
  );

export const onOven = (sign: Sign): string =>
  glossy(
    layers(
      [-70, -91, -112].map((y) => at(0, y, tray())),
      rect([-98, -70, 196, 140], 16, downward('#f4f7fb', '#c3ccdb')),
      rect([-84, -58, 112, 116], 10, '#23262f'),
      at(-28, -2, signs[sign]({ stroke: '#ffe9c0', strokeWidth: 6 }), { scale: 0.92 }),
      circle(64, 0, 26, downward('#8b96ab', '#4b5163')),
      path('M64 0V-20', { stroke: '#fff', strokeWidth: 5 }),
    ),
    { box: [-106, -140, 212, 222] },
  );

/** All signs shine in one neutral colour: their true colours would tell which is harmless. */
export const onDashboard = (sign: Sign): string =>
  glossy(
    layers(
      path('M-104 66V-6C-104 -50 -60 -72 0 -72S104 -50 104 -6V66Z', downward('#5a6074', '#262933')),
      path('M-90 58V-4C-90 -40 -50 -60 0 -60S90 -40 90 -4V58Z', '#14161d'),
      at(0, 4, signs[sign]({ stroke: '#e6ebf5', strokeWidth: 6.5 }), { scale: 0.92 }),
    ),
  );
