// A person from head to foot: what `person` draws, on legs. The canvas is as wide as a person's, and `height` high.
import { tone } from '../colour.ts';
import { finished } from '../finish.ts';
import { at, d, downward, ellipse, layers, path } from '../svg.ts';
import { type CastName, cast, type Person } from './cast.ts';
import { person, personSize } from './person.ts';
import type { Pose, PoseChange, PoseName } from './poses.ts';

/** The soles stand on `foot`. */
export const standingSize = { width: personSize.width, height: 494, foot: 476 } as const;

export const trousers = ({ trim }: Person) => tone(trim, 0.03);

export function standingPerson(
  who: CastName | Person,
  how: PoseName | PoseChange | Pose = 'rest',
  worn = '',
): string {
  const look: Person = typeof who === 'string' ? cast[who] : who;
  return layers(legs(look), person(look, how), worn);
}

/** The same on the ground at (x, foot), `height` high without a hat. What is `worn` is drawn on the person's canvas. */
export function personAt(
  x: number,
  foot: number,
  height: number,
  who: CastName | Person,
  how: PoseName | PoseChange | Pose = 'rest',
  worn = '',
): string {
  const scale = height / (standingSize.foot - 32);
  const figure = at(
    x - (standingSize.width / 2) * scale,
    foot - standingSize.foot * scale,
    standingPerson(who, how, worn),
    { scale },
  );
  const box = [x - height * 0.5, foot - height * 1.3, height, height * 1.34] as const;
  // Drawn small, its own outlines are too thin for a picture of toys.
  return finished(figure, { size: 110, box, outline: 2, light: 0, shade: 0, shadow: false });
}

function legs(look: Person): string {
  const cloth = trousers(look);
  const leg = (side: 1 | -1) => {
    const out = (x: number) => 150 + side * x;
    const shoe = d`M${out(8)} 470Q${out(4)} 444 ${out(28)} 442Q${out(50)} 441 ${out(70)} 456Q${out(79)} 465 ${out(73)} 473Q${out(70)} 476 ${out(62)} 476H${out(16)}Q${out(9)} 476 ${out(8)} 470Z`;
    const trouser = d`M${out(0)} 336H${out(61)}Q${out(62)} 400 ${out(55)} 452Q${out(34)} 460 ${out(12)} 452Q${out(9)} 410 ${out(2)} 374Z`;
    const leather = look.lashes ? look.jacket : '#4a2f6a';
    return layers(
      belowWaist(path(shoe, downward(tone(leather, 0.1), leather))),
      ellipse(out(56), 456, 8, 3.4, { fill: '#fff', fillOpacity: 0.6 }, side * 24),
      belowWaist(path(trouser, downward(tone(cloth, 0.04), tone(cloth, 0.08), tone(cloth, -0.02)))),
      path(d`M${out(35)} 366Q${out(36)} 410 ${out(33)} 446`, {
        stroke: tone(cloth, -0.12),
        strokeOpacity: 0.6,
        strokeWidth: 2.4,
      }),
    );
  };
  return layers(leg(-1), leg(1));
}

/** The house finish for what is below the waist. */
export const belowWaist = (drawing: string) =>
  finished(drawing, {
    size: 110,
    box: [60, 320, 180, 180],
    outline: 2.8,
    light: 0.36,
    shade: 0.36,
    shadow: false,
  });
