// Tells whether a finger lies on a thing: in some puzzles a thing has to be held while the phone is shaken.
import { hold } from '../../../kit/screen/hold.ts';
import { isHeld } from '../../../kit/screen/touch.ts';
import type { Thing } from '../level.ts';

export function held(thing: Thing, name = thing.name): () => boolean {
  hold(thing, name, { begins: () => {} });
  return () => isHeld(thing);
}
