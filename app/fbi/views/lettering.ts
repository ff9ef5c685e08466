// How the brain-teaser writes.

interface Setting {
  /** Lines break at this width; a word that is longer stays whole, so that `fitWords` can write it smaller. */
  wrap?: number;
  color?: string;
}

export const letters = (size: number, { wrap, color = '#FFFFFF' }: Setting = {}) => ({
  font: `900 ${size}px Rubik`,
  color,
  align: 'center',
  ...(wrap && { wordWrap: { width: wrap } }),
});

/** White words in front of the view behind a screen, whatever stands there. */
export const inTheOpen = (size: number) => ({ ...letters(size), stroke: '#1d5a2c', strokeThickness: 8 });

export const DARK = '#333333';
export const BLACK = '#000000';
/** Lines of large letters stand close together. */
export const CLOSE = -10;
