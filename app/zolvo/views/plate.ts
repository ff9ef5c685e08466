// The small plate that lies over a flight; it never grows beyond its drawn size.
import { fitLine } from '../../kit/screen/fit-line.ts';
import { Panel } from '../../kit/screen/panel.ts';
import type { Scale } from '../../kit/screen/scale.ts';
import type { State } from '../../kit/screen/state.ts';
import { letters } from './lettering.ts';

const SIZE = { width: 360, height: 400 };
const TITLE_ROOM = 250;

export const openPlate = (state: State, title: string, build: (panel: Panel) => void): Panel =>
  new Panel(state, {
    veil: { alpha: 0 },
    middle: { x: SIZE.width / 2, y: SIZE.height / 2 },
    fit,
    build(panel) {
      const line = state.write(180, 72, title, letters(22)).setOrigin(0.5);
      panel.add(state.add.image(0, 0, 'pauseFrame').setOrigin(0), fitLine(line, TITLE_ROOM));
      build(panel);
    },
  });

function fit(screen: Scale) {
  const scale = Math.min(1, screen.scaleToFit().scale);
  return {
    scale,
    x: (screen.realWidth - SIZE.width * scale) / 2,
    y: (screen.realHeight - SIZE.height * scale) / 2,
  };
}
