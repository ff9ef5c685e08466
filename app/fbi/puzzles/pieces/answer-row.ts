// Three answers, or four small ones, below the board.
import { fitWords, sizeOf } from '../../../kit/screen/fit-words.ts';
import type { Level } from '../level.ts';

/** `face`: the middle of what a button shows above its thick lower rim. */
const ROWS = {
  3: { key: 'lvlBtn', places: [3, 174, 345], width: 162, face: 647 },
  4: { key: 'lvlBtnSmall', places: [3, 131, 257, 384], width: 122, face: 637 },
};
const TOP = 610;
/** How much of a button's width its rim takes from the caption. */
const RIM = 36;
/** Height of a caption in one line. */
const LINE = 38;

/** Shows a button for each answer that the puzzle's texts have. `right` is the right one, counted from 1. */
export function answerRow(level: Level, right: number): void {
  const { key, places, width, face } = ROWS[level.text('A4') ? 4 : 3];
  const captions = places.map((x, i) => {
    const answer = i + 1;
    const button = level.control(level.put(key, x, TOP));
    const caption = level.write(x + width / 2, face, level.text(`A${answer}`), 30);
    level.tap(button, () => judge(answer), { name: `${key}${answer}` });
    return fitWords(level.control(caption), { width: width - RIM, height: LINE });
  });
  // All captions get the size of the smallest, so that no answer looks more important.
  const size = Math.min(...captions.map(sizeOf));
  for (const caption of captions) caption.setFontSize(size);

  function judge(answer: number): void {
    if (answer === right) level.rightAnswer();
    else level.wrongAnswer();
  }
}
