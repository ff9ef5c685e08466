// Drawings from the icon packages, by name, each in a square of `size` with its corner at the origin.
// Look at a drawing before you use it: some animals are heads only, and `jack-o-lantern` isn't a pumpkin.
import { packageEyes } from './animals/package-eyes.ts';
import type { Pose } from './animals/pose.ts';
import { tone } from './colour.ts';
import { type Finish, finished } from './finish.ts';
import { readFrom, type Source } from './sources.ts';
import { at, between, clipped, group, newId, path } from './svg.ts';

interface IconSet {
  icons: Record<string, { body: string }>;
  aliases: Record<string, { parent: string }>;
  width: number;
}

export interface ThingFinish extends Omit<Finish, 'size' | 'box'> {
  /** How an animal feels and where it looks: `posed('scared', { look: [1, 0] })`. */
  pose?: Pose;
}

/** A drawing of the Noto package with the house finish: the usual way to show a thing. */
export function thing(name: string, size: number, { pose, ...finish }: ThingFinish = {}): string {
  return finished(flatThing(name, size, pose), { size, ...finish });
}

/** A Noto drawing without the finish: for backgrounds, and for parts of a thing finished as a whole. */
export function flatThing(name: string, size: number, pose?: Pose): string {
  const { body, width, ownName } = icon('@iconify-json/noto', name);
  return at(0, 0, body + packageEyes(ownName, pose), { scale: size / width });
}

/** A game-icons drawing as if moulded in clay, for things that Noto lacks. */
export function clayThing(name: string, size: number, colour: string, finish: ThingFinish = {}): string {
  const { body, width } = icon('@iconify-json/game-icons', name);
  const dark = tone(colour, -0.22, 1.1, -10);
  const light = between([0, 0], [0, width], tone(colour, 0.08), tone(colour, -0.08));
  const paintedIn = (fill: string) => body.replaceAll('currentColor', fill);
  const moulded = group({ fill: dark, stroke: dark, strokeWidth: 22 }, paintedIn(dark)) + paintedIn(light);
  return finished(at(0, 0, moulded, { scale: size / width }), { size, ...finish });
}

/** A game-icons drawing as a flat shape, for signs and stamps. */
export function flatIcon(name: string, size: number, colour: string): string {
  const { body, width } = icon('@iconify-json/game-icons', name);
  return at(0, 0, body.replaceAll('currentColor', colour), { scale: size / width });
}

/** Changes the colours of a drawing: `change` gets each one, such as `#ffc61f`, and returns another. */
export function recoloured(drawing: string, change: (colour: string) => string): string {
  return drawing.replace(/(?<=(?:fill|stroke|stop-color)=")#(?:[0-9a-f]{3}){1,2}(?=")/gi, change);
}

/** A flat national flag by its two-letter code, `width` wide and three quarters of that high. */
export function flag(country: string, width: number): string {
  const file = readFrom('flag-icons', `flags/4x3/${country}.svg`).toString();
  const body = file
    .replace(/^[\s\S]*?<svg[^>]*>|<\/svg>\s*$/g, '')
    // The renderer leaves out markers, such as the stars of the USA, on a line that has no paint at all.
    .replace('fill="none" marker-mid', 'fill="#000" fill-opacity="0" marker-mid');
  const [flagWidth, flagHeight] = [640, 480]; // the same in every file
  const cloth = clipped(path(`M0 0H${flagWidth}V${flagHeight}H0Z`, '#000'), withOwnIds(body));
  return at(0, 0, cloth, { scale: width / flagWidth });
}

const sets = new Map<Source, IconSet>();

function icon(source: Source, name: string): { body: string; width: number; ownName: string } {
  const set = sets.get(source) ?? (JSON.parse(readFrom(source, 'icons.json').toString()) as IconSet);
  sets.set(source, set);
  let entry = name;
  while (!set.icons[entry]) {
    const alias = set.aliases[entry];
    if (!alias) throw new Error(`${source} has no drawing "${name}"`);
    entry = alias.parent;
  }
  return { body: withOwnIds(set.icons[entry]!.body), width: set.width, ownName: entry };
}

/** Renames the ids in a package's drawing. Packages number gradients alike: two drawings would share them. */
function withOwnIds(body: string): string {
  const plain = `<g stroke-linecap="butt" stroke-linejoin="miter">${body}</g>`;
  if (!body.includes('id="')) return plain;
  const own = newId();
  return plain
    .replace(/\bid="([^"]+)"/g, `id="${own}-$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${own}-$1)`)
    .replace(/href="#([^"]+)"/g, `href="#${own}-$1"`);
}
