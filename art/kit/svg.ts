// Draws shapes as SVG text. A drawing is a plain string: `layers` joins drawings, `at` places them.
// Gradients, clips and filters go into the definitions of the picture being drawn, each once. So drawings can
// only be made inside `svgPicture`.

export type Box = readonly [x: number, y: number, width: number, height: number];
export type Point = readonly [x: number, y: number];

/**
 * SVG attributes in camelCase, or just the colour of the fill.
 * A stroke without a fill leaves the inside empty.
 */
export type Paint =
  | string
  | {
      fill?: string;
      fillOpacity?: number;
      stroke?: string;
      strokeWidth?: number;
      strokeOpacity?: number;
      strokeDasharray?: string;
      strokeDashoffset?: number;
      /** Ends of open lines; round by default. */
      strokeLinecap?: 'butt';
      opacity?: number;
      filter?: string;
    };

/**
 * A colour of a gradient, alone or with its place (0 to 1) and opacity.
 * Without places, colours spread evenly.
 */
export type Stop = string | readonly [at: number, colour: string, opacity?: number];

interface Canvas {
  /** Ids of the definitions, by their markup. */
  definitions: Map<string, string>;
  count: number;
  /** True while a drawing is only being measured. */
  measured: boolean;
}

let canvas: Canvas | undefined;

/**
 * Returns the SVG text of a whole picture. `density` is the number of texture pixels in a design pixel.
 * `measured` is for finding out how large a drawing is: clipped drawings are replaced by their windows.
 */
export function svgPicture(
  width: number,
  height: number,
  density: number,
  draw: () => string,
  { measured = false } = {},
): string {
  const outer = canvas;
  const own: Canvas = { definitions: new Map(), count: 0, measured };
  canvas = own;
  try {
    const body = draw();
    // Each definition stands on a line of its own: `withoutFilters` finds them by their lines.
    const definitions = [...own.definitions]
      .map(([markup, id]) => markup.replaceAll('\n', ' ').replace(' ', ` id="${id}" `))
      .join('\n');
    // A picture has whole texture pixels: where its size falls between two, only the canvas grows.
    const [w, h] = [Math.ceil(width * density), Math.ceil(height * density)];
    return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${w}" height="${h}" viewBox="0 0 ${w / density} ${h / density}"><defs>${definitions}</defs><g stroke-linecap="round" stroke-linejoin="round">${body}</g></svg>`;
  } finally {
    canvas = outer;
  }
}

/** Returns an id that no other part of this picture has. */
export function newId(): string {
  if (!canvas)
    throw new Error('Drawings are made inside svgPicture: hand over the function, not its result.');
  canvas.count += 1;
  return `i${canvas.count.toString(36)}`;
}

/** Puts an element into the picture's definitions and returns the reference to it, such as `url(#i3)`. */
export function define(element: string, attributes: string, content: string): string {
  const markup = `<${element} ${attributes}>${content}</${element}>`;
  const id = canvas?.definitions.get(markup) ?? newId();
  canvas?.definitions.set(markup, id);
  return `url(#${id})`;
}

/** A number as text, with two decimals at most: more can't be seen, and might differ between machines. */
export function short(value: number): string {
  return String(Math.round(value * 100) / 100);
}

// ---- fills

/** A gradient from the top of the shape to its foot. */
export function downward(...stops: Stop[]): string {
  return define('linearGradient', 'x1="0" y1="0" x2="0" y2="1"', stopList(stops));
}

/** A gradient from the left edge of the shape to the right one. */
export function across(...stops: Stop[]): string {
  return define('linearGradient', 'x1="0" y1="0" x2="1" y2="0"', stopList(stops));
}

/** A gradient between two points of the drawing. Shapes that share it look cut from one piece. */
export function between([x1, y1]: Point, [x2, y2]: Point, ...stops: Stop[]): string {
  const line = `x1="${short(x1)}" y1="${short(y1)}" x2="${short(x2)}" y2="${short(y2)}"`;
  return define('linearGradient', `${line} gradientUnits="userSpaceOnUse"`, stopList(stops));
}

/** A round gradient from a point of the shape outwards; `x`, `y`, `radius` are shares of the shape's box. */
export function outward({ x = 0.5, y = 0.5, radius = 0.5 }, ...stops: Stop[]): string {
  return define('radialGradient', `cx="${x}" cy="${y}" r="${radius}"`, stopList(stops));
}

/** A round gradient from a point of the drawing outwards. Shapes that share it look cut from one piece. */
export function around([x, y]: Point, radius: number, ...stops: Stop[]): string {
  const circle = `cx="${short(x)}" cy="${short(y)}" r="${short(radius)}"`;
  return define('radialGradient', `${circle} gradientUnits="userSpaceOnUse"`, stopList(stops));
}

