// Takes the filters out of a picture before it is rendered: an image replaces each group that has one.
// The renderer's own filters would take ten times as long as all the rest of the drawing.
import { crc32, deflateSync } from 'node:zlib';
import { applyFilter, type Filter, newPlane, type Plane, putPlanesBack, readFilter } from './filter-steps.ts';
import { type Drawing, extentOf, nameOfImage, rasterise } from './rasterise.ts';

/** As SVG writes it: a b c d e f. */
type Matrix = readonly number[];

interface Group {
  attributes: string;
  /** From the group's own units to pixels. */
  matrix: Matrix;
  filter?: Filter;
  /** How far its own filter and those round it spread together, in pixels. */
  reach: number;
}

/** In pixels of the picture. */
interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

interface Picture {
  /** Pixels in a unit of the drawing. */
  scale: number;
  canvas: Area;
  definitions: Map<string, string>;
  images: Buffer[];
}

/** The pixels of an `area`, and the part of it where something is seen. */
interface Seen {
  pixels: Uint8Array;
  area: Area;
  seen: Area;
}

const PARTS =
  /^<svg .*?width="(\d+)" height="(\d+)" viewBox="0 0 (\S+) .*?><defs>(.*?)<\/defs>(<g.*)<\/svg>$/s;

/**
 * Returns the picture without filters. `fineness` is how many times larger than its size it will be drawn.
 */
export async function withoutFilters(svg: string, fineness: number): Promise<Drawing> {
  const [, width, height, unitsWide, definitions = '', body = ''] = PARTS.exec(svg) ?? [];
  if (!definitions.includes('<filter ')) return { svg, images: [] };
  const picture: Picture = {
    scale: (Number(width) * fineness) / Number(unitsWide),
    canvas: { left: 0, top: 0, right: Number(width) * fineness, bottom: Number(height) * fineness },
    definitions: new Map(
      definitions.split('\n').map((markup) => [/ id="([^"]*)"/.exec(markup)?.[1] ?? '', markup]),
    ),
    images: [],
  };
  const head = svg.slice(0, -body.length - '</svg>'.length);
  return { svg: `${head}${await resolved(body, picture)}</svg>`, images: picture.images };
}

/** Walks through the groups and replaces those with a filter, inner ones before outer ones. */
async function resolved(body: string, picture: Picture): Promise<string> {
  const { scale, definitions } = picture;
  const filters = new Map<string, Filter | undefined>();
  for (const [id, markup] of definitions)
    if (markup.startsWith('<filter ')) filters.set(id, readFilter(markup));

  const open: Group[] = [{ attributes: '', matrix: [scale, 0, 0, scale, 0, 0], reach: 0 }];
  const before: string[] = []; // the text before each open group that has a filter
  let text = '';
  let done = 0;
  const takeUpTo = (tag: RegExpMatchArray) => {
    text += body.slice(done, tag.index);
    done = tag.index! + tag[0].length;
  };
  for (const tag of body.matchAll(/<g\b([^>]*)>|<\/g>/g)) {
    const [, attributes] = tag;
    if (attributes?.endsWith('/')) continue;
    if (attributes === undefined) {
      const group = open.pop()!;
      if (!group.filter) continue;
      takeUpTo(tag);
      text = before.pop() + (await filtered(text, group, open, picture));
    } else {
      const around = open.at(-1)!;
      const matrix = transformsOf(attributes).reduce(times, around.matrix);
      const filter = filters.get(/ filter="url\(#([^)]*)\)"/.exec(attributes)?.[1] ?? '');
      const reach = around.reach + (filter?.reach ?? 0) * Math.max(...scaleOf(matrix));
      open.push({ attributes, matrix, filter, reach });
      if (!filter) continue;
      takeUpTo(tag);
      before.push(text);
      text = '';
    }
  }
  return text + body.slice(done);
}

/**
 * Returns a group with an image in place of its content and its filter.
 * The image lies exactly on the picture's pixels.
 */
