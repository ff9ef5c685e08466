// The level quiz's text styles.

const INK = '#2a1030';
const BEIGE = '#dca348';

const display = (size: number, color = '#FFFFFF') => ({
  font: `900 ${size}px Rubik`,
  color,
  align: 'center',
});

/** White letters with a dark edge, a little heavier below. */
const heading = (size: number, edge = INK) => ({
  ...display(size),
  stroke: edge,
  strokeThickness: size * 0.18,
  shadow: { offsetY: size * 0.06, color: edge, stroke: true, fill: true },
  padding: { y: Math.ceil(size * 0.06) },
});

const plain = (size: number, color: string) => ({
  font: `bold ${size}px Roboto`,
  color,
  align: 'center',
});

export const TITLE = heading(50);
export const SCORE = heading(40);
export const ENERGY = heading(22);

/** Names of opponents. */
export const NAMES = plain(18, BEIGE);

// the map
const edge = { stroke: '#1a0f3a', strokeThickness: 6 };
export const NUMBER = { white: display(50), blue: display(50, '#26b2bc'), pink: display(50, '#bc40c7') };
/** An open level's number in colour, which lies below the white one. */
export const OPEN_NUMBER = { blue: { ...NUMBER.blue, ...edge }, pink: { ...NUMBER.pink, ...edge } };

// questions
export const question = (size: number, wrap: number) => ({
  ...plain(size, BEIGE),
  wordWrap: { width: wrap, useAdvancedWrap: true },
});
export const CAPTION = plain(22, '#b66217');
export const LIGHT_COPY = plain(22, '#FFFFFF');

// popups
export const WIN_TITLE = heading(26);
export const WIN_SCORE = display(22, BEIGE);

// a duel
export const ANSWERS = display(18, BEIGE);
export const SEARCH_TITLE = heading(45);
export const SEARCH_LINE = display(22, BEIGE);
export const COUNTDOWN = display(50, BEIGE);
export const RESULT_TITLE = heading(35);
export const RESULT = display(30, BEIGE);
/** On a green button. */
export const OK = heading(28, '#2a7a12');

// the main menu
const BROWN = '#7a3d0c';
export const START = display(44);
export const START_SHADOW = display(44, '#1d6a10');
/** On paper. */
export const inInk = (size: number) => display(size, BROWN);
export const INVITE = { ...display(17), stroke: '#2a7a12', strokeThickness: 4 };
export const POPUP_TITLE = heading(34);
export const BUTTON = { ...display(22), stroke: INK, strokeThickness: 4 };
export const ACCOUNT = plain(18, BEIGE);
export const PRESENT = { ...plain(22, BEIGE), wordWrap: { width: 350, useAdvancedWrap: true } };
