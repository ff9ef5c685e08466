// The search for an opponent: faces pass by until one stays, and the countdown runs.
import type Phaser from 'phaser';
import { pop } from '../../kit/screen/motions.ts';
import { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { Lang } from '../session.ts';
import { COUNTDOWN, SEARCH_LINE, SEARCH_TITLE } from './lettering.ts';
import { ownFace, portrait } from './portrait.ts';

type Text = Phaser.GameObjects.Text;

/** How long each passing face shows, in milliseconds. */
const PASSES_BY = 110;

export class SearchPopup {
  private readonly panel: Panel;
  private line!: Text;
  private dots!: Text;
  private countdown!: Text;
  private opponent!: Phaser.GameObjects.Image;
  private ring!: Phaser.GameObjects.Image;
  private readonly passing: Phaser.Time.TimerEvent;

  constructor(
    private readonly state: State,
    private readonly faces: {
      imgFrame: number;
      imgFrame2: number;
      count: number;
      /** Photos of the player and the opponent, if a social network has them. */
      photo?: string;
      photo2?: string;
    },
  ) {
    this.panel = new Panel(state, { build: (panel) => this.build(panel) });
    this.passing = state.time.addEvent({ delay: PASSES_BY, loop: true, callback: () => this.passBy() });
  }

  showDots(count: number): void {
    this.dots.setText(Array(count).fill('.').join(' '));
  }

  find(): void {
    this.passing.remove();
    this.line.setText(Lang.pvpSearchFindTxt);
    this.opponent.setFrame(String(this.faces.imgFrame2));
    const { photo2 } = this.faces;
    if (photo2) this.panel.add(ownFace(this.state, this.opponent.x, this.opponent.y, photo2));
    pop(this.opponent, { from: 0.8 });
    pop(this.ring.setVisible(true), { from: 1.6, peak: 0.95 });
  }

  countDown(to: number): void {
    pop(this.countdown.setText(String(to)), { from: 1.5, peak: 0.95 });
  }

  close(): void {
    this.panel.close();
  }

  private build(panel: Panel): void {
    const { state, faces } = this;
    this.line = state.write(504, 180, Lang.pvpSearchTxt, SEARCH_LINE).setOrigin(0.5);
    this.dots = state.write(472, 240, '.', COUNTDOWN);
    this.countdown = state.write(503, 356, '', COUNTDOWN).setOrigin(0.5);
    this.opponent = state.add.image(607, 277, 'pvpFace', String(faces.imgFrame2));
    this.ring = state.add.image(607, 277, 'pvpAvaMask').setVisible(false);
    panel.add(
      state.add.image(292, 87, 'pvpSearchDesk').setOrigin(0),
      state.write(508, 120, Lang.pvpSearchTitle, SEARCH_TITLE).setOrigin(0.5),
      this.line,
      portrait(state, 397, 277, faces.imgFrame, faces.photo),
      this.opponent,
      this.ring,
      this.dots,
      this.countdown,
    );
  }

  private passBy(): void {
    const { count } = this.faces;
    this.opponent.setFrame(String((Number(this.opponent.frame.name) + 1) % count));
  }
}
