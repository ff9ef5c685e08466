// The fonts and text styles of the game.
import type Phaser from 'phaser';

type Style = Phaser.Types.GameObjects.Text.TextStyle;

export const FONTS = ['42px Main', 'bold 18px Calibri'];

const PATTERNS = {
  title: {
    fontFamily: 'Main',
    color: '#ffffff',
    shadow: { color: '#212121', offsetX: 2, offsetY: 2, stroke: true, fill: true },
  },
  title2: { fontFamily: 'Main', color: '#ffffff', stroke: '#422918', strokeThickness: 5, align: 'center' },
  title3: { fontFamily: 'Main', color: '#ffffff', align: 'center' },
  money: { fontFamily: 'Main', color: '#372511' },
  lite: { fontFamily: 'Calibri', fontStyle: 'bold', color: '#ffe8d9', align: 'center' },
} satisfies Record<string, Style>;

export type Pattern = keyof typeof PATTERNS;

/** One of the game's text styles, with changes. */
export const lettering = (pattern: Pattern, fontSize: number, changes: Style = {}): Style => ({
  ...PATTERNS[pattern],
  fontSize,
  ...changes,
});
