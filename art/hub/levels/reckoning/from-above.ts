// A man in a sombrero, seen from straight above: what is he doing?
import { at, circle, ellipse, layers, outward, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

function sombrero(): string {
  const stitches = { stroke: '#e8503f', strokeWidth: 5, strokeDasharray: '7 7' };
  return toy(
    layers(
      circle(0, 0, 44, outward({}, [0.4, '#e9b654'], [1, '#ffdf86'])),
      circle(0, 0, 36, stitches),
      circle(0, 0, 19, '#c8872c') + circle(-1, -2, 16, outward({ x: 0.4, y: 0.4 }, '#ffe9a8', '#eeb64c')),
    ),
  );
}

const steel = '#8d95ad';
const doings = {
  bicycle: () =>
    layers(
      rect([-92, -5, 184, 10], 5, '#3d3f55'),
      path('M48 -34Q60 -34 60 -22V22Q60 34 48 34', { stroke: steel, strokeWidth: 7 }),
      rect([36, -40, 16, 11], 5, '#e8503f') + rect([36, 29, 16, 11], 5, '#e8503f'),
    ),
  boat: () =>
    layers(
      path('M-104 0Q-60 -44 10 -42Q70 -40 106 0Q70 40 10 42Q-60 44 -104 0Z', '#a9653a'),
      path('M-88 0Q-50 -33 10 -32Q62 -30 90 0Q62 30 10 32Q-50 33 -88 0Z', '#e0a063'),
      path('M10 -30L-12 -70M10 30L-12 70', { stroke: '#6a4026', strokeWidth: 6 }),
      ellipse(-16, -71, 7, 14, '#6a4026', -30) + ellipse(-16, 71, 7, 14, '#6a4026', 30),
    ),
  frying: () =>
    layers(
      rect([30, -5, 44, 11], 5, '#5a3a2a'),
      circle(84, 0, 30, '#3d3f55') + circle(84, 0, 24, '#5b5e78'),
      path('M68 -4q2 -14 16 -14q16 0 18 12q2 20 -16 22q-20 0 -18 -20Z', '#fff'),
      circle(85, 0, 7.5, '#ffb52e'),
    ),
  skiing: () =>
    layers(
      [-15, 15].map((y) =>
        path(`M-96 ${y}H88Q100 ${y} 106 ${y * 0.8}`, { stroke: '#e8503f', strokeWidth: 9 }),
      ),
      path('M10 -58L-72 -66M10 58L-72 66', { stroke: steel, strokeWidth: 4.5 }),
      circle(-68, -65.6, 8, { stroke: steel, strokeWidth: 3 }) +
        circle(-68, 65.6, 8, { stroke: steel, strokeWidth: 3 }),
    ),
};

export const hatFromAbove = (doing: keyof typeof doings): string =>
  at(doing === 'frying' ? -34 : 0, 0, layers(toy(doings[doing]()), sombrero()));
