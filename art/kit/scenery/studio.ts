// The stage of a quiz show.
import { blurred } from '../finish.ts';
import { chance } from '../random.ts';
import { circle, d, downward, ellipse, layers, outward, path } from '../svg.ts';
import { glow, sky } from './sky.ts';

/** A dark hall: arches with bulbs round the stage, beams from above, light on the floor. */
export function studio(width: number, height: number, seed = 7): string {
  const random = chance(seed);
  const unit = Math.min(width, height) / 540;
  const [middle, floor] = [width / 2, height * 0.52];
  const arches = ['#7c46ff', '#5a2ce0', '#4722bd', '#391a9c'].map((colour, i) => {
    const radius = (170 + i * 58) * unit;
    const count = 26 + i * 6;
    const bulbs = Array.from({ length: count + 1 }, (_, k) => {
      const angle = Math.PI * (1 + k / count);
      const place = [middle + radius * Math.cos(angle), floor + radius * Math.sin(angle)] as const;
      const fill = (i + k) % 2 ? '#ffd95a' : '#ffffff';
      return circle(...place, (5 - i * 0.6) * unit, { fill, fillOpacity: 0.95 - i * 0.17 });
    });
    const arch = d`M${middle - radius} ${floor}A${radius} ${radius} 0 0 1 ${middle + radius} ${floor}`;
    return layers(
      path(arch, { stroke: colour, strokeOpacity: 0.75, strokeWidth: (34 - i * 4) * unit }),
      bulbs,
    );
  });
  const confetti = Array.from({ length: 34 }, (_, i) =>
    circle(random() * width, random() * height * 0.5, random.between(3, 13) * unit, {
      fill: ['#ff8bd8', '#8fd0ff', '#ffe08a'][i % 3],
      fillOpacity: random.between(0.08, 0.22),
    }),
  );
  const light = downward([0, '#fff', 0.55], [1, '#b78cff', 0]);
  const beams = [
    { x: 40 * unit, turn: -26, spread: 70 },
    { x: 150 * unit, turn: -10, spread: 60 },
    { x: width - 150 * unit, turn: 10, spread: 60 },
    { x: width - 40 * unit, turn: 26, spread: 70 },
  ].map(({ x, turn, spread }) => {
    const cone = d`M${x - 9 * unit} -10H${x + 9 * unit}L${x + spread * unit} ${height * 0.62}H${x - spread * unit}Z`;
    return `<g opacity=".5" transform="${d`rotate(${turn} ${x} 0)`}">${path(cone, light)}</g>`;
  });
  return layers(
    sky(width, height, [0, '#3a1690'], [0.45, '#2b0f78'], [1, '#140640']),
    glow(middle, height * 0.4, width * 0.7, height * 0.32, '#ff7be0', 0.55),
    arches,
    confetti,
    blurred(layers(beams), 7 * unit, [0, 0, width, height * 0.7]),
    ellipse(middle, height * 0.66, width * 0.86, height * 0.15, outward({}, '#b46bff', '#5a23c8', '#1d0a55')),
    ellipse(middle, height * 0.655, width * 0.6, height * 0.085, { fill: '#fff', fillOpacity: 0.1 }),
  );
}
