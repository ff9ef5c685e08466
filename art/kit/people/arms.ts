// An arm from the shoulder to the hand: where the hand has to be decides where the elbow goes.
import { colours, tone } from '../colour.ts';
import { finished } from '../finish.ts';
import { areaRound, limbPath, partway } from '../shapes.ts';
import { around, at, type Box, circle, d, ellipse, layers, type Point, path, rect, veiled } from '../svg.ts';
import type { Person } from './cast.ts';
import { hand } from './hands.ts';
import { cloth } from './outfits.ts';
import type { Arm } from './poses.ts';

const shoulders = { left: [96, 228], right: [204, 228] } as const;
const [upperArm, forearm] = [56, 52];

export function arm(side: 'left' | 'right', pose: Arm, person: Person): string {
  const shoulder = shoulders[side];
  const outward = side === 'left' ? -1 : 1;
  const { elbow, wrist } = reach(shoulder, pose, outward);
  const direction = Math.atan2(wrist[1] - elbow[1], wrist[0] - elbow[0]);
  /** `along` the forearm towards the hand, and `across` it. */
  const from = ([x, y]: Point, along: number, across = 0): Point => [
    x + along * Math.cos(direction) - across * Math.sin(direction),
    y + along * Math.sin(direction) + across * Math.cos(direction),
  ];
  const cuff = from(wrist, -5);
  const area = areaRound([shoulder, elbow, wrist], 34);

  const sleeve = layers(
    path(limbPath(from(cuff, -3), 12.6, from(cuff, 4), 12.2), person.shirt),
    cloth(limbPath(shoulder, 21, elbow, 17.5), person),
    cloth(limbPath(elbow, 17.5, from(cuff, -7), 14.5), person),
  );
  const fold = d`M${from(elbow, -6, 9).join(' ')}Q${from(elbow, -2).join(' ')} ${from(elbow, -5, -6).join(' ')}`;
  const wholeArm = layers(
    veiled(shoulderVeil(shoulder, outward, area, limbPath(elbow, 21, cuff, 18)), area, moulded(sleeve, area)),
    path(fold, { stroke: tone(person.jacket, -0.16), strokeOpacity: 0.6, strokeWidth: 2 }),
    person.outfit === 'suit' && circle(...from(cuff, 1), 2.3, colours.yellow),
  );

  const mirrored = (side === 'right') !== (pose.turned ?? false);
  const turn = pose.angle ?? (direction * 180) / Math.PI + pose.bend;
  const drawing = `<g transform="scale(1 ${mirrored ? -1 : 1})">${hand(pose.hand, person.skin)}</g>`;
  const held = moulded(at(...from(wrist, 3), drawing, { scale: 1.06, turn }), areaRound([wrist], 56));
  // A hand with a direction of its own is turned at the wrist and covers the cuff.
  return pose.angle === undefined ? layers(held, wholeArm) : layers(wholeArm, held);
}

/** Elbow and wrist for a target, which a too short arm does not quite reach. */
function reach(
  [x, y]: Point,
  { x: targetX, y: targetY }: Arm,
  outward: 1 | -1,
): { elbow: Point; wrist: Point } {
  const direction = Math.atan2(targetY - y, targetX - x);
  const length = Math.min(upperArm + forearm - 1, Math.max(16, Math.hypot(targetX - x, targetY - y)));
  const bend = Math.acos((upperArm ** 2 + length ** 2 - forearm ** 2) / (2 * upperArm * length));
  const elbowAt = (angle: number): Point => [x + upperArm * Math.cos(angle), y + upperArm * Math.sin(angle)];
  const downAndOut = ([elbowX, elbowY]: Point) => elbowX * outward + elbowY * 1.05;
  const [one, other] = [elbowAt(direction + bend), elbowAt(direction - bend)];
  // Where neither is clearly the natural one, the elbow is on its way from one to the other, towards the viewer.
  const share = Math.min(1, Math.max(0, 0.5 + (downAndOut(one) - downAndOut(other)) / 40));
  return {
    elbow: partway(other, one, share),
    wrist: [x + length * Math.cos(direction), y + length * Math.sin(direction)],
  };
}

/** No outline may cross the chest where the sleeve begins; a forearm in front of the chest stays whole. */
function shoulderVeil([x, y]: Point, outward: 1 | -1, area: Box, forearmShape: string): string {
  const inner: Point = [x - outward * 15, y + 4];
  const fade = around(inner, 32, [0.7, '#000'], [1, '#fff']);
  return layers(rect(area, 0, '#fff'), ellipse(...inner, 21, 32, fade), path(forearmShape, '#fff'));
}

function moulded(part: string, box: Box): string {
  return finished(part, { size: 88, box, outline: 2.6, light: 0.42, shade: 0.34, shadow: false });
}
