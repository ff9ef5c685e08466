// The paper that popups are drawn on: a frame with a decoration above it, a title on a ribbon, golden stars.
import { type Star, stars } from '../../../kit/screen/motions.ts';
import { build, picture, words } from './build.ts';
import type { Layer } from './visitor.ts';

export const INK = '#000000';
/** The outlines of white words, named for the colour that the words lie on. */
export const ON_RED = ['#7B0000', 5] as const;
export const ON_GREEN = ['#637E00', 5] as const;
export const ON_PINK = ['#790048', 5] as const;
export const ON_YELLOW = ['#C66200', 5] as const;

interface Paper {
  /** The first part of the frames' names: `popupSeed` for `popupSeedBorder`. */
  name: string;
  /** The upper left corner of the decoration above the frame, and the key of its picture. */
  above: readonly [x: number, y: number, key?: string];
  title: readonly [x: number, y: number, size: number, text: string];
  stars: readonly Star[];
}

/** Draws the paper, with the frame's upper left corner at the group's origin. Returns the title. */
export function paper(group: Layer, { name, above, title, stars: places }: Paper) {
  const [aboveX, aboveY, key = 'popupDecorAtlas'] = above;
  const [x, y, size, text] = title;
  const drawn = build(group, {
    frame: picture(0, 0, 'popupBorderAtlas', `${name}Border`),
    above: picture(aboveX, aboveY, key, `${name}Decoration`),
    title: words(x, y, size, { text, edge: ON_RED, room: 346 }),
  });
  stars(group, ['popupCommonAtlas', `${name}Star`], places);
  return drawn.title;
}
