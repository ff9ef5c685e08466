// A head about its own middle. It turns by sliding the features aside, and the ears back by half of that.
import { colours, tone } from '../colour.ts';
import { at, circle, clipped, d, downward, ellipse, layers, outward, type Paint, path } from '../svg.ts';
import type { Person } from './cast.ts';
import { hairBehind, hairFill, hairInFront, moulded, strawHat } from './hair.ts';
import type { Pose } from './poses.ts';

type Side = 1 | -1;

const face =
  'M-47 -8C-49 -48 -29 -66 0 -66C29 -66 49 -48 47 -8C48 14 44 29 31 41C21 50 11 54 0 54C-11 54 -21 50 -31 41C-44 29 -48 14 -47 -8Z';
const white = (fillOpacity: number): Paint => ({ fill: '#fff', fillOpacity });

export function head(person: Person, pose: Pose): string {
  const slide = pose.turn * 9;
  const drop = pose.nod * 7;
  const { skin } = person;
  const flesh = downward(tone(skin, 0.035), [0.6, skin], tone(skin, -0.06, 1.2, -6));
  const crease = tone(skin, -0.22, 1.3, -8);

  const ear = (side: Side) => {
    const [x, y] = [side * 46 - slide * 0.6, 3 - drop * 0.3];
    const shell = d`M${x - side * 2} ${y - 6}q${side * 6} 3 ${side * 2} 11`;
    return layers(
      ellipse(x, y, 9.5, 13, flesh),
      path(shell, { stroke: crease, strokeOpacity: 0.6, strokeWidth: 2 }),
    );
  };
  const cheek = (side: Side) =>
    ellipse(side * 29 + slide, 17 + drop, 9, 6, { fill: '#ff6a5a', fillOpacity: pose.blush });
  const noseX = slide * 1.25;
  const nose = d`M${noseX - 5} ${13 + drop}Q${noseX} ${19.5 + drop} ${noseX + 6} ${12.5 + drop}`;
  const features = layers(
    cheek(-1),
    cheek(1),
    eye(-1, person, pose, crease),
    eye(1, person, pose, crease),
    path(nose, { stroke: crease, strokeWidth: 3 }),
    ellipse(noseX, 8 + drop, 4, 3, white(0.35)),
    person.beard && at(slide * 0.7, drop, beard(person.hair)),
    mouth(person, pose, crease),
    person.moustache && at(slide, drop, moustache(person.hair)),
    person.glasses && at(slide, drop, glasses()),
  );
  const drawing = layers(
    hairBehind(person, slide),
    moulded(ear(-1) + ear(1) + path(face, flesh), 0.3),
    features,
    hairInFront(person, slide),
    brow(-1, person, pose),
    brow(1, person, pose),
    person.strawHat && strawHat(person, slide),
  );
  return `<g transform="rotate(${d`${pose.tilt}`} 0 46)">${drawing}</g>`;
}

function eye(side: Side, { eyes: colour, lashes }: Person, pose: Pose, crease: string): string {
  const { turn, nod, gaze } = pose;
  const open = pose.eyes[side < 0 ? 0 : 1];
  const near = side === Math.sign(turn);
  const x = side * 20.5 + turn * 9 * (near ? 0.85 : 1.1);
  const y = -4 + nod * 7;
  const rx = 12.8 * (1 - Math.abs(turn) * (near ? 0.12 : 0.02));
  const ry = 15.2 * open;
  const line = (strokeWidth: number): Paint => ({ stroke: colours.ink, strokeWidth });
  if (open < 0.16) {
    const laughing = pose.smile > 9 ? -1 : 1;
    return layers(
      path(d`M${x - rx} ${y + 2}Q${x} ${y + 2 + 9 * laughing} ${x + rx} ${y + 2}`, line(3.6)),
      lashes && path(d`M${x + side * rx} ${y + 2}l${side * 5} -3`, line(2.6)),
    );
  }
  const [irisX, irisY] = [x + gaze[0] * 4.2, y + gaze[1] * 4.2 + Math.max(0, 1 - open) * 2];
  const iris = layers(
    circle(irisX, irisY, 9.6, outward({}, tone(colour, 0.2), [0.75, colour], tone(colour, -0.16))),
    circle(irisX, irisY, 5.4, '#1d1030'),
    circle(irisX - 2.8, irisY - 3.4, 3.1, '#fff'),
    circle(irisX + 3, irisY + 3.2, 1.4, white(0.8)),
    ellipse(x, y - ry, rx * 1.2, ry * 0.42, { fill: '#5a2f7a', fillOpacity: 0.2 }),
  );
  const lid = d`M${x - rx} ${y - ry * 0.14}A${rx} ${ry} 0 0 1 ${x + rx} ${y - ry * 0.14}`;
  const fold = d`M${x - rx * 0.8} ${y - ry * 1.16}Q${x} ${y - ry * 1.52} ${x + rx * 0.8} ${y - ry * 1.16}`;
  const lash = (along: number, up: number, dx: number, dy: number) =>
    d`M${x + side * rx * along} ${y - ry * up}l${side * dx} ${-dy}`;
  return layers(
    ellipse(x, y, rx, ry, '#fff'),
    clipped(ellipse(x, y, rx, ry, '#000'), iris),
    path(lid, line(3.6)),
    path(fold, { stroke: crease, strokeOpacity: 0.7, strokeWidth: 1.8 }),
    lashes && path(lash(0.98, 0.3, 6, 4) + lash(0.8, 0.62, 5, 5), line(2.6)),
  );
}

