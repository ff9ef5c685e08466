// How the brain-teaser writes.

interface Setting {
  /** Lines break at this width. */
  wrap?: number;
  color?: string;
}

export const letters = (size: number, { wrap, color = '#FFFFFF' }: Setting = {}) => ({
  font: `900 ${size}px Rubik`,
  color,
  align: 'center',
  ...(wrap && { wordWrap: { width: wrap, useAdvancedWrap: true } }),
});

export const DARK = '#333333';
export const BLACK = '#000000';
/** Lines of large letters stand close together. */
export const CLOSE = -10;
