// What a place is to the things that are seen there, and to those who look at them.
import type { AnimalName } from '../../../kit/animals/herd.ts';
import { layers } from '../../../kit/svg.ts';

export type View = (width: number, height: number) => string;

/** One for each card. */
export type Guests = readonly [AnimalName, AnimalName, AnimalName, AnimalName];

export interface Place {
  view: View;
  guests: Guests;
  /** How far down the wall ends, as a share of the height. */
  wall?: number;
  /** Guests stand behind a table that begins there, and not beside the thing on the floor. */
  table?: true;
  /** Seen from straight above: the guests are small enough to walk about on it. */
  flat?: true;
  /** Nothing has weight there. */
  adrift?: true;
  /** What hides the thing's foot. */
  front?: View;
}

export const together =
  (...views: View[]): View =>
  (width, height) =>
    layers(views.map((view) => view(width, height)));
