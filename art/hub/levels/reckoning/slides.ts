// Slides of one height and one length that bend differently.
import { colours } from '../../../kit/colour.ts';
import { circle, downward, layers, outward, type Point, path, polyline } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const [left, top, radius] = [-92, -52, 60];
const [length, height] = [Math.PI * radius, 2 * radius];

/** How far along and how far down the track is at a share of the way. */
const courses: Record<string, (share: number) => Point> = {
  // What a point on the rim of a rolling wheel draws.
  cycloid: (share) => {
    const turn = share * Math.PI;
    return [radius * (turn - Math.sin(turn)), radius * (1 - Math.cos(turn))];
  },
  straight: (share) => [share * length, share * height],
  hill: (share) => [Math.sin((share * Math.PI) / 2) * length, (1 - Math.cos((share * Math.PI) / 2)) * height],
  waves: (share) => [share * length, share * height - 9 * Math.sin(share * Math.PI * 4)],
};

export function slide(course: 'cycloid' | 'straight' | 'hill' | 'waves'): string {
  const track = Array.from({ length: 41 }, (_, i): Point => {
    const [along, down] = courses[course]!(i / 40);
    return [left + along, top + down];
  });
  const foot = top + height;
  return layers(
    toy(
      layers(
        path(`${polyline(track)}V${foot + 8}H${left}Z`, downward('#ffe9b8', '#f2b45e')),
        path(polyline(track), { stroke: '#2f7fd6', strokeWidth: 8 }),
      ),
    ),
    toy(circle(left + 6, top - 15, 13, outward({ x: 0.35, y: 0.3 }, '#ff9a8a', colours.red, '#c9302a'))),
  );
}
