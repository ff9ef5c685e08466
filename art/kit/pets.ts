// The kitten and the puppy that players win in the hub and meet again on the farm, each with its collar.
import { purringCat } from './cat.ts';
import { colours } from './colour.ts';
import { bell, collar } from './creatures.ts';
import { type DogPose, dog } from './dog.ts';

export const kittenCollar = () => collar('#2f8df0', bell());
export const puppyCollar = () => collar(colours.red, bell());

/** The kitten purrs, for a loop over the time `t`. */
export const ownKitten = (t: number) => purringCat(t, { collar: kittenCollar() });
export const ownPuppy = (pose?: DogPose) => dog({ collar: puppyCollar(), ...pose });
