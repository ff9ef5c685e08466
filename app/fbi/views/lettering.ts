// The letters that the brain-teaser writes with: font, colours and line spacing.

interface Setting {
  /** Lines break at this width. A longer word stays whole, so that `fitWords` can write it smaller. */
  wrap?: number;
  color?: string;
}

export const letters = (size: number, { wrap, color = '#FFFFFF' }: Setting = {}) => ({
  font: `900 ${size}px Rubik`,
  color,
  align: 'center',
  ...(wrap && { wordWrap: { width: wrap } }),
});

export const DARK = '#333333';
export const BLACK = '#000000';
/** Line spacing of large letters: their lines stand close together. */
export const CLOSE = -10;
