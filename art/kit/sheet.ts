// The words in which a page tells its pictures; see `art/README.md`.
import type { Box } from './svg.ts';

/** What a screen shows together, packed into as few files as it needs. */
export interface Sheet {
  /** Texture pixels to a design pixel, 2 if not told: 1.5 for figures with many frames, 1 for soft effects. */
  density?: number;
  /** WebP quality, 90 if not told; 80 to 85 for backgrounds, lossless for skins. */
  quality?: number | 'lossless';
  pictures: Record<string, Picture>;
  /** `files`: each picture is a file of its own, its key is its path. `look`: drawn for `--look` only. */
  as?: 'files' | 'look';
  /** For files that hold several pictures each, all in the same places. */
  cut?: Cut;
}

/** Where the pictures of a file lie, in design pixels, and the path under which the app finds that told. */
export interface Cut {
  list: string;
  boxes: readonly Box[];
}

export type Sheets = Record<string, Sheet>;

export interface Picture {
  drawings: Drawing[];
  /** Several names may share a drawing. */
  frames: { name: string; drawing: number }[];
  edges?: Edges;
}

export interface Drawing {
  /** In design pixels. */
  width: number;
  height: number;
  draw: () => string;
}

/** How much of a skin keeps its size when the middle stretches, in design pixels. */
export interface Edges {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** Draws a picture of the given size, its upper left corner at the origin. */
export type Draw<Details extends unknown[]> = (width: number, height: number, ...details: Details) => string;

/** One picture: `picture(154, 42, buttonPicture, colours.green)`. */
export function picture<D extends unknown[]>(
  width: number,
  height: number,
  draw: Draw<D>,
  ...details: D
): Picture {
  return {
    drawings: [{ width, height, draw: () => draw(width, height, ...details) }],
    frames: [{ name: '', drawing: 0 }],
  };
}

/** Frames that differ in size, each a picture of its own: `atlas({ small: picture(…), large: picture(…) })`. */
export function atlas(pictures: Record<string, Picture>): Picture {
  const named = Object.entries(pictures);
  return {
    drawings: named.map(([, { drawings }]) => drawings[0]!),
    frames: named.map(([name], drawing) => ({ name, drawing })),
  };
}

/** A picture that stretches in the middle, to be used at many sizes. */
export function skin<D extends unknown[]>(
  width: number,
  height: number,
  edges: Edges,
  draw: Draw<D>,
  ...details: D
): Picture {
  return { ...picture(width, height, draw, ...details), edges };
}

/** Named frames, each with its own details for the drawing: plain data, by which equal ones share a drawing. */
export function frames<D extends unknown[]>(
  width: number,
  height: number,
  draw: Draw<D>,
  details: Iterable<readonly [name: string, ...details: D]>,
): Picture {
  const drawings = new Map<string, Drawing & { index: number }>();
  const named = [...details].map(([name, ...own]) => {
    const key = JSON.stringify(own, (_, value) => {
      if (typeof value === 'function')
        throw new Error(`frame ${name}: functions cannot be compared, tell data`);
      return value;
    });
    const drawing = drawings.get(key) ?? {
      index: drawings.size,
      width,
      height,
      draw: () => draw(width, height, ...(own as unknown as D)),
    };
    drawings.set(key, drawing);
    return { name, drawing: drawing.index };
  });
  return { drawings: [...drawings.values()], frames: named };
}

type Animation = <D extends unknown[]>(
  width: number,
  height: number,
  names: string[],
  drawings: number,
  draw: Draw<[t: number, ...D]>,
  ...details: D
) => Picture;

/** What animations share; `time` tells the moment of the i-th of `count` frames. */
const animation =
  (time: (i: number, count: number, drawings: number) => number): Animation =>
  (width, height, names, drawings, draw, ...details) => {
    const moments = names.map((name, i) => [name, time(i, names.length, drawings), ...details] as const);
    return frames(width, height, draw, moments);
  };

/**
 * An animation whose drawing takes the time `t` first, from 0 up to, but not including, 1.
 * Fewer `drawings` than names are spread evenly.
 */
export const loop = animation((i, count, drawings) => Math.floor((i * drawings) / count) / drawings);

/** The same for what happens a single time: it ends with 1. */
export const once = animation(
  (i, count, drawings) => Math.round((i * (drawings - 1)) / (count - 1)) / (drawings - 1),
);

/** star0000, star0001 … up to and including `last`. */
export function numbered(name: string, first: number, last: number): string[] {
  return Array.from({ length: last - first + 1 }, (_, i) => name + String(first + i).padStart(4, '0'));
}

/** For pictures that the app shows scaled: `draw` works in the pixels that the player sees. */
export function shownAt<D extends unknown[]>(scale: number, draw: Draw<D>): Draw<D> {
  return (width, height, ...details) =>
    `<g transform="scale(${+(1 / scale).toFixed(5)})">${draw(width * scale, height * scale, ...details)}</g>`;
}
