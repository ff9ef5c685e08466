// The panel to choose a host for the rounds: there are three, and each may be chosen at any time.
import { fitLine } from '../../kit/screen/fit-line.ts';
import { pulse } from '../../kit/screen/motions.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { Host } from '../session.ts';
import { LangData } from '../texts.ts';
import { asset, openDesk } from './desk.ts';
import { BUTTON } from './lettering.ts';

const DESK = { picture: 'shopDesk', close: 'shopClose', x: 852, y: 58 };
const PLACES: Record<Host, number> = { host1: 240, host2: 480, host3: 720 };
const [PORTRAITS, BUTTONS] = [217, 394];
/** Frames of the button under each host. */
const [FREE, CHOSEN] = ['1', '2'];
/** A host bows when he is chosen. */
const BOW = { peak: 1.05, each: 120, beats: 1 };

/** The choice counts once the shop is closed. */
export function openHostShop(state: State, selected: Host, onChoice: (host: Host) => void): Panel {
  let choice = selected;
  const choose = (host: Host) => {
    choice = host;
  };
  return openDesk(
    state,
    DESK,
    (panel) => furnish(panel, selected, choose),
    () => onChoice(choice),
  );
}

function furnish(panel: Panel, selected: Host, choose: (host: Host) => void): void {
  const { state } = panel;
  const frame = state.add.image(PLACES[selected], PORTRAITS, 'shopHostSelect');
  const select = (chosen: Host) => {
    choose(chosen);
    frame.setX(PLACES[chosen]);
    for (const { host, button, caption } of stands) {
      button.setFrame(host === chosen ? CHOSEN : FREE);
      caption.setVisible(host !== chosen);
    }
  };
  const stands = (Object.entries(PLACES) as [Host, number][]).map(([host, x]) => {
    const number = host.slice(-1);
    const portrait = asset(state, x, PORTRAITS, `shopHost${number}`);
    const button = state.add.image(x, BUTTONS, 'shopBtn', FREE);
    const caption = state.write(x, BUTTONS - 3, LangData.shopBtnSelect, BUTTON).setOrigin(0.5);
    const act = () => {
      select(host);
      pulse(portrait, BOW);
    };
    tap(button, `shopBtn${number}`, act, { on: 'press', margin: 6 });
    return { host, portrait, button, caption: fitLine(caption, 140) };
  });
  panel.add(frame, ...stands.flatMap(({ portrait, button, caption }) => [portrait, button, caption]));
  select(selected);
}
