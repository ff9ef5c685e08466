// A dialog of the guide: he comes in from the right, speaks in a cloud, and leaves; in his first dialog the
// villain cuts in. Until the guide has left, nothing else takes taps.
import type Phaser from 'phaser';
import { attempt } from '../../kit/outside/attempt.ts';
import type { Language } from '../../kit/rules/language.ts';
import { fitLine } from '../../kit/screen/fit-line.ts';
import { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { Counts, GuideDialog, GuidePage } from '../rules/guide.ts';
import type { LangData } from '../texts.ts';
import type { Outfit } from './Hero.ts';
import { write } from './lettering.ts';
import { showRunning } from './running.ts';
import { type HitArea, spot } from './spot.ts';

export interface TalkPlan {
  dialog: GuideDialog;
  lang: LangData;
  language: Language;
  counts: Counts;
  /** What the player's cat wears. */
  outfit: Outfit;
  /** Called when the guide has left. `isRefused`: the player has sent him away. */
  onLeft: (isRefused: boolean) => void;
}

interface Speaker {
  picture: string;
  y: number;
  /** The speaker waits at x `from`, beyond the edge of the view, and speaks at x `to`. */
  from: number;
  to: number;
  cloud: readonly [x: number, y: number, key: string];
  /** Caption and words are centred on this x. */
  middle: number;
  captionTop: number;
  button: HitArea;
  buttonName: string;
}

const SPEAKERS: Record<'guide' | 'villain', Speaker> = {
  guide: {
    picture: 'traningCat',
    y: 188,
    from: 1000,
    to: 658,
    cloud: [357, 35, 'traningCloud'],
    middle: 542,
    captionTop: 245,
    button: [453, 234, 180, 60],
    buttonName: 'traningBtn',
  },
  villain: {
    picture: 'traningEvilcat',
    y: 130,
    from: -500,
    to: -60,
    cloud: [390, 16, 'traningCloud2'],
    middle: 576,
    captionTop: 227,
    button: [486, 215, 180, 60],
    buttonName: 'traningBtn2',
  },
};
/** Delay before each part of the dialog appears, in milliseconds. */
const COMES = { speaker: 1000, cloud: 1500, words: 2000, button: 2500 };
const FADES = 500;
const SLIDES = 200;
const LEAVES = { speaker: 1000, all: 1200 };
/**
 * Names of global functions that show and hide an ad, if the page has them. `show` is called `after`
 * this many milliseconds of the countdown, `hide` at its end.
 */
const ADS = { show: 'show_level_ads', hide: 'hide_level_ads', after: 2000 };
/** The cross that sends the guide away; it comes with his words. */
const CROSS = { x: 690, y: 30, key: 'rateClose' };
/**
 * Words are written as large as their room allows: down to the page's picture or to `foot`, and never wider
 * than `widest`. `line` is the height of a line, in letter sizes.
 */
const WORDS = { largest: 26, foot: 216, widest: 312, line: 1.35 };

export class Talk {
  private panel!: Panel;
  private readonly speakers = new Map<Speaker, Phaser.GameObjects.Image>();
  private cloud: Phaser.GameObjects.Image | null = null;
  private words: Phaser.GameObjects.Container | null = null;
  private button: Phaser.GameObjects.Container | null = null;
  private isRefused = false;

  constructor(
    private readonly state: State,
    private readonly plan: TalkPlan,
  ) {
    new Panel(state, {
      sheets: plan.dialog.seconds || plan.dialog.canRefuse ? ['guide', 'dormant'] : ['guide'],
      veil: { alpha: 0 },
      build: (panel) => {
        this.panel = panel;
        panel.add(state.add.image(0, 0, 'traningBlur').setOrigin(0));
        this.turnTo(0);
      },
      arrive() {},
      leave: (_, onEnd) => this.leave(onEnd),
    });
  }

  private turnTo(number: number): void {
    const { pages } = this.plan.dialog;
    const page = pages[number]!;
    const speaker = speakerOf(page);
    const before = number > 0 ? speakerOf(pages[number - 1]!) : null;
    if (speaker === before) {
      this.state.time.delayedCall(FADES, () => this.say(page, number, 0));
      return;
    }
    if (before === SPEAKERS.villain) this.send(before);
    if (!this.speakers.has(speaker)) this.bring(speaker);
    const [x, y, told] = speaker.cloud;
    const key = this.plan.dialog.seconds ? 'traningCloud3' : told;
    this.cloud = this.state.add.image(x, y, key).setOrigin(0);
    this.panel.add(this.cloud);
    this.comes(this.cloud, COMES.cloud);
    this.say(page, number, COMES.words);
  }

  private say(page: GuidePage, number: number, delay: number): void {
    const { state } = this;
    const { lang, dialog } = this.plan;
    const speaker = speakerOf(page);
    const { middle, captionTop } = speaker;
    this.words = state.add.container(0, 0, [
      this.wordsOf(page),
      dialog.seconds
        ? this.countDown(dialog.seconds)
        : write(state, middle, captionTop, lang[page.caption], 23),
    ]);
    if (page.picture) {
      const { key, at } = page.picture;
      this.words.add(state.add.image(...at, key).setOrigin(0));
    }
    if (page.showsRunning) this.words.add(showRunning(state, this.plan.outfit));
    this.panel.add(this.words);
    this.comes(this.words, delay);
    for (const picture of this.speakers.values()) this.panel.add(picture);
    if (dialog.seconds) return;
    const isLast = number === dialog.pages.length - 1;
    // On the guide's later pages, the button answers before the words are there.
    const waits = number > 0 && speaker === SPEAKERS.guide ? 0 : COMES.button;
    if (dialog.canRefuse) this.offerRefusal(delay);
    state.time.delayedCall(waits, () =>
      this.offer(speaker, () => (isLast ? this.panel.close() : this.turn(number))),
    );
  }

  /** Counts down in place of the caption. A second after zero the guide leaves by himself. */
  private countDown(seconds: number): Phaser.GameObjects.Text {
    const { TRANING_ADS_WAIT, TRANING_ADS_SEC } = this.plan.lang;
    const words = () => `${TRANING_ADS_WAIT} ${left} ${TRANING_ADS_SEC}`;
    let left = seconds;
    const caption = write(this.state, 540, 248, words(), 15);
    const callback = () => {
      left -= 1;
      if (left >= 0) {
        caption.setText(words());
        return;
      }
      callOutside(ADS.hide);
      this.panel.close();
    };
    this.state.time.delayedCall(ADS.after, () => callOutside(ADS.show));
    this.state.time.addEvent({ delay: 1000, repeat: seconds, callback });
    return caption;
  }

  private wordsOf(page: GuidePage): Phaser.GameObjects.Text {
    const { lang, language, counts } = this.plan;
    const { text, at, isCentred, picture } = page;
    const [x, y] = at[language];
    const { middle } = speakerOf(page);
    const words = typeof text === 'string' ? lang[text] : text(lang, counts);
    const room = ((picture?.at[1] ?? WORDS.foot) - y) / words.split('\n').length;
    const lines = write(this.state, middle, y, words, Math.min(WORDS.largest, room / WORDS.line));
    return fitLine(lines, isCentred ? WORDS.widest : Math.min(WORDS.widest, 2 * (middle - x)));
  }

  private offer({ button, buttonName }: Speaker, onTap: () => void): void {
    this.button?.destroy();
    this.button = spot(this.state, button, buttonName, () => {
      this.button?.destroy();
      this.button = null;
      onTap();
    });
    this.panel.add(this.button);
  }

  private offerRefusal(delay: number): void {
    const { state } = this;
    const cross = state.add.image(CROSS.x, CROSS.y, CROSS.key).setOrigin(0);
    this.words?.add(cross);
    state.time.delayedCall(delay + FADES, () => tap(cross, CROSS.key, () => this.refuse(), { margin: 8 }));
  }

  private refuse(): void {
    this.isRefused = true;
    this.button?.destroy();
    this.panel.close();
  }

  private turn(number: number): void {
    const { pages } = this.plan.dialog;
    this.goes(this.words);
    if (speakerOf(pages[number]!) !== speakerOf(pages[number + 1]!)) this.goes(this.cloud);
    this.turnTo(number + 1);
  }

  private bring(speaker: Speaker): void {
    const { picture, from, to, y } = speaker;
    const image = this.state.add.image(from, y, picture).setOrigin(0);
    this.speakers.set(speaker, image);
    this.panel.add(image);
    this.comes(image, COMES.speaker);
    this.slide(image, to, COMES.speaker);
  }

  private send(speaker: Speaker): void {
    const image = this.speakers.get(speaker);
    if (image) this.slide(image, speaker.from, LEAVES.speaker);
  }

  private leave(onEnd: () => void): void {
    this.goes(this.words);
    this.goes(this.cloud);
    this.send(SPEAKERS.guide);
    this.state.time.delayedCall(LEAVES.all, () => {
      onEnd();
      this.plan.onLeft(this.isRefused);
    });
  }

  private comes(thing: Phaser.GameObjects.Image | Phaser.GameObjects.Container, delay: number): void {
    this.state.tweens.add({ targets: thing.setAlpha(0), alpha: 1, delay, duration: FADES });
  }

  private goes(thing: Phaser.GameObjects.Image | Phaser.GameObjects.Container | null): void {
    if (!thing) return;
    this.state.tweens.killTweensOf(thing);
    const onComplete = () => thing.destroy();
    this.state.tweens.add({ targets: thing, alpha: 0, duration: FADES, onComplete });
  }

  private slide(image: Phaser.GameObjects.Image, x: number, delay: number): void {
    this.state.tweens.add({ targets: image, x, delay, duration: SLIDES, ease: 'Sine.easeOut' });
  }
}

const callOutside = (name: string) =>
  attempt(() => (globalThis as unknown as Record<string, (() => void) | undefined>)[name]?.());

const speakerOf = ({ speaker }: GuidePage): Speaker => SPEAKERS[speaker ?? 'guide'];
