// The panel of the friends at a level: their portraits, and a button that invites more.
import type Phaser from 'phaser';
import { fitWords } from '../../kit/screen/fit-words.ts';
import { popOut } from '../../kit/screen/motions.ts';
import { Panel } from '../../kit/screen/panel.ts';
import { portrait } from '../../kit/screen/people.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { Friend } from '../rules/friends.ts';
import type { Texts } from '../texts/texts.ts';
import { BLACK, CLOSE, letters } from './lettering.ts';
import { popsUp, SOFT } from './transitions.ts';

export interface FriendsPanelPlan {
  texts: Texts;
  level: number;
  friends: readonly Friend[];
  /** Null where nobody can be invited: the button then closes the panel. */
  invite: (() => void) | null;
}

const SIZE = { width: 440, height: 500 };
/** Milliseconds until the buttons can be tapped: the player first looks at the panel. */
const ANSWERS_AFTER = 1000;
/** The part of a portrait that shows inside its frame, seen from the frame's middle. */
const VIEW = { x: -63, y: -68, size: 126 };
const MIDDLE = { x: 219, y: 240 };
const IN_ROW = 4;
/** How many portraits the panel shows at most. */
const MOST = 8;

export class FriendsPanel {
  private readonly panel: Panel;
  private hand: Phaser.GameObjects.Image | null = null;

  constructor(
    private readonly screen: State,
    private readonly plan: FriendsPanelPlan,
  ) {
    const { width, height } = SIZE;
    this.panel = new Panel(screen, {
      ...popsUp(width, height),
      sheets: ['friends'],
      // With its pictures at hand, the panel is drawn before `this.panel` is set.
      build: (panel) => this.build(panel),
    });
  }

  close(): void {
    this.panel.close();
  }

  /** Points a hand at the button that invites friends. */
  point(): void {
    if (!this.panel.isOpen) return;
    this.hand = this.screen.add.image(180, 230, 'mapHand').setOrigin(0);
    this.panel.add(this.hand);
    const bob = { y: 270, duration: 500, ...SOFT, yoyo: true, repeat: -1 };
    this.screen.tweens.add({ targets: this.hand, ...bob });
  }

  private build(panel: Panel): void {
    const { screen, plan } = this;
    const { frTitle, frAdvice, frInvite, frOk } = plan.texts;
    const title = screen.write(200, 68, `${frTitle} ${plan.level}`, letters(40)).setOrigin(0.5);
    const advice = screen
      .write(224, 380, plan.invite ? frAdvice : '', letters(20, { color: BLACK, wrap: 350 }))
      .setOrigin(0.5);
    const close = screen.add.image(372, 68, 'frClose');
    const caption = screen.write(2, 1, plan.invite ? frInvite : frOk, letters(30)).setOrigin(0.5);
    const button = screen.add.container(222, 446, [
      screen.add.image(0, 0, 'frBtn'),
      fitWords(caption, { width: 220, height: 44 }),
    ]);
    panel.add(
      screen.add.image(0, 0, 'frDesk').setOrigin(0),
      fitWords(title, { width: 280, height: 60 }),
      this.portraits(),
      fitWords(advice.setLineSpacing(CLOSE / 2), { width: 350, height: 46 }),
      close,
      button.setSize(260, 72),
    );
    screen.later(ANSWERS_AFTER, () => {
      if (!panel.isOpen) return;
      tap(close, 'frClose', () => panel.close());
      tap(button, 'frBtn', () => {
        if (!plan.invite) {
          panel.close();
          return;
        }
        popOut(button, { up: 100, down: 250, ...SOFT });
        this.hand?.destroy();
        plan.invite();
      });
    });
  }

  /** The more friends there are, the smaller their portraits. */
  private portraits(): Phaser.GameObjects.Container {
    const shown = this.plan.friends.slice(0, MOST);
    const { step, scale } =
      shown.length < 3
        ? { step: 190, scale: 1 }
        : shown.length === 3
          ? { step: 126, scale: 0.6 }
          : { step: 86, scale: 0.4 };
    const [columns, rows] = [Math.min(shown.length, IN_ROW), Math.ceil(shown.length / IN_ROW)];
    const pictures = shown.map((friend, i) => {
      const [column, row] = [i % IN_ROW, Math.floor(i / IN_ROW)];
      const [x, y] = [(column - (columns - 1) / 2) * step, (row - (rows - 1) / 2) * step];
      return this.screen.add.container(x, y, this.portrait(friend)).setScale(scale);
    });
    return this.screen.add.container(MIDDLE.x, MIDDLE.y, pictures);
  }

  private portrait({ type, imgBig }: Friend): Phaser.GameObjects.Image[] {
    const { screen } = this;
    if (type === 'fake') return [screen.add.image(0, 0, 'frAva', imgBig)];
    return [
      screen.add.image(0, 0, 'frAva', '0'),
      portrait(screen, VIEW.x, VIEW.y, imgBig, VIEW.size, { isRound: true }),
    ];
  }
}
