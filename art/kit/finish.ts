// The house finish: what makes flat art look like the glossy toys of this app. Also blur and shadow.
import { colours } from './colour.ts';
import { at, type Box, define, group, short } from './svg.ts';

export interface Finish {
  /** How large the thing is, in design pixels: outline, rim and shade grow with it. */
  size: number;
  /** Where the drawing lies, if not in a square of `size` at the origin. Too small a box cuts the drawing off. */
  box?: Box;
  /** Width of the dark outline; 0 for none. */
  outline?: number;
  outlineColour?: string;
  /** Strength of the white rim at the top left and of the plum shade at the bottom right, 0 to 1. */
  light?: number;
  shade?: number;
  /** Soft shadow straight below. Leave it out on the parts of a figure, or an arm darkens its own body. */
  shadow?: boolean;
}

/** Gives a thing its outline, light from the top left, shade and shadow. */
export function finished(drawing: string, finish: Finish): string {
  const { size, box = [0, 0, size, size], outline = Math.max(1.5, size * 0.024) } = finish;
  const { outlineColour = colours.ink, light = 0.55, shade = 0.38, shadow = true } = finish;
  const unit = size / 110;
  const shadowBlur = 3.2 * unit;
  const shadowDrop = 3.8 * unit;
  const layersUp = [
    shadow && 'shadow',
    outline && 'outline',
    'SourceGraphic',
    shade && 'shade',
    light && 'light',
  ];
  const steps = [
    // Faint alpha is dropped first, or glows and light beams would get an outline of their own.
    steepen('SourceAlpha', 2.6, -1.6, 'body'),
    blur('body', 3.2 * unit, 'soft'),
    shade && edge('shade', -2.5 * unit, -4.5 * unit, colours.plum, shade),
    light && edge('light', 2.2 * unit, 3.6 * unit, '#fff', light),
    // A blur made steep again is an even, round outline.
    outline
      ? blur('body', outline * 0.62, 'wide') + steepen('wide', 14, -0.9, 'hull')
      : steepen('body', 1, 0, 'hull'),
    outline && colour('hull', outlineColour, 1, 'outline'),
    shadow && blur('hull', shadowBlur, 'cast') + offset('cast', 0, shadowDrop, 'fallen'),
    shadow && colour('fallen', colours.night, 0.35, 'shadow'),
    `<feMerge>${layersUp
      .filter(Boolean)
      .map((layer) => `<feMergeNode in="${layer}"/>`)
      .join('')}</feMerge>`,
  ];
  const margin = outline * 2 + (shadow ? shadowBlur * 3 + shadowDrop : 0) + 2;
  return group({ filter: filter(grown(box, margin), steps.filter(Boolean).join('')) }, drawing);
}

/** A soft-edged drawing. `box` is where it lies; the blur reaches three times its radius further. */
export function blurred(drawing: string, radius: number, box: Box): string {
  const steps = `<feGaussianBlur stdDeviation="${short(radius)}"/>`;
  return group({ filter: filter(grown(box, radius * 3 + 1), steps) }, drawing);
}

/** A whole view as a camera sees it behind a subject. It is drawn larger, or the blur would fade its edges. */
export function outOfFocus(width: number, height: number, view: string, radius = height * 0.012): string {
  const grown = at(-width * 0.04, -height * 0.04, view, { scale: 1.08 });
  return blurred(grown, radius, [0, 0, width, height]);
}

/** The shadow of a shape: `shape` draws the silhouette in the colour it is given. */
export function shadowOf(
  shape: (colour: string) => string,
  box: Box,
  { blur: radius = 3, drop = 5, opacity = 0.35 } = {},
): string {
  const [x, y, width, height] = box;
  const silhouette = at(0, drop, shape(colours.night));
  return group({ opacity }, blurred(silhouette, radius, [x, y + drop, width, height]));
}

function filter(region: Box, steps: string): string {
  const [x, y, width, height] = region.map(short);
  const place = `filterUnits="userSpaceOnUse" x="${x}" y="${y}" width="${width}" height="${height}"`;
  return define('filter', `${place} color-interpolation-filters="sRGB"`, steps);
}

function grown([x, y, width, height]: Box, margin: number): Box {
  return [x - margin, y - margin, width + 2 * margin, height + 2 * margin];
}

// ---- the steps of a filter: each reads one layer and names its result

function steepen(from: string, slope: number, intercept: number, result: string): string {
  const curve = `<feFuncA type="linear" slope="${slope}" intercept="${intercept}"/>`;
  return `<feComponentTransfer in="${from}" result="${result}">${curve}</feComponentTransfer>`;
}

function blur(from: string, radius: number, result: string): string {
  return `<feGaussianBlur in="${from}" stdDeviation="${short(radius)}" result="${result}"/>`;
}

function offset(from: string, dx: number, dy: number, result: string): string {
  return `<feOffset in="${from}" dx="${short(dx)}" dy="${short(dy)}" result="${result}"/>`;
}

function colour(from: string, value: string, opacity: number, result: string): string {
  const flood = `<feFlood flood-color="${value}" flood-opacity="${opacity}"/>`;
  return `${flood}<feComposite in2="${from}" operator="in" result="${result}"/>`;
}

/** A coloured edge inside the body, on the side that its moved blur leaves free. */
function edge(result: string, dx: number, dy: number, value: string, opacity: number): string {
  const flood = `<feFlood flood-color="${value}" flood-opacity="${opacity}"/>`;
  const outside = `<feComposite in2="moved" operator="out"/>`;
  return `${offset('soft', dx, dy, 'moved')}${flood}${outside}<feComposite in2="body" operator="in" result="${result}"/>`;
}
