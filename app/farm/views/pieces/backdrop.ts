// The wallpaper of a full screen. It takes every tap, so that none reaches the farm below.
import type { Shown } from '../../rules/module.ts';
import type { Screen } from '../screen.ts';
import { isWide } from '../wide.ts';
import { bring } from './bring.ts';
import { cover } from './cover.ts';
import { shownAs } from './shown-as.ts';
import type { Layer } from './visitor.ts';

type Look = readonly [sheet: string, key: string, frame?: string];

/** The picture of each wallpaper, first for an upright and then for a wide window. */
const LOOKS = {
  meadow: [
    ['meadowPattern', 'pattern'],
    ['wideMeadowPattern', 'patternWide'],
  ],
  evening: [
    ['eveningPattern', 'patternBlue'],
    ['wideEveningPattern', 'patternBlueWide'],
  ],
  oldTree: [
    ['oldTree', 'birdAtlas', 'trees'],
    ['wideOldTree', 'birdAtlas', 'trees'],
  ],
} as const satisfies Record<string, readonly [upright: Look, wide: Look]>;

/** The plain colour of each wallpaper until its picture is there. */
const PLAIN = { meadow: 0x7cc540, evening: 0x3b4f9e, oldTree: 0x9fdcfb };

export function backdrop<Name extends string>(
  screen: Screen,
  layer: Layer,
  name: Name,
  look: keyof typeof LOOKS,
): Shown<Name> {
  const { pictures, scale } = screen.page;
  let paper: Layer | null = null;
  let isLeaving = false;

  const hang = async (group: Layer) => {
    const [sheet, key, frame]: Look = LOOKS[look][isWide(scale) ? 1 : 0];
    if (!(await bring(group, [sheet]))) return;
    const pattern = screen.add.image(0, 0, key, frame).setOrigin(0.5, 1);
    group.add(pattern);
    screen.place(pattern, () => {
      const { realHeight, realWidth } = scale;
      pattern.setPosition(realWidth / 2, realHeight).setScale(Math.max(1, realWidth / pattern.width));
    });
  };
  const takeDown = () => {
    if (!paper || !isLeaving) return;
    pictures.free(paper);
    paper.destroy();
    paper = null;
    cover(screen, false);
  };
  const hide = () => {
    isLeaving = true;
    queueMicrotask(takeDown);
  };
  const show = () => {
    isLeaving = false;
    // Hidden and shown again at once, as one screen leads to another: the wallpaper stays.
    if (paper) return;
    paper = screen.add.container();
    layer.add(paper);
    const plain = screen.add.rectangle(0, 0, 1, 1, PLAIN[look]).setOrigin(0).setInteractive();
    paper.add(plain);
    screen.place(plain, () => void plain.setScale(scale.realWidth, scale.realHeight));
    void hang(paper);
    cover(screen, true);
  };
  return shownAs(name, { show, hide });
}
