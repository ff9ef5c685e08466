// The text styles of the quiz show.

const bold = (size: number, color = '#FFFFFF') => ({ font: `bold ${size}px Roboto`, color, align: 'center' });
/** Keeps words readable in front of lights and beams. */
const outline = { stroke: '#1b1246', strokeThickness: 5 };

export const PROGRESS = { ...bold(40), ...outline };
export const MONEY = { ...bold(34, '#FFE14A'), ...outline };
export const TITLE = bold(28);
/** The letters' tails reach below the font's own line. */
export const HEADLINE = { ...bold(21), padding: { y: 3 } };
export const CHOICE = bold(30);
export const NOTE = bold(22, '#D9CCFF');
/** Keeps white words readable on bright colours. */
const shade = { stroke: '#00000055', strokeThickness: 3 };
export const BUTTON = { ...bold(20), ...shade };
/** For yellow buttons. */
export const DARK_BUTTON = bold(17, '#5A2A00');
export const NAME = { ...bold(18), ...shade };
export const DETAIL = { ...bold(16), ...shade };

// a round
export const SPEECH = { ...bold(19, '#000000'), wordWrap: { width: 220, useAdvancedWrap: true } };
export const QUESTION = { ...bold(22), wordWrap: { width: 610, useAdvancedWrap: true } };
export const ANSWER = { ...bold(20), ...shade };
export const PRIZE = bold(26, '#FFE14A');
export const END = { ...bold(34), ...outline };
export const END_PRIZE = { ...END, color: '#FFE14A' };
export const FRIEND = { ...bold(17), wordWrap: { width: 225, useAdvancedWrap: true } };
