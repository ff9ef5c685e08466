// The boosters that fall for the player to catch: bright rings, each with a thing that is known at a glance.
import { colours, tone } from '../kit/colour.ts';
import { finished } from '../kit/finish.ts';
import { clayThing, thing } from '../kit/package-art.ts';
import { frames, type Picture } from '../kit/sheet.ts';
import { at, circle, downward, layers, outward, path, rect } from '../kit/svg.ts';
import { rocket } from './shots.ts';

const icon = (name: string) => () => at(-13, -13, thing(name, 26, { outline: 1.5, shadow: false }));

/** The things in the rings, about 26 wide; the middle of each is the origin. */
const things = {
  largeMissile: () => at(0, 0, at(-9, -15.5, rocket(18, 31, 'red')), { turn: 40 }),
  bomb: icon('bomb'),
  laser: () =>
    layers(
      [-6, 6].map((x) =>
        layers(
          rect([x - 3.4, -13, 6.8, 26], 3.4, { fill: '#35e0ff', fillOpacity: 0.55 }),
          rect([x - 1.7, -12, 3.4, 24], 1.7, '#fff'),
        ),
      ),
    ),
  twinMissiles: () => layers([-6.5, 6.5].map((x) => at(x - 8, -13.5, rocket(16, 27, 'orange', true)))),
  freeze: icon('snowflake'),
  repair: icon('wrench'),
  speed: () =>
    finished(
      path(
        [-10, -1, 8]
          .map((y) => `M0 ${y - 3}L10 ${y + 5}V${y + 10}L0 ${y + 2}L-10 ${y + 10}V${y + 5}Z`)
          .join(''),
        downward('#fff6a0', '#ffc61f'),
      ),
      { size: 26, box: [-13, -14, 26, 32], outline: 1.5, shadow: false },
    ),
  fuel: () => at(-13, -13, clayThing('jerrycan', 26, '#ff4b3e', { outline: 1.4, shadow: false })),
  shield: icon('shield'),
};

/** The thing and the ring's colour of each kind of booster that falls. */
const looks: Record<number, [keyof typeof things, string]> = {
  0: ['largeMissile', colours.orange],
  1: ['bomb', colours.orange],
  2: ['laser', colours.orange],
  3: ['twinMissiles', colours.orange],
  4: ['freeze', '#7fd8ff'],
  6: ['repair', colours.green],
  9: ['speed', colours.yellow],
  10: ['fuel', colours.green],
  12: ['shield', colours.blue],
};

function booster(width: number, height: number, kind: keyof typeof things, colour: string): string {
  const [x, y, radius] = [width / 2, height / 2, width / 2];
  const glow = outward({}, [0.7, colour, 0.9], [0.84, colour, 0.45], [1, colour, 0]);
  return layers(
    circle(x, y, radius, glow),
    circle(x, y, radius * 0.82, { fill: tone(colour, -0.36, 0.8, -8) }),
    circle(x, y, radius * 0.76, {
      fill: downward('#2b2a86', '#171152'),
      stroke: colour,
      strokeWidth: radius * 0.1,
    }),
    path(`M${x - 10} ${y - 9}A13.5 13.5 0 0 1 ${x + 6} ${y - 12}`, {
      stroke: '#fff',
      strokeWidth: 1.4,
      strokeOpacity: 0.55,
    }),
    at(x, y, things[kind]()),
  );
}

export const boosters: Picture = frames(
  40,
  40,
  booster,
  Object.entries(looks).map(([kind, look]) => [`booster${kind.padStart(4, '0')}`, ...look] as const),
);
