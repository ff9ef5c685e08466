// Lies over everything for a moment and takes every tap.
import type { Stage } from '../rules/stage.ts';
import type { Screen } from './screen.ts';

export function block(screen: Screen): Stage['block'] {
  const zone = screen.add.zone(0, 0, 1, 1).setOrigin(0).setInteractive();
  screen.place(zone, () => {
    const { realWidth, realHeight } = screen.page.scale;
    zone.setScale(realWidth, realHeight);
  });
  return {
    showOverlap: () => void zone.setVisible(true),
    hideOverlap: () => void zone.setVisible(false),
  };
}
