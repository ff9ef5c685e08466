// The font, colours and outlines of the farm's words.
import type Phaser from 'phaser';
import type { Rarity } from '../rules/tables/unit-kinds.ts';

/** The page's only font, written as in a style sheet. */
export const FONTS = ['40px dragu'];

export interface Lettering {
  colour?: string;
  /** The letters' outline; none by default. */
  edge?: readonly [colour: string, width: number];
  /** Lines break at this width. */
  wrap?: number;
  spacing?: number;
}

/** The outline of words over the evening sky. */
export const ON_EVENING = ['#23408F', 6] as const;

export const LETTERS_OF_RARITY: Readonly<Record<Rarity, Lettering>> = {
  common: { colour: '#ffffff', edge: ON_EVENING },
  uncommon: { colour: '#9FD300', edge: ON_EVENING },
  rare: { colour: '#FFCC00', edge: ON_EVENING },
  legendary: { colour: '#AE3DC5', edge: ['#ffffff', 6] },
};

export const letters = (
  size: number,
  { colour = '#ffffff', edge, wrap, spacing }: Lettering = {},
): Phaser.Types.GameObjects.Text.TextStyle => ({
  font: `${size}px dragu`,
  color: colour,
  align: 'center',
  // Without this padding, letters that reach below the line are cut off in some texts.
  padding: { y: 3 },
  ...(edge && { stroke: edge[0], strokeThickness: edge[1] }),
  ...(wrap && { wordWrap: { width: wrap, useAdvancedWrap: true } }),
  ...(spacing && { lineSpacing: spacing }),
});
