// A level's questions: with four captions, with four pictures, or with one picture and two captions.

export interface LevelQuestion {
  /** The question's place in the level, from 1. */
  id: number;
  /** 1 has four captions, 2 four pictures, 3 one picture and two captions. */
  type: '1' | '2' | '3';
  question: string;
  answer1: string;
  answer2: string;
  answer3: string;
  answer4: string;
  /** The right option's number, from 1. Of four pictures it is always the first. */
  rightans: number;
  /** The picture's number among those of its type; empty without one. */
  picid: string;
}

/** How many options a type has. */
export const OPTIONS = { 1: 4, 2: 4, 3: 2 } as const;

/** The most letters that a caption has at full size. Longer captions are written smaller. */
const FULL_SIZE_UP_TO = { round: 18, duel: 17 };

/** The letter size of a caption among four, in pixels. */
export const captionSize = (caption: string, screen: 'round' | 'duel'): number =>
  caption.length > FULL_SIZE_UP_TO[screen] ? 18 : 22;
