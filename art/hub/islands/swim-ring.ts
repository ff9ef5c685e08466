// The swim ring that careful swimmers wear.
import { lit } from '../../kit/colour.ts';
import { d, layers, path } from '../../kit/svg.ts';

/** A striped ring about (x, y) with `swimmer` in it. */
export function inSwimRing(
  x: number,
  y: number,
  radius: number,
  swimmer: string,
  colour = '#ff5f8f',
): string {
  const [ry, thick] = [radius * 0.36, radius * 0.3];
  const arc = (sweep: 0 | 1) => d`M${x - radius} ${y}A${radius} ${ry} 0 0 ${sweep} ${x + radius} ${y}`;
  const half = (sweep: 0 | 1, shade: number) => {
    const dashes = d`${radius * 0.38} ${radius * 0.34}`;
    const stripes = { strokeWidth: thick, strokeDasharray: dashes, strokeLinecap: 'butt' } as const;
    return layers(
      path(arc(sweep), { stroke: '#5a1f52', strokeWidth: thick + 5 }),
      path(arc(sweep), { stroke: lit('#fffaf2', shade), strokeWidth: thick }),
      path(arc(sweep), { stroke: lit(colour, shade), ...stripes }),
    );
  };
  const shine = d`M${x - radius * 0.86} ${y + ry * 0.2}A${radius} ${ry} 0 0 0 ${x} ${y + ry * 0.78}`;
  return layers(
    half(1, -0.1),
    swimmer,
    half(0, 0),
    path(shine, { stroke: '#fff', strokeOpacity: 0.65, strokeWidth: thick * 0.18 }),
  );
}