async function filtered(content: string, group: Group, around: Group[], picture: Picture): Promise<string> {
  const { attributes, matrix, reach } = group;
  const filter = group.filter!;
  const { canvas, images } = picture;
  const within = overlap(boundsOf(filter.region, matrix), grown(canvas, Math.ceil(reach)));
  const drawn = within && (await render(content, [...around, group], within, picture));
  if (!drawn) return '';
  const scale = scaleOf(matrix);
  const part = overlap(grown(drawn.seen, Math.ceil(filter.reach * Math.max(...scale))), within)!;
  const [width, height] = [part.right - part.left, part.bottom - part.top];
  putPlanesBack();
  const planes = applyFilter(filter, planesOf(drawn, part), { width, height, scale });
  const name = nameOfImage(images.push(png(planes, width, height)) - 1);
  const place = `x="${part.left}" y="${part.top}" width="${width}" height="${height}"`;
  const image = `<image transform="matrix(${inverse(matrix).join(' ')})" ${place} image-rendering="optimizeSpeed" xlink:href="${name}"/>`;
  return `<g${attributes.replace(/ filter="[^"]*"/, '')}>${image}</g>`;
}

/**
 * Draws the content of a group, with everything that it inherits from the groups round it.
 * Undefined if nothing is seen.
 */