function stopList(stops: Stop[]): string {
  return stops
    .map((stop, i) => {
      const [at, colour, opacity = 1] =
        typeof stop === 'string' ? [i / Math.max(1, stops.length - 1), stop] : stop;
      return `<stop offset="${short(at)}" stop-color="${colour}"${opacity < 1 ? ` stop-opacity="${short(opacity)}"` : ''}/>`;
    })
    .join('');
}

// ---- shapes

/** `radius` is that of the corners. */
export function rect([x, y, width, height]: Box, radius: number, paint: Paint): string {
  const place = `x="${short(x)}" y="${short(y)}" width="${short(width)}" height="${short(height)}"`;
  return `<rect ${place}${radius ? ` rx="${short(radius)}"` : ''}${attributes(paint)}/>`;
}

export function circle(x: number, y: number, radius: number, paint: Paint): string {
  return `<circle cx="${short(x)}" cy="${short(y)}" r="${short(radius)}"${attributes(paint)}/>`;
}

/** An ellipse about (x, y); `turn` is in degrees, clockwise. */
export function ellipse(x: number, y: number, rx: number, ry: number, paint: Paint, turn = 0): string {
  const turned = turn ? ` transform="rotate(${short(turn)} ${short(x)} ${short(y)})"` : '';
  return `<ellipse cx="${short(x)}" cy="${short(y)}" rx="${short(rx)}" ry="${short(ry)}"${turned}${attributes(paint)}/>`;
}

export function path(d: string, paint: Paint): string {
  return `<path d="${d}"${attributes(paint)}/>`;
}

/** Path data with its numbers kept short: d`M${x} ${y}h${width}`. */
export function d(text: TemplateStringsArray, ...values: (number | string)[]): string {
  return String.raw(
    { raw: text },
    ...values.map((value) => (typeof value === 'number' ? short(value) : value)),
  );
}

/** Path data of a line through the points, such as `M10 20L30 40`. */
export function polyline(points: readonly Point[]): string {
  return `M${points.map(([x, y]) => d`${x} ${y}`).join('L')}`;
}

/** Path data of a closed shape with these corners. */
export function polygon(points: readonly Point[]): string {
  return `${polyline(points)}Z`;
}

function attributes(paint: Paint): string {
  if (typeof paint === 'string') return ` fill="${paint}"`;
  const all = paint.stroke && !paint.fill ? { fill: 'none', ...paint } : paint;
  return Object.entries(all)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => {
      const attribute = name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
      return ` ${attribute}="${typeof value === 'number' ? short(value) : value}"`;
    })
    .join('');
}

// ---- drawings made of drawings

/** Drawings on top of each other, the first one lowest. */
export function layers(...drawings: (string | false | undefined | readonly string[])[]): string {
  return drawings.flat().filter(Boolean).join('');
}

/** Moves a drawing so that its origin lies at (x, y). `turn` is in degrees, clockwise about that origin. */
export function at(x: number, y: number, drawing: string, { scale = 1, turn = 0 } = {}): string {
  const steps = [
    `translate(${short(x)} ${short(y)})`,
    turn && `rotate(${short(turn)})`,
    scale !== 1 && `scale(${+scale.toFixed(5)})`,
  ];
  return `<g transform="${steps.filter(Boolean).join(' ')}">${drawing}</g>`;
}

/** Mirrors a drawing left to right: in its place when `width` is its own, about the origin when it is 0. */
export function mirrored(width: number, drawing: string): string {
  return `<g transform="translate(${short(width)} 0) scale(-1 1)">${drawing}</g>`;
}

/** Draws several drawings with one paint, for example half transparent as a whole. */
export function group(paint: Paint, ...drawings: string[]): string {
  return `<g${attributes(paint)}>${drawings.join('')}</g>`;
}

/** Cuts a drawing off outside the shape `window`. */
export function clipped(window: string, drawing: string): string {
  if (canvas?.measured) return window;
  return `<g clip-path="${define('clipPath', '', window)}">${drawing}</g>`;
}

/** Shows a drawing where `veil` is white and lets it fade away towards black. Both lie within the box. */
export function veiled(veil: string, [x, y, width, height]: Box, drawing: string): string {
  const region = `maskUnits="userSpaceOnUse" x="${short(x)}" y="${short(y)}" width="${short(width)}" height="${short(height)}"`;
  return `<g mask="${define('mask', region, veil)}">${drawing}</g>`;
}
