// What the three lifelines tell about a question. Answers count from 1 (A) to 4 (D).

export const LIFELINES = ['audience', 'call', 'fifty'] as const;
export type Lifeline = (typeof LIFELINES)[number];

const VOTES = [
  [82, 45, 25, 28],
  [25, 72, 45, 38],
  [25, 28, 82, 45],
  [45, 38, 25, 72],
] as const;

/** The heights of the audience's four bars. The right answer always gets the most votes. */
export const votesFor = (right: number): readonly number[] => VOTES[right - 1]!;

const WRONG_PAIRS = [
  [
    [2, 3],
    [2, 4],
    [3, 4],
  ], // A is right
  [
    [1, 3],
    [1, 4],
    [3, 4],
  ],
  [
    [1, 2],
    [2, 4],
    [1, 4],
  ],
  [
    [2, 3],
    [1, 2],
    [1, 3],
  ],
] as const;

/** The two wrong answers to remove. One of them may be gone already. */
export const wrongPair = (right: number, draw: 1 | 2 | 3): readonly number[] =>
  WRONG_PAIRS[right - 1]![draw - 1]!;

export const letterOf = (answer: number): string => 'ABCD'[answer - 1]!;
