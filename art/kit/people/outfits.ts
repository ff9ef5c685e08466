// What covers the body from the neck to the waist.
import { colours, tone } from '../colour.ts';
import { finished } from '../finish.ts';
import { chance } from '../random.ts';
import { glintPath, starPath } from '../shapes.ts';
import { between, circle, clipped, define, downward, layers, path, rect } from '../svg.ts';
import type { Person } from './cast.ts';

const body =
  'M88 346C92 306 80 280 76 240C78 214 100 205 124 199L176 199C200 205 222 214 224 240C220 280 208 306 212 346Z';

const outfits = { suit, dungarees, hoodie } satisfies Record<string, (person: Person) => string>;

export type Outfit = keyof typeof outfits;

/** A shape cut from the person's cloth. Body and sleeves share its shades, or the sleeves' beginnings would show. */
export function cloth(shape: string, { jacket, outfit }: Person): string {
  const shades = between([0, 199], [0, 346], tone(jacket, 0.07, 1, 5), jacket, tone(jacket, -0.1));
  return path(shape, shades) + (outfit === 'dungarees' ? path(shape, checks(jacket)) : '');
}

function checks(jacket: string): string {
  const stripe = { fill: tone(jacket, 0.14), fillOpacity: 0.55 };
  const squares = rect([0, 0, 8, 20], 0, stripe) + rect([0, 0, 20, 8], 0, stripe);
  return define('pattern', 'width="20" height="20" patternUnits="userSpaceOnUse"', squares);
}

export function dressedBody(person: Person): string {
  return outfits[person.outfit](person);
}

function suit(person: Person): string {
  const { skin, trim, shirt, accent } = person;
  const lapel = downward(tone(trim, 0.12), trim);
  const sparkle = chance(7);
  const sequins = Array.from({ length: 26 }, () => {
    const x = sparkle.pick([sparkle.between(88, 122), sparkle.between(178, 212)]);
    const paint = { fill: '#fff', fillOpacity: sparkle.between(0.35, 0.8) };
    return path(glintPath(x, sparkle.between(226, 336), sparkle.between(1.6, 3.4)), paint);
  });
  return layers(
    moulded(cloth(body, person)),
    sequins,
    path('M126 199L150 300L174 199Z', shirt),
    path('M150 222V300', { stroke: '#c9cbe0', strokeWidth: 2 }),
    circle(150, 246, 2.6, '#3a3550'),
    circle(150, 266, 2.6, '#3a3550'),
    detail(
      path('M126 196L107 208L112 238L126 236L120 248L150 308L148 290Z', lapel) +
        path('M174 196L193 208L188 238L174 236L180 248L150 308L152 290Z', lapel),
    ),
    circle(150, 318, 4.4, { fill: colours.yellow, stroke: colours.ink, strokeWidth: 1.6 }),
    path('M177 264l15 -3l-3 8l-10 2Z', accent),
    neck(skin),
    path('M129 196L150 214L137 222L126 204ZM171 196L150 214L163 222L174 204Z', {
      fill: '#fff',
      stroke: '#b9bcd6',
      strokeWidth: 1.2,
    }),
    detail(
      path('M150 214L128 203Q124 214 128 227ZM150 214L172 203Q176 214 172 227Z', {
        fill: accent,
        stroke: accent,
        strokeWidth: 4,
      }) + rect([144, 208, 12, 13], 4, tone(accent, -0.07)),
    ),
  );
}

function dungarees(person: Person): string {
  const { skin, jacket, trim } = person;
  const denim = downward(tone(trim, 0.08), tone(trim, -0.08));
  const button = (x: number) => circle(x, 254, 5, { fill: '#ffd23b', stroke: colours.ink, strokeWidth: 1.8 });
  return layers(
    moulded(cloth(body, person)),
    neck(skin),
    detail(path('M132 194L150 212L134 226L116 203ZM168 194L150 212L166 226L184 203Z', tone(jacket, 0.05))),
    moulded(
      path('M112 204L126 250H112L98 206ZM188 204L174 250H188L202 206Z', denim) +
        path('M110 246H190L194 286C204 300 210 320 212 350H88C90 320 96 300 106 286Z', denim),
    ),
    rect([128, 262, 44, 30], 6, {
      stroke: '#fff',
      strokeOpacity: 0.55,
      strokeWidth: 2,
      strokeDasharray: '5 4',
    }),
    button(118),
    button(182),
  );
}

function hoodie(person: Person): string {
  const { skin, jacket, trim, accent } = person;
  const seam = { stroke: tone(jacket, -0.2), strokeOpacity: 0.6, strokeWidth: 2.4 };
  const hood = 'M112 206C112 186 132 180 150 180S188 186 188 206C180 226 162 232 150 232S120 226 112 206Z';
  return layers(
    moulded(cloth(body, person)),
    path('M112 346L120 300H180L188 346', seam),
    detail(path(hood, downward(tone(trim, 0.04), tone(trim, -0.08)))),
    neck(skin),
    path('M134 198Q150 216 166 198', { stroke: tone(trim, -0.14), strokeWidth: 4 }),
    path('M138 222V250M162 222V250', { stroke: '#fff', strokeWidth: 3.4 }),
    detail(path(starPath(150, 276, 15), { fill: accent, stroke: accent, strokeWidth: 5 })),
  );
}

function neck(skin: string): string {
  const shape = path('M134 168H166V200Q150 214 134 200Z', '#000');
  const chinShadow = path('M134 168H166V196Q150 210 134 196Z', { fill: '#6b2b4e', fillOpacity: 0.25 });
  return clipped(shape, rect([134, 168, 32, 46], 0, tone(skin, -0.09, 1.15, -6)) + chinShadow);
}

function moulded(part: string): string {
  const box = [70, 190, 160, 160] as const;
  return finished(part, { size: 110, box, outline: 2.8, light: 0.42, shade: 0.36, shadow: false });
}

function detail(part: string): string {
  const box = [100, 186, 100, 126] as const;
  return finished(part, { size: 55, box, outline: 2, light: 0.7, shade: 0.4, shadow: false });
}
