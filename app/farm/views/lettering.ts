// How the farm writes.
import type Phaser from 'phaser';

/** The page's one font, as a style sheet tells it. */
export const FONTS = ['40px dragu'];

export interface Lettering {
  colour?: string;
  /** The colour of its outline, and how wide that is. */
  edge?: readonly [colour: string, width: number];
  /** Lines break at this width. */
  wrap?: number;
  spacing?: number;
}

export const letters = (
  size: number,
  { colour = '#ffffff', edge, wrap, spacing }: Lettering = {},
): Phaser.Types.GameObjects.Text.TextStyle => ({
  font: `${size}px dragu`,
  color: colour,
  align: 'center',
  // Or the lowest letters of some lines lose their feet.
  padding: { y: 3 },
  ...(edge && { stroke: edge[0], strokeThickness: edge[1] }),
  ...(wrap && { wordWrap: { width: wrap, useAdvancedWrap: true } }),
  ...(spacing && { lineSpacing: spacing }),
});
