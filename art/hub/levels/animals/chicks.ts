// Chicks of different birds, all fluff.
import { birdLeg, birdSkull, walking } from '../../../kit/animals/birds.ts';
import { head } from '../../../kit/animals/head.ts';
import { type Pose, posed } from '../../../kit/animals/pose.ts';
import { beak, bill } from '../../../kit/animals/snouts.ts';
import { tone } from '../../../kit/colour.ts';
import { farHabitat } from '../../../kit/scenery/habitats.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, ellipse, layers } from '../../../kit/svg.ts';

interface Chick {
  down: string;
  bill: string;
  /** Darker down on the crown. */
  cap?: string;
  /** The bill is pointed, not broad as a duck's. */
  pointed?: true;
  /** How much taller it stands than a duckling. */
  legs?: number;
}

const chicks = {
  cygnet: { down: '#bdb8c6', bill: '#5f5a78' },
  duckling: { down: '#ffdb4a', bill: '#f0913a', cap: '#a07a3a' },
  gosling: { down: '#d3c260', bill: '#b39a78', cap: '#9a8c48' },
  flamingo: { down: '#e2dee6', bill: '#e58a98', pointed: true, legs: 34 },
} satisfies Record<string, Chick>;

function nestling({ down, bill: horn, cap, pointed, legs = 0 }: Chick, pose: Pose): string {
  const face = head(
    {
      fur: down,
      skull: birdSkull,
      eyes: { x: 21, y: -4, iris: '#8a5a2c', brow: tone(down, -0.2) },
      cheeks: [34, 14],
      marks: cap && ellipse(0, -42, 40, 20, cap),
      snout: pointed ? beak(8, 13, 21, horn, pose) : bill(7, 20, horn, pose),
    },
    pose,
  );
  const body = walking({ fur: down, wing: tone(down, -0.06), legs: horn, head: face, tail: '' }, pose);
  if (!legs) return body;
  return layers(
    birdLeg([-8, -legs - 4], [-8, -6], tone(horn, -0.08)),
    birdLeg([14, -legs - 4], [14, -6], horn),
    at(0, -legs, body),
  );
}

export const chick: Draw<[name: keyof typeof chicks]> = (width, height, name) => {
  const { legs = 0 }: Chick = chicks[name];
  const pose = posed('calm', { smile: 1, brows: 0.8 });
  return layers(
    farHabitat(width, height, 'meadow', name.length),
    contactShadow(width / 2, height * 0.95, 110, 0.35),
    at(width / 2, height * 0.96, nestling(chicks[name], pose), { scale: 0.98 * (142 / (142 + legs)) }),
  );
};
