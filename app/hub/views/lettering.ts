// The hub's text styles.

const white = { color: '#FFFFFF', align: 'center' };
/** Keeps white words readable in front of clouds and sand. */
const outline = { stroke: '#12356b', strokeThickness: 5 };

/** How much of the menu has loaded, written on the sea. */
export const PERCENT = { font: '40px Neucha', ...white, ...outline };
export const COUNTER = { font: 'bold 21px Neucha', ...white };
/** Energy on its way into the top bar. */
export const GAINED = { font: 'bold 38px Neucha', color: '#FFE14A', align: 'center', ...outline };
export const CAPTION = { font: 'bold 30px Neucha', ...white, ...outline };
/** White words on a green button. */
const onGreen = { ...white, stroke: '#17590f' };
export const POPUP_BUTTON = { font: 'bold 21px Neucha', ...onGreen, strokeThickness: 4 };
export const WAY_ON = { font: 'bold 30px Neucha', ...onGreen, strokeThickness: 5 };
export const HEADING = { font: 'bold 25px Neucha', ...white };
export const OFFER = { font: 'bold 28px Neucha', ...white, ...outline };
export const OR = { font: 'bold 40px Neucha', ...white, ...outline };
export const NOTE = { font: 'bold 19px Neucha', color: '#b4331f', align: 'center' };
/** Dark words on light paper. */
const onPaper = { color: '#B43D06', align: 'center' };
export const CARD_CAPTION = { font: 'bold 21px Neucha', ...onPaper };
export const EXPLANATION = { font: 'bold 18px Neucha', ...onPaper };
export const MESSAGE = { font: 'bold 19px Neucha', ...onPaper };
export const VERDICT = { font: 'bold 50px Neucha', ...onPaper };
export const VERDICT_BUTTON = { font: 'bold 40px Neucha', ...white };
/** The text levels' answers. Each level outlines them in another colour of `ANSWER_STROKES`. */
export const BIG_ANSWER = { font: 'bold 41px Neucha', ...white, strokeThickness: 8 };
export const ANSWER_STROKES = [
  '#640300',
  '#9b0087',
  '#cf0303',
  '#5a1eb5',
  '#056992',
  '#007a39',
  '#7a3f00',
  '#586001',
  '#000000',
  '#a00097',
];
/** Energy counts on chests. */
export const PRIZE = { font: 'bold 36px Neucha', ...white, stroke: '#0095d3', strokeThickness: 5 };

// bonus trivia
export const QUESTION_COUNT = { font: '20px Neucha', ...white };
/** The advanced wrap leaves no space at a line's end, which would push the line off the middle. */
export const QUESTION = {
  font: '32px Neucha',
  ...white,
  wordWrap: { width: 470, useAdvancedWrap: true },
};
export const ANSWER = { font: '30px Neucha', ...white };
export const SPEECH = { font: '30px Neucha', color: '#000000', align: 'center', wordWrap: { width: 190 } };
export const WIN = { font: 'bold 180px Neucha', ...white };