function brow(side: Side, person: Person, pose: Pose): string {
  const [height, slant] = side < 0 ? [pose.brows[0], pose.slant[0]] : [pose.brows[1], pose.slant[1]];
  const x = side * 20 + pose.turn * 9;
  const y = -27 + pose.nod * 7 - height * 6 - (person.glasses ? 2 : 0);
  const arch = d`Q${x - side} ${y - 5 - Math.max(0, height) * 2.4} ${x + side * 12} ${y + 1.5 - slant * 3}`;
  return path(d`M${x - side * 11} ${y + 2 + slant * 7}${arch}`, {
    stroke: person.brows ?? tone(person.hair, -0.12),
    strokeWidth: person.lashes ? 4 : 5.6,
  });
}

function mouth({ lips = '#8d2238' }: Person, pose: Pose, crease: string): string {
  const { smile, round, turn } = pose;
  const x = turn * 8.5;
  const y = 29 + pose.nod * 5.6 - smile * 0.55;
  const width = pose.mouth * (1 - Math.abs(turn) * 0.08) * (1 - round * 0.45);
  const depth = pose.open * 24;
  if (depth < 2.5) {
    const corner = (side: Side) =>
      d`M${x + side * (width + 3)} ${y - 2 * Math.sign(smile)}l${-side * 4} ${3 * Math.sign(smile)}`;
    return layers(
      path(corner(-1) + corner(1), { stroke: crease, strokeWidth: 2.4 }),
      path(d`M${x - width} ${y}Q${x} ${y + smile * 2} ${x + width} ${y}`, {
        stroke: '#7b1f33',
        strokeWidth: 3.8,
      }),
    );
  }
  const middle = y + smile * (1 - round) - round * 9;
  const foot = y + smile + depth * 1.12;
  const upperLip = d`M${x - width} ${y}Q${x} ${middle} ${x + width} ${y}`;
  const side = y + smile * 0.7 + depth;
  const opening = [
    upperLip,
    d`C${x + width * 0.95} ${side} ${x + width * 0.5} ${foot} ${x} ${foot}`,
    d`C${x - width * 0.5} ${foot} ${x - width * 0.95} ${side} ${x - width} ${y}Z`,
  ].join('');
  const teeth = d`${upperLip}v${3 + depth * 0.16}Q${x} ${middle + 7 + depth * 0.2} ${x - width} ${y + 3 + depth * 0.16}Z`;
  const inside = layers(
    ellipse(x, y + smile + depth * 1.2, width * 0.62, depth * 0.5, '#ff6f7d'),
    pose.teeth && path(teeth, '#fff'),
  );
  return (
    path(opening, { fill: '#7b1830', stroke: lips, strokeWidth: 3.4 }) +
    clipped(path(opening, '#000'), inside)
  );
}

function moustache(hair: string): string {
  const hanging = 'M0 22C-10 17 -22 22 -27 17C-26 30 -8 32 0 26C8 32 26 30 27 17C22 22 10 17 0 22Z';
  return path(hanging, { fill: hairFill(hair), stroke: '#8f97b3', strokeWidth: 1.6 });
}

function beard(hair: string): string {
  const full =
    'M-50 -10C-46 8 -38 20 -26 19C-16 12 -8 13 0 17C8 13 16 12 26 19C38 20 46 8 50 -10C56 20 52 44 42 56C38 70 22 74 14 78C8 86 -8 86 -14 78C-22 74 -38 70 -42 56C-52 44 -56 20 -50 -10Z';
  const locks = 'M-32 44Q-30 56 -22 62M32 44Q30 56 22 62M-10 54Q-8 66 0 72M12 56Q10 62 8 66';
  const line = { stroke: tone(hair, -0.16), strokeOpacity: 0.5, strokeWidth: 2.4 };
  return moulded(path(full, hairFill(hair)), 0.3) + path(locks, line);
}

function glasses(): string {
  const lens = { fill: '#fff', fillOpacity: 0.12, stroke: '#3a3550', strokeWidth: 3.4 };
  const bridge = path('M-4 -6q4 -4 8 0', { ...lens, fill: 'none' });
  return circle(-20, -4, 17, lens) + circle(20, -4, 17, lens) + bridge;
}
