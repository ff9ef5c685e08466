// The record of a place: its view, where a thing stands in it, and the guests who come to look.
import type { AnimalName } from '../../../kit/animals/herd.ts';
import { layers } from '../../../kit/svg.ts';

export type View = (width: number, height: number) => string;

/** The animals that look on, one for each card. */
export type Guests = readonly [AnimalName, AnimalName, AnimalName, AnimalName];

export interface Place {
  view: View;
  guests: Guests;
  /** Where the wall ends, as a share of the card's height from the top. */
  wall?: number;
  /** A table begins where the wall ends: guests stand behind it, and not beside the thing on the floor. */
  table?: true;
  /** The place is seen from straight above; the guests are small enough to walk about on it. */
  flat?: true;
  /** Nothing has weight here: things and guests float. */
  adrift?: true;
  /** Drawn before the thing, to hide its foot: grass or mud. */
  front?: View;
}

export const together =
  (...views: View[]): View =>
  (width, height) =>
    layers(views.map((view) => view(width, height)));
