// The instruments of a flight: dark glass with a rim of light, so that the play shows through. All of them
// turn red when the ship is hit or its fuel runs low.
import { colours, mix, tone } from '../kit/colour.ts';
import { at, circle, d, downward, layers, outward, path, rect } from '../kit/svg.ts';
import { roundButton, signHull } from '../kit/widgets.ts';

type Mood = 'calm' | 'alarm';

const rim = { calm: '#35c8f5', alarm: '#ff3d4d' };
const glass = { calm: '#140f4e', alarm: '#4a0a2a' };

/** A dark plate with cut corners; `line` is its outline. */
function glassPlate(line: string, mood: Mood): string {
  return layers(
    path(line, { stroke: rim[mood], strokeWidth: 6, strokeOpacity: 0.22 }),
    path(line, { fill: glass[mood], fillOpacity: 0.74 }),
    path(line, { stroke: rim[mood], strokeWidth: 1.8 }),
  );
}

/** The round slot with the groove in which `timeRing` lies. */
function ringSlot(x: number, y: number, mood: Mood): string {
  return layers(
    circle(x, y, 38.5, { fill: rim[mood], fillOpacity: 0.2 }),
    circle(x, y, 36.5, {
      fill: downward(tone(glass[mood], 0.08), glass[mood]),
      stroke: rim[mood],
      strokeWidth: 1.8,
    }),
    circle(x, y, 30.5, { stroke: '#05031f', strokeWidth: 7.5, strokeOpacity: 0.75 }),
  );
}

const shieldPath =
  'M0 -7C2.4 -5.2 4.6 -4.6 6.4 -4.6C6.6 1 4.6 5 0 7.4C-4.6 5 -6.6 1 -6.4 -4.6C-4.6 -4.6 -2.4 -5.2 0 -7Z';

/** The plate for the ship's armour, in the round slot at (46, 42), and for the score to its right. */
export function panelPlate(_width: number, _height: number, mood: Mood): string {
  return layers(
    glassPlate('M46 22H192L202 32V52L192 62H46Z', mood),
    ringSlot(46, 42, mood),
    at(46, 28, path(shieldPath, { fill: mix(rim[mood], '#ffffff', 0.25) }), { scale: 0.85 }),
  );
}

/**
 * The ring that shows a gun's time: all of it is left at `t` 0. Its colours are those of guns, not of health.
 */
export function timeRing(width: number, height: number, t: number): string {
  const left = 1 - t;
  const colour = mix('#ff3d4d', '#ff9f2e', Math.min(1, left * 3));
  const [x, y, radius] = [width / 2, height / 2, 30.5];
  const end = -Math.PI / 2 - 2 * Math.PI * left;
  const arc =
    left === 1
      ? d`M${x} ${y - radius}A${radius} ${radius} 0 1 0 ${x + 0.01} ${y - radius}Z`
      : d`M${x} ${y - radius}A${radius} ${radius} 0 ${left > 0.5 ? 1 : 0} 0 ${x + radius * Math.cos(end)} ${y + radius * Math.sin(end)}`;
  return layers(
    path(arc, { stroke: colour, strokeWidth: 9, strokeOpacity: 0.3 }),
    path(arc, { stroke: colour, strokeWidth: 5 }),
    path(arc, { stroke: '#fff', strokeWidth: 1.4, strokeOpacity: 0.7 }),
  );
}

/** The pause button in the upper right corner of the screen. */
export function pauseSign(_width: number, _height: number, mood: Mood): string {
  const colour = mood === 'calm' ? '#2f5cf0' : colours.red;
  const bars = layers(
    rect([-37, -42, 28, 84], 10, signHull(colour)) + rect([9, -42, 28, 84], 10, signHull(colour)),
    rect([-32, -37, 18, 68], 6, '#fff') + rect([14, -37, 18, 68], 6, '#fff'),
  );
  return roundButton(35, 30, 21, colour, { drawing: bars }, { outline: 2.4, shadow: 3 });
}

/** A gun sight that shines while the guns fire. It lies flat in the lower right corner: it is no button. */
export function fireLamp(width: number, height: number, firing: boolean, mood: Mood): string {
  const [x, y] = [58, 60];
  const light = mood === 'calm' ? '#ff9326' : '#ff3d4d';
  const line = firing
    ? { stroke: mix(light, '#ffffff', 0.35), strokeWidth: 3 }
    : { stroke: '#fff', strokeWidth: 3, strokeOpacity: 0.35 };
  return layers(
    glassPlate(d`M${width + 4} 30H44L26 48V${height + 4}H${width + 4}Z`, mood),
    firing && circle(x, y, 25, outward({}, [0.2, light, 0.55], [1, light, 0])),
    circle(x, y, 11, line),
    at(x, y, path('M0 -17V-8M0 17V8M-17 0H-8M17 0H8', line)),
    circle(x, y, 2.6, { fill: line.stroke, fillOpacity: firing ? 1 : 0.35 }),
  );
}

/** The plate with the name of a booster that was caught. It slides in from the right edge. */
export function namePlate(width: number, _height: number, mood: Mood): string {
  return layers(
    glassPlate(d`M${width + 4} 22H30L14 42L30 62H${width + 4}`, mood),
    path('M31 33L24 42L31 51', { stroke: rim[mood], strokeWidth: 2.6 }),
    path(d`M${width - 22} 33L${width - 29} 42L${width - 22} 51`, {
      stroke: rim[mood],
      strokeWidth: 2.6,
      strokeOpacity: 0.5,
    }),
  );
}
