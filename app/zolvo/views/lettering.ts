// The shooter's text style and its colours.
import type Phaser from 'phaser';

type Style = Phaser.Types.GameObjects.Text.TextStyle;

export const WHITE = '#FFFFFF';
export const CYAN = '#01C2CA';
export const ORANGE = '#f6810d';

export const letters = (size: number, color = WHITE): Style => ({
  fontFamily: 'Conv_Neuropol_Medium',
  fontSize: size,
  color,
  align: 'center',
});
