// How the ladder quiz writes.
import type Phaser from 'phaser';

const bold = (size: number, color = '#FFFFFF') => ({ font: `bold ${size}px Roboto`, color, align: 'center' });
/** Keeps words readable in front of lights and beams. */
const outline = { stroke: '#1b1246', strokeThickness: 5 };

export const PROGRESS = { ...bold(40), ...outline };
export const MONEY = { ...bold(34, '#FFE14A'), ...outline };
export const TITLE = bold(28);
export const HEADLINE = bold(21);
export const CHOICE = bold(30);
export const NOTE = bold(22, '#D9CCFF');
export const BUTTON = { ...bold(20), stroke: '#00000055', strokeThickness: 3 };
export const NAME = bold(17);
export const DETAIL = bold(14);

/** Long words and sums grow smaller until they fit. */
export function narrow(text: Phaser.GameObjects.Text, room: number): Phaser.GameObjects.Text {
  return text.setScale(Math.min(1, room / Math.max(1, text.width)));
}
