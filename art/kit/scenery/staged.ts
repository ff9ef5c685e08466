// Puts a subject before its backdrop, as in quiz pictures that show one thing.
import type { Draw } from '../sheet.ts';
import { at, layers } from '../svg.ts';
import { backdrop, type Habitat } from './habitats.ts';

export interface Staging {
  /** Each seed gives another view of the same place. */
  seed?: number;
  /** Height of the subject as a share of the picture's. */
  size?: number;
  /** Where the subject's foot and its middle lie, as shares of the picture's height and width. */
  foot?: number;
  middle?: number;
}

/** Puts a subject into a place. `subject` fills a square of the given size and stands on its lower edge. */
export function staged(
  width: number,
  height: number,
  place: Habitat | Draw<[]>,
  subject: (size: number) => string,
  { seed = 1, size = 0.84, foot = place === 'rays' ? 0.5 + size / 2 : 0.93, middle = 0.5 }: Staging = {},
): string {
  const side = height * size;
  return layers(
    typeof place === 'string' ? backdrop(width, height, place, seed) : place(width, height),
    at(width * middle - side / 2, height * foot - side, subject(side)),
  );
}
