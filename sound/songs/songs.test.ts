import { expect, test } from 'vitest';
import { isDrumKit } from '../kit/instruments.ts';
import { drums, notes } from '../kit/score.ts';
import { barnDance } from './barn-dance.ts';
import { calmFarm } from './calm-farm.ts';
import { nightJungle, sunnyIsland } from './island.ts';
import { jungleTrail } from './jungle-trail.ts';
import { playfulPuzzle } from './playful-puzzle.ts';
import { spaceAction } from './space-action.ts';

const songs = [barnDance, calmFarm, jungleTrail, nightJungle, playfulPuzzle, spaceAction, sunnyIsland];

test.each(songs.map((mood) => ({ mood })))(
  'no held note lies a semitone above a tone of its chord: $mood.name',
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