async function render(
  content: string,
  groups: Group[],
  within: Area,
  { scale, definitions, images }: Picture,
): Promise<Seen | undefined> {
  // Clips, masks and opacity apply to a group as a whole: they stay on the group, outside its image.
  const inherited = groups.map(
    ({ attributes }) => `<g${attributes.replace(/ (filter|clip-path|mask|opacity|style)="[^"]*"/g, '')}>`,
  );
  const text = inherited.join('') + content + '</g>'.repeat(groups.length);
  const shapes = `<defs>${neededBy(text, definitions)}</defs>${text}`;
  const viewOf = ({ left, top, right, bottom }: Area) => {
    const [width, height] = [right - left, bottom - top];
    const box = [left, top, width, height].map((pixels) => pixels / scale).join(' ');
    return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="${box}">${shapes}</svg>`;
  };
  const extent = extentOf(viewOf(within));
  const all = extent && boundsOf(extent, [scale, 0, 0, scale, 0, 0]);
  const seen = all && overlap(grown(all, 1), within);
  if (!seen) return undefined;
  const area = withRoomFor(all, seen);
  const { pixels } = await rasterise({ svg: viewOf(area), images });
  return { pixels, area, seen };
}

/**
 * Enlarges an area for the renderer, which breaks down over shapes that lie more than two widths from its
 * left edge, or more than two heights from its top.
 */
function withRoomFor(all: Area, { left, top, right, bottom }: Area): Area {
  const missing = (from: number, size: number, first: number, last: number) =>
    Math.max((last - from - 2 * size) / 3, (from - 2 * size - first) / 5);
  const across = missing(left, right - left, all.left, all.right);
  const down = missing(top, bottom - top, all.top, all.bottom);
  return grown({ left, top, right, bottom }, Math.max(0, Math.ceil(across), Math.ceil(down)));
}

/** The definitions that some markup refers to, directly or not. */
function neededBy(markup: string, definitions: Map<string, string>): string {
  const needed = new Set<string>();
  const look = (text: string) => {
    for (const [, id = ''] of text.matchAll(/(?:url\(|href=")#([^")]+)/g)) {
      const definition = definitions.get(id);
      if (!definition || needed.has(definition)) continue;
      needed.add(definition);
      look(definition);
    }
  };
  look(markup);
  return [...needed].join('');
}

// ---- areas of pixels

/** Splits pixels into planes of red, green, blue and alpha, which cover `part`. */
function planesOf({ pixels, area, seen }: Seen, part: Area): Plane[] {
  const [drawnWidth, width, height] = [
    area.right - area.left,
    part.right - part.left,
    part.bottom - part.top,
  ];
  const planes = [0, 1, 2, 3].map(() => newPlane(width * height).fill(0));
  const [red, green, blue, alpha] = planes as [Plane, Plane, Plane, Plane];
  for (let y = seen.top; y < seen.bottom; y++) {
    let from = 4 * ((y - area.top) * drawnWidth + seen.left - area.left);
    let to = (y - part.top) * width + seen.left - part.left;
    for (let x = seen.left; x < seen.right; x++, from += 4, to++) {
      red[to] = pixels[from]!;
      green[to] = pixels[from + 1]!;
      blue[to] = pixels[from + 2]!;
      alpha[to] = pixels[from + 3]!;
    }
  }
  return planes;
}

const grown = ({ left, top, right, bottom }: Area, by: number): Area => ({
  left: left - by,
  top: top - by,
  right: right + by,
  bottom: bottom + by,
});

function overlap(one: Area, other: Area): Area | undefined {
  const both = {
    left: Math.max(one.left, other.left),
    top: Math.max(one.top, other.top),
    right: Math.min(one.right, other.right),
    bottom: Math.min(one.bottom, other.bottom),
  };
  return both.left < both.right && both.top < both.bottom ? both : undefined;
}

function boundsOf(
  { x, y, width, height }: Filter['region'],
  [a = 1, b = 0, c = 0, d = 1, e = 0, f = 0]: Matrix,
): Area {
  const corners = [x, x + width].flatMap((px) =>
    [y, y + height].map((py) => [a * px + c * py + e, b * px + d * py + f] as const),
  );
  return {
    left: Math.floor(Math.min(...corners.map(([px]) => px))),
    top: Math.floor(Math.min(...corners.map(([, py]) => py))),
    right: Math.ceil(Math.max(...corners.map(([px]) => px))),
    bottom: Math.ceil(Math.max(...corners.map(([, py]) => py))),
  };
}

// ---- transforms

function transformsOf(attributes: string): Matrix[] {
  const [, text = ''] = / transform="([^"]*)"/.exec(attributes) ?? [];
  return [...text.matchAll(/(\w+)\(([^)]*)\)/g)].map(([, kind = '', list = '']) => {
    const [p = 0, q, r = 0] = list
      .trim()
      .split(/[\s,]+/)
      .map(Number);
    if (kind === 'translate') return [1, 0, 0, 1, p, q ?? 0];
    if (kind === 'scale') return [p, 0, 0, q ?? p, 0, 0];
    if (kind === 'matrix')
      return list
        .trim()
        .split(/[\s,]+/)
        .map(Number);
    if (kind !== 'rotate') throw new Error(`A group round a filter may not use "${kind}".`);
    const [cos, sin, x, y] = [Math.cos((p * Math.PI) / 180), Math.sin((p * Math.PI) / 180), q ?? 0, r];
    return [cos, sin, -sin, cos, x - cos * x + sin * y, y - sin * x - cos * y];
  });
}

/** Joins two transforms, of which the second one applies first. */
const times = (
  [a = 1, b = 0, c = 0, d = 1, e = 0, f = 0]: Matrix,
  [g = 1, h = 0, i = 0, j = 1, k = 0, l = 0]: Matrix,
): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];

function inverse([a = 1, b = 0, c = 0, d = 1, e = 0, f = 0]: Matrix): Matrix {
  const size = a * d - b * c;
  return [d, -b, -c, a, c * f - d * e, b * e - a * f].map((value) => value / size);
}

const scaleOf = ([a = 1, b = 0, c = 0, d = 1]: Matrix): [across: number, down: number] => [
  Math.hypot(a, b),
  Math.hypot(c, d),
];

// ---- the form in which the renderer takes images

/** Writes planes as a PNG file. Colours in planes are multiplied by alpha, those in the file aren't. */
function png(planes: Plane[], width: number, height: number): Buffer {
  const [red, green, blue, alpha] = planes as [Plane, Plane, Plane, Plane];
  const rows = Buffer.allocUnsafe(height * (1 + 4 * width));
  for (let y = 0, from = 0, to = 0; y < height; y++) {
    rows[to++] = 0; // the row follows without a PNG filter
    for (let x = 0; x < width; x++, from++, to += 4) {
      const cover = alpha[from]!;
      const share = cover === 0 ? 0 : 255 / cover;
      rows[to] = Math.min(255, red[from]! * share + 0.5);
      rows[to + 1] = Math.min(255, green[from]! * share + 0.5);
      rows[to + 2] = Math.min(255, blue[from]! * share + 0.5);
      rows[to + 3] = cover;
    }
  }
  const head = Buffer.alloc(13);
  head.writeUInt32BE(width, 0);
  head.writeUInt32BE(height, 4);
  head.set([8, 6], 8); // eight bits for each channel, with alpha
  const chunks = [chunk('IHDR', head), chunk('IDAT', deflateSync(rows, { level: 0 })), chunk('IEND')];
  return Buffer.concat([Buffer.from('89504e470d0a1a0a', 'hex'), ...chunks.flat()]);
}

function chunk(name: string, data = Buffer.alloc(0)): Buffer[] {
  const head = Buffer.alloc(8);
  head.writeUInt32BE(data.length);
  head.write(name, 4);
  const sum = Buffer.alloc(4);
  sum.writeUInt32BE(crc32(data, crc32(name)));
  return [head, data, sum];
}
