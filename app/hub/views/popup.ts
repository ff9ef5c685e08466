// The hub's popups drop in from above, and fly out again.
import { slide } from '../../kit/screen/motions.ts';
import { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';

const FLIGHT = { ms: 1000, ease: 'Bounce.easeOut' };

export interface PopupPlace {
  /** In design pixels. */
  width: number;
  /** How far above the middle of the screen the popup's upper edge comes to rest, in canvas pixels. */
  above?: number;
  /** True for a screen that doesn't darken by itself: the popup darkens it. */
  darkens?: boolean;
}

export function openPopup(
  state: State,
  { width, above = 0, darkens }: PopupPlace,
  build: (panel: Panel) => void,
): Panel {
  const away = () => -state.page.scale.realHeight / 2 - above;
  return new Panel(state, {
    build,
    veil: darkens ? {} : { alpha: 0 },
    middle: { x: 0, y: 0 },
    fit: ({ scaleRatio: scale, realWidth, realHeight }) => ({
      scale,
      x: (realWidth - width * scale) / 2,
      // On a screen with few pixels, the popup would otherwise rest above the upper edge.
      y: Math.max(0, realHeight / 2 - above),
    }),
    // The popup starts right above the screen, and so comes into sight at once.
    arrive(popup) {
      const { y } = popup;
      popup.setY(y - popup.getBounds().bottom);
      slide(popup, { y }, FLIGHT);
    },
    leave: (popup, onEnd) => slide(popup, { y: away() }, { ...FLIGHT, onEnd }),
  });
}
