import { expect, test } from 'vitest';
import { isDrumKit } from './instruments.ts';
import { calmFarm, playfulPuzzle, spaceAction, tenseQuiz } from './music.ts';
import { drums, notes } from './score.ts';

test.each([{ mood: calmFarm }, { mood: playfulPuzzle }, { mood: tenseQuiz }, { mood: spaceAction }])(
  'no held note rubs against the chord under it: $mood.name',
  ({ mood }) => {
    const { parts, harmony } = mood();
    const rubbing = parts
      .filter(({ instrument }) => !isDrumKit(instrument))
      .flatMap(({ instrument, notes }) =>
        notes
          .filter(({ at, length }) => length >= 0.85 || at % 1 === 0)
          .filter(({ at, pitch }) => {
            const chord = harmony.findLast((chord) => chord.at <= at)!;
            const tones = chord.tones.map((tone) => (chord.root + tone) % 12);
            return !tones.includes(pitch % 12) && tones.some((tone) => (pitch - tone + 12) % 12 === 1);
          })
          .map(({ at, pitch }) => `${instrument}: ${pitch} at beat ${at}`),
      );
    expect(rubbing).toEqual([]);
  },
);

test('notes and drums are read as written', () => {
  expect(notes('c4:2 r | f#4+bb4', { from: 8, held: 1 })).toEqual([
    { at: 8, length: 1, pitch: 60, strength: 0.75 },
    { at: 9.5, length: 0.5, pitch: 66, strength: 0.75 },
    { at: 9.5, length: 0.5, pitch: 70, strength: 0.75 },
  ]);
  expect(drums(2, { kick: 'X---------------' }).map((hit) => hit.at)).toEqual([0, 4]);
  expect(() => notes('h4')).toThrow('Not a note: "h4"');
});
