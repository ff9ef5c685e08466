// Who presents the round: three hosts, and each may be chosen at any time.
import type Phaser from 'phaser';
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { Host } from '../session.ts';
import { LangData } from '../texts.ts';
import { BUTTON } from './lettering.ts';
import { Panel } from './Panel.ts';

const PLACES: Record<Host, number> = { host1: 240, host2: 480, host3: 720 };
const [PORTRAITS, BUTTONS] = [217, 394];
/** Frames of the button under each host. */
const [FREE, CHOSEN] = ['1', '2'];

export class HostShop extends Panel {
  private readonly frame: Phaser.GameObjects.Image;
  private readonly buttons = new Map<
    Host,
    { button: Phaser.GameObjects.Image; caption: Phaser.GameObjects.Text }
  >();

  /** The choice counts once the shop is closed. */
  constructor(
    state: State,
    private selected: Host,
    onChoice: (host: Host) => void,
  ) {
    super(state, { desk: 'shopDesk', close: 'shopClose', x: 852, y: 58 }, () => onChoice(this.selected));
    this.frame = state.add.image(0, PORTRAITS, 'shopHostSelect');
    this.group.add(this.frame);
    for (const [host, x] of Object.entries(PLACES) as [Host, number][]) {
      const button = state.add.image(x, BUTTONS, 'shopBtn', FREE);
      const caption = fitLine(this.write(x, BUTTONS - 3, LangData.shopBtnSelect, BUTTON), 140);
      tap(button, `shopBtn${host.at(-1)}`, () => this.select(host), { on: 'press' });
      this.buttons.set(host, { button, caption });
      this.group.add([this.picture(x, PORTRAITS, `shopHost${host.at(-1)}`), button, caption]);
    }
    this.select(selected);
  }

  private select(chosen: Host): void {
    this.selected = chosen;
    this.frame.setX(PLACES[chosen]);
    for (const [host, { button, caption }] of this.buttons) {
      button.setFrame(host === chosen ? CHOSEN : FREE);
      caption.setVisible(host !== chosen);
    }
  }
}
