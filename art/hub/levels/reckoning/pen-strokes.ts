// Figures drawn with a felt pen in an exercise book.
import { path } from '../../../kit/svg.ts';

const figures = {
  house: 'M-44 66V-22H44V66ZM-44 66L44 -22L0 -70L-44 -22L44 66',
  envelope: 'M-66 44V-44H66V44ZM-66 44L66 -44M-66 -44L66 44',
  window: 'M-55 55V-55H55V55ZM0 -55V55M-55 0H55',
  cube: 'M-58 58V-22H22V58ZM-22 22V-58H58V22ZM-58 -22L-22 -58M22 -22L58 -58M22 58L58 22M-58 58L-22 22',
};

export const drawnByPen = (figure: keyof typeof figures): string =>
  path(figures[figure], { stroke: '#3b5bdb', strokeWidth: 7 });
