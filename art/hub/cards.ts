// The cards of the games on the main menu.
import { BIG, type CardPicture, SIDE, SMALL } from '../../app/hub/catalogue.ts';
import { colours } from '../kit/colour.ts';
import { lettering } from '../kit/lettering.ts';
import { type Picture, picture, shownAt } from '../kit/sheet.ts';
import type { Box } from '../kit/svg.ts';
import { iconCard } from '../kit/widgets.ts';
import * as scenes from './card-scenes.ts';

const bigCard = (title: string) =>
  picture(575, 600, shownAt(BIG, gameCard), '#ff8a2a', scenes.quizScene, title);
const sideCard = (colour: string, scene: () => string) =>
  picture(310, 330, shownAt(SIDE, gameCard), colour, scene);
const smallCard = (colour: string, scene: () => string, title?: string) =>
  picture(310, 335, shownAt(SMALL, gameCard), colour, scene, title);

export const gameCards: Record<CardPicture, Picture> = {
  trivia_ru: bigCard('Викторина'),
  trivia_en: bigCard('Quiz'),
  farm: sideCard('#4fbf33', scenes.farmScene),
  test: sideCard(colours.teal, scenes.tricksScene),
  puzzle: smallCard(colours.purple, scenes.matchScene),
  cat: smallCard(colours.blue, scenes.kittenScene),
  vantry_ru: smallCard('#ee3f55', scenes.showScene, 'Квиз-шоу'),
  vantry_en: smallCard('#ee3f55', scenes.showScene, 'Game Show'),
  vonkel: smallCard(colours.yellow, scenes.owlScene),
  kordusk: smallCard('#4a5cf0', scenes.spaceScene),
  bonus: smallCard(colours.pink, scenes.bonusScene),
  fake: smallCard('#9ccc1f', scenes.realOrNotScene),
};

/** How many games the menu has. Cards with a drawn title have two pictures. */
export const gameCount = Object.keys(gameCards).filter((name) => !name.endsWith('_en')).length;

/** Without a `title`, the card's strip stays empty: the app writes into it, as `cardTitle` does. */
function gameCard(
  width: number,
  height: number,
  colour: string,
  scene: () => string,
  title?: string,
): string {
  const frame = height * 0.0245;
  const [margin, shadow] = [frame / 2 + 0.4, frame * 0.6];
  const box: Box = [margin, margin, width - 2 * margin, height - 2 * margin - shadow];
  const foot = box[1] + box[3] - frame * 1.85;
  const strip = 2 * (foot - titleMiddle(height)) + frame * 0.6;
  const card = iconCard(box, colour, scene(), { frame, shadow, strip, radius: height * 0.105 });
  return title ? card + cardTitle(title, width, height) : card;
}

/** The middle of a title's line: where the app writes the titles that aren't drawn in. */
const titleMiddle = (height: number) => height * 0.845;

function cardTitle(title: string, width: number, height: number): string {
  const size = height * (height > 200 ? 0.115 : 0.135);
  return lettering(title, width / 2, titleMiddle(height) + size * 0.33, {
    font: 'neucha',
    size,
    maxWidth: width * 0.9,
    outlineColour: colours.ink,
    drop: 0,
    foot: '#fff',
  });
}
