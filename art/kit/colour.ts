// The house colours, and functions that make other tones from them (in OKLCH: lightness, chroma, hue).

export const colours = {
  green: '#5fce2b',
  red: '#ff5247',
  yellow: '#ffc61f',
  blue: '#2ea9f7',
  purple: '#9a63f2',
  orange: '#ff9326',
  pink: '#ff6fae',
  teal: '#18c5b5',
  grey: '#a9b1c2',
  paper: '#fff6e2',
  cream: '#fff0b0',
  wood: '#c27a3a',
  /** Outlines of things. Buttons, panels and letters take a dark tone of their own colour instead. */
  ink: '#3b2148',
  /** The shaded side of things. */
  plum: '#4a1a5e',
  /** Shadows on the ground. */
  night: '#0a1238',
} as const;

/** Gold from its lit edge to its foot. */
export const gold = ['#fff0a0', '#ffc22a', '#d98212'] as const;

/**
 * Another tone of a colour: `lightness` (-1 to 1) is added, `chroma` multiplies, `turn` moves the hue in
 * degrees. Lighter tones turn towards yellow (+8 to +14), darker ones towards blue (-6 to -10).
 */
export function tone(colour: string, lightness: number, chroma = 1, turn = 0): string {
  const [l, c, h] = toOklch(colour);
  return fromOklch(Math.min(1, Math.max(0, l + lightness)), c * chroma, h + (turn * Math.PI) / 180);
}

/** A darker tone of a colour, as the ground for plain white words of the app. Outlined letters need none. */
export const underWhite = (colour: string) => tone(colour, -0.12, 0.95, -4);

/**
 * The colour in more light (up to 1) or in shade (down to -1), as outdoors: light is warm and turns hues
 * towards yellow, shade is cool and turns them towards blue.
 */
export function lit(colour: string, light: number): string {
  const [, , hue] = toOklch(colour);
  const goal = ((light > 0 ? 100 : 270) * Math.PI) / 180;
  const way = Math.atan2(Math.sin(goal - hue), Math.cos(goal - hue)) * (180 / Math.PI);
  return tone(colour, light, 1, Math.sign(way) * Math.min(Math.abs(way), Math.abs(light) * 70));
}

/** Mixes two colours; `share` is the part of the second one, 0 to 1. */
export function mix(first: string, second: string, share: number): string {
  const to = channels(second);
  return toHex(channels(first).map((value, i) => value + (to[i]! - value) * share));
}

type Triple = [number, number, number];

function channels(colour: string): Triple {
  const short = /^#(.)(.)(.)$/.exec(colour);
  const hex = short
    ? short
        .slice(1)
        .map((digit) => digit + digit)
        .join('')
    : colour.slice(1);
  if (!/^[0-9a-f]{6}$/i.test(hex)) throw new Error(`not a colour: ${colour}`);
  return [0, 2, 4].map((at) => Number.parseInt(hex.slice(at, at + 2), 16)) as Triple;
}

function toHex(values: number[]): string {
  const digits = values.map((value) =>
    Math.round(Math.min(255, Math.max(0, value)))
      .toString(16)
      .padStart(2, '0'),
  );
  return `#${digits.join('')}`;
}

function toLinear(channel: number): number {
  const value = channel / 255;
  return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
}

function fromLinear(value: number): number {
  return 255 * (value <= 0.0031308 ? value * 12.92 : 1.055 * value ** (1 / 2.4) - 0.055);
}

function toOklch(colour: string): Triple {
  const [r, g, b] = channels(colour).map(toLinear) as Triple;
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
  const lightness = 0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s;
  const greenToRed = 1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s;
  const blueToYellow = 0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s;
  return [lightness, Math.hypot(greenToRed, blueToYellow), Math.atan2(blueToYellow, greenToRed)];
}

function fromOklch(lightness: number, chroma: number, hue: number): string {
  const greenToRed = chroma * Math.cos(hue);
  const blueToYellow = chroma * Math.sin(hue);
  const l = (lightness + 0.3963377774 * greenToRed + 0.2158037573 * blueToYellow) ** 3;
  const m = (lightness - 0.1055613458 * greenToRed - 0.0638541728 * blueToYellow) ** 3;
  const s = (lightness - 0.0894841775 * greenToRed - 1.291485548 * blueToYellow) ** 3;
  return toHex(
    [
      4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
      -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
      -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
    ].map(fromLinear),
  );
}
