// The guests of a party: toys with a face, 100 high at most.
import { smallAnimal } from '../../../kit/animals/herd.ts';
import { thingFace } from '../../../kit/animals/on-things.ts';
import { lit } from '../../../kit/colour.ts';
import { flower } from '../../../kit/scenery/plants.ts';
import { starPath } from '../../../kit/shapes.ts';
import { across, at, circle, downward, ellipse, layers, path } from '../../../kit/svg.ts';

const painted = (colour: string) => across(lit(colour, 0.07), colour, lit(colour, -0.1));

/** The face of a toy that looks forward to the party. */
const merry = (x: number, y: number, width: number, skin: string) =>
  at(x, y, thingFace({ lid: skin, mood: 'glad', line: 4.6, brow: false }), { scale: width / 100 });

function pinata(): string {
  const paper = ['#ff5f8f', '#ffc61f', '#3fb8e8', '#6ccf4a'];
  const tassels = Array.from({ length: 7 }, (_, i) => {
    const angle = (i / 3.5 - 0.5) * Math.PI;
    const [x, y] = [46 * Math.cos(angle), 46 * Math.sin(angle)];
    return at(x, -52 + y, path('M0 -3L-5 9M0 -3L0 11M0 -3L5 9', { stroke: paper[i % 4]!, strokeWidth: 3.4 }));
  });
  return layers(
    path('M0 -98V-112', { stroke: '#b9793f', strokeWidth: 3.4 }),
    tassels,
    [48, 39, 30].map((radius, i) =>
      path(starPath(0, -52, radius, { points: 7, inner: radius * 0.62 }), {
        fill: paper[i]!,
        stroke: lit(paper[i]!, 0.1),
        strokeWidth: 2.4,
        strokeDasharray: '2 3',
      }),
    ),
    circle(0, -52, 21, '#fff3d6'),
    merry(0, -53, 42, '#fff3d6'),
  );
}

function nestingDoll(): string {
  const body =
    'M0 -100C20 -100 28 -86 26 -72C25 -62 38 -52 39 -32C40 -12 28 0 22 0H-22C-28 0 -40 -12 -39 -32C-38 -52 -25 -62 -26 -72C-28 -86 -20 -100 0 -100Z';
  return layers(
    path(body, painted('#e8453f')),
    path(
      'M0 -100C20 -100 28 -86 26 -72C25 -62 34 -55 36 -46Q0 -34 -36 -46C-34 -55 -25 -62 -26 -72C-28 -86 -20 -100 0 -100Z',
      painted('#ffc61f'),
    ),
    circle(0, -75, 19.5, '#ffdcbc'),
    path('M-18 -82Q-14 -96 0 -95Q14 -96 18 -82Q8 -88 0 -91Q-8 -88 -18 -82Z', '#7a3f22'),
    merry(0, -74, 38, '#ffdcbc'),
    ellipse(0, -20, 24, 17, '#fff3d6'),
    flower(0, -20, 10, '#ff5f8f'),
    path('M-12 -10Q-18 -16 -17 -24M12 -10Q18 -16 17 -24', { stroke: '#4fae3a', strokeWidth: 3 }),
  );
}

function teddy(): string {
  return layers(
    at(0, 0, smallAnimal('bear', 'glad', { wave: 0.7 }, 1.2), { scale: 0.62 }),
    path('M0 -36L-17 -45V-27ZM0 -36L17 -45V-27Z', { fill: '#3f9fe0', stroke: '#3f9fe0', strokeWidth: 4 }),
    circle(0, -36, 4.4, '#2f7fc9'),
    path('M9 -21H21V-9H9Z', { fill: '#ffc61f', stroke: '#8a5a34', strokeWidth: 1.6, strokeDasharray: '3 2' }),
  );
}

/** A prince and a princess of painted wood. */
function woodenPair(): string {
  const doll = (x: number, robe: string, hat: string) =>
    at(
      x,
      0,
      layers(
        path('M-13 -56H13L30 -6Q0 6 -30 -6Z', painted(robe)),
        path('M0 -54L-12 -40L0 -20L12 -40Z', '#fff6e2'),
        path('M-27 -13Q0 -2 27 -13', { stroke: '#ffc61f', strokeWidth: 3.4 }),
        circle(0, -68, 21, downward('#4a4060', '#2f2a45')),
        circle(0, -65, 18, '#ffe9d2'),
        path('M-18 -68Q-12 -84 0 -84Q12 -84 18 -68Q9 -77 0 -77Q-9 -77 -18 -68Z', '#3a3350'),
        merry(0, -63, 35, '#ffe9d2'),
        path('M-8 -88L0 -99L8 -88Z', { fill: hat, stroke: hat, strokeWidth: 4 }),
      ),
    );
  return layers(doll(-30, '#2f6fd0', '#3a3350'), doll(30, '#ff5f7a', '#ffc61f'));
}

export const partyToys = { pinata, nestingDoll, teddy, woodenPair };
