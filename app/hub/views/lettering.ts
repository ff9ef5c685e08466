// How the hub writes.

const white = { color: '#FFFFFF', align: 'center' };
/** Keeps white words readable in front of clouds and sand. */
const outline = { stroke: '#12356b', strokeThickness: 5 };

export const COUNTER = { font: 'bold 21px Neucha', ...white };
export const CAPTION = { font: 'bold 30px Neucha', ...white, ...outline };
export const HEADING = { font: 'bold 25px Neucha', ...white };
export const OFFER = { font: 'bold 28px Neucha', ...white, ...outline };
export const OR = { font: 'bold 40px Neucha', ...white, ...outline };
export const NOTE = { font: 'bold 19px Neucha', color: '#b4331f', align: 'center' };
/** Energy counts on chests. */
export const PRIZE = { font: 'bold 36px Neucha', ...white, stroke: '#0095d3', strokeThickness: 5 };

// bonus trivia
export const QUESTION_COUNT = { font: '20px Neucha', ...white };
/** The advanced wrap leaves no blank at a line's end, which would push it off the middle. */
export const QUESTION = {
  font: '32px Neucha',
  ...white,
  wordWrap: { width: 470, useAdvancedWrap: true },
};
export const ANSWER = { font: '30px Neucha', ...white };
export const SPEECH = { font: '30px Neucha', color: '#000000', align: 'center', wordWrap: { width: 190 } };
export const WIN = { font: 'bold 180px Neucha', ...white };
