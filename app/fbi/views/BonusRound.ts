// The piggy bank fills the screen: the player shakes coins out of it for five seconds, then it bursts, and
// the coins are counted.
import Phaser from 'phaser';
import { Clock, type Coroutine } from '../../kit/rules/clock.ts';
import { Bar } from '../../kit/screen/bar.ts';
import { fitWords } from '../../kit/screen/fit-words.ts';
import { type Motion, pop, popOut, pulse } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { DARK, letters } from './lettering.ts';
import { ARRIVAL, LEAVING, SOFT } from './transitions.ts';
import { Veil } from './Veil.ts';

/**
 * The round's dealings with the rest of the game. Each shake raises a counter; once the piggy has
 * burst, coinsWon turns that counter into an award, which is counted up on the screen. If
 * canDouble agrees, a button offers to double the award, and the result of double decides whether
 * a second count follows. A tap on the plate or on the money ends the round: its views are
 * destroyed, then take receives the final sum.
 */
export interface BonusPlan {
  words: { shake: string; double: string; take: string };
  play: (sound: string) => void;
  /** How many coins come without shaking. */
  comesByItself: number;
  /** Begins to call `onShake` at each shake; null ends it. */
  watchShakes: (onShake: (() => void) | null) => void;
  coinsWon: (shakes: number) => number;
  /** Whether a video is ready that doubles the coins. */
  canDouble: () => boolean;
  /** Shows that video, and tells whether it was watched to its end and has doubled these coins. */
  double: (coins: number) => Promise<boolean>;
  take: (coins: number, isDoubled: boolean) => void;
}

type Part = Phaser.GameObjects.Image | Phaser.GameObjects.Text;

interface ShakingThings {
  piggy: Part;
  signs: Part[];
  bar: Bar;
  time: Phaser.GameObjects.Text;
}

interface WordsPlan {
  size: number;
  width?: number;
  color?: string;
  panel?: Phaser.GameObjects.Container;
}

/**
 * The middle of the 540 by 960 design area, shared by the coins, the piggy, the rays and the
 * money.
 */
const MIDDLE = { x: 270, y: 480 };
/** How the coins fly up and fall. */
const FOUNTAIN = {
  emitting: false,
  lifespan: 2000,
  speedX: { min: -200, max: 200 },
  speedY: { min: -800, max: -600 },
  gravityY: 800,
  rotate: { min: 0, max: 360 },
};
/** How many ticks the shaking lasts, and the milliseconds of each. */
const TICKS = 100;
/**
 * The coins are counted at this pace too, so a change here also alters how long an award takes: 20
 * coins need 20 * 50 = 1000 ms.
 */
const TICK = 50;

export class BonusRound {
  private readonly clock = new Clock();
  private readonly ground: Phaser.GameObjects.Image;
  private readonly stage: Phaser.GameObjects.Container;
  private readonly veil: Veil;
  private coins!: Phaser.GameObjects.Particles.ParticleEmitter;
  /**
   * Counts real shakes only: the coins that come by themselves are thrown without being added
   * here.
   */
  private shakes = 0;
  private award = 0;
  private isDoubled = false;
  private money!: Phaser.GameObjects.Image;
  private count!: Phaser.GameObjects.Text;
  private next!: Phaser.GameObjects.Container;
  /**
   * Null until the button for doubling has finished arriving.
   */
  private double: { parts: Part[]; throbs: Motion[] } | null = null;

  constructor(
    private readonly screen: State,
    private readonly plan: BonusPlan,
  ) {
    const { add, events } = screen;
    this.veil = new Veil(screen, 'bnBg');
    this.ground = add.image(0, 0, 'bnBg').setOrigin(0);
    screen.scaleToCover(this.ground);
    this.stage = add.container();
    screen.scaleToFit(this.stage);
    const tick = (_: number, passed: number) => this.clock.advance(passed);
    events.on(Phaser.Scenes.Events.UPDATE, tick);
    // Without this, the scene would go on advancing the clock of a round that is closed.
    // Destroying the stage in close sets it off.
    this.stage.once('destroy', () => events.off(Phaser.Scenes.Events.UPDATE, tick));
    this.clock.play(this.round());
  }

  private *round(): Coroutine {
    // The inner coroutine runs to its end first, and what it returns becomes the argument of
    // shake.
    yield* this.shake(yield* this.fill());
    this.burst();
    yield* this.countUp();
    this.offer();
  }

  /** Light, the piggy, its sign and the clock arrive one after the other. */
  private *fill(): Coroutine<ShakingThings> {
    const { words, comesByItself } = this.plan;
    const { add } = this.screen;
    const below = add.container();
    this.coins = add.particles(MIDDLE.x, MIDDLE.y, 'bnCoins', FOUNTAIN);
    // The signs go into `below`, under the flying coins; the piggy joins the stage later and so is
    // drawn over them.
    this.stage.add([below, this.coins]);
    this.shine(2500, below);
    yield 700;
    const piggy = this.appear(this.image('bnPiggy', MIDDLE.x, MIDDLE.y));
    yield 500;
    const sign = this.appear(this.image('bnDesk', 270, 190, below));
    const shout = this.appear(this.write(272, 194, words.shake, { size: 80, width: 345, panel: below }));
    shout.setAngle(-1.5);
    if (comesByItself) this.clock.after(3000, () => this.throwCoins(comesByItself), { aside: true });
    yield 200;
    this.appear(this.image('bnLoader', 270, 800, below));
    yield 200;
    this.appear(this.image('bnTimerDesk', 270, 870, below));
    const time = this.appear(this.write(271, 868, timeLeft(TICKS * TICK), { size: 40, panel: below }));
    yield 1000;
    const bar = new Bar(this.image('bnProgress', 38, 800, below).setOrigin(0, 0.5));
    bar.length = 0;
    return { piggy, signs: [sign, shout], bar, time };
  }

  private *shake({ piggy, signs, bar, time }: ShakingThings): Coroutine {
    this.plan.play('audioBnShake');
    this.plan.watchShakes(() => {
      this.shakes += 1;
      this.throwCoins(1);
    });
    for (const sign of signs) pulse(sign, { each: 500 });
    // Starts a second before the time is up. Its tweens last 11 * 100 + 1000 + 500 = 2600 ms, so
    // they end at 6600 ms: the 5000 ms of ticks plus the wait of 1600 after them.
    this.clock.after(4000, () => this.tremble(piggy), { aside: true });
    for (let tick = 1; tick <= TICKS; tick++) {
      yield TICK;
      // The first tick gives a hundredth of the full length and 4950 ms left, the last one the
      // full length and 0 ms.
      bar.length = (bar.full * tick) / TICKS;
      time.setText(timeLeft((TICKS - tick) * TICK));
    }
    // The time shows zero, but the piggy is still moving, and shakes made now still count.
    yield 1600;
    // Must come before burst, which destroys the emitter that the callback throws coins from.
    this.plan.watchShakes(null);
  }

  private *countUp(): Coroutine {
    const { play, coinsWon } = this.plan;
    this.award = coinsWon(this.shakes);
    this.shine(1500);
    this.money = this.image('bnMoney', MIDDLE.x, MIDDLE.y).setScale(0.8);
    this.image('bnPiglet', 50, 540).setOrigin(0);
    yield 1000;
    play('audioBnAward');
    this.appear(this.image('bnPrizeDesk', 270, 194));
    this.count = this.appear(this.write(270, 194, '0', { size: 120, color: DARK }));
    yield 700;
    // Lasts as long as the count that follows, so the money reaches full size with the last coin:
    // an award of 30 gives 1500 ms for both.
    const grow = { scale: 1, duration: this.award * TICK, ease: 'Sine.easeOut' };
    this.screen.tweens.add({ targets: this.money, ...grow });
    yield* this.count1by1(0, this.award);
  }

  /**
   * Shows the numbers after `from` up to `to`: 20 and 40 give 21 to 40. With an award of 0 it ends
   * at once, and the text keeps its "0".
   */
  private *count1by1(from: number, to: number): Coroutine {
    for (let coins = from + 1; coins <= to; coins++) {
      yield TICK;
      this.count.setText(String(coins));
    }
  }

  private offer(): void {
    const { words, canDouble } = this.plan;
    if (canDouble()) {
      const button = this.appear(this.image('bnBtn', 270, 750));
      const caption = this.appear(this.write(274, 778, words.double, { size: 70, width: 340 }));
      // Waits out the arrival, so that the throbbing doesn't begin while the button is still
      // popping in.
      this.clock.after(ARRIVAL.up + ARRIVAL.back, () => {
        this.double = {
          parts: [button, caption],
          throbs: [button, caption].map((part) => pulse(part, { each: 1000 })),
        };
        tap(button, 'bnBtn', () => {
          button.disableInteractive();
          void this.askForMore();
        });
      });
    }
    this.clock.after(300, () => this.offerToTake());
  }

  private async askForMore(): Promise<void> {
    const isPaid = await this.plan.double(this.award);
    // Phaser clears `scene` when an object is destroyed, so this stops here if the player took the
    // coins while the answer was awaited.
    if (!this.stage.scene) return;
    for (const throb of this.double?.throbs ?? []) throb.stop();
    for (const part of this.double?.parts ?? []) popOut(part, LEAVING);
    // Otherwise the plate and the money stay as they are, and the single award can still be taken.
    if (isPaid) this.clock.play(this.doubleIt());
  }

  private *doubleIt(): Coroutine {
    // Neither way of taking the coins may work during the count, since `award` holds the single
    // sum until its end.
    this.next.destroy();
    this.money.disableInteractive();
    yield 500;
    // 100 ms there, 100 back, then 50: together the 250 ms after which the bigger picture replaces
    // the money.
    const squash = [
      { scaleX: 1.1, scaleY: 0.9, duration: 100, yoyo: true },
      { scaleY: 1.2, duration: 50 },
    ];
    this.screen.tweens.chain({ targets: this.money, tweens: squash });
    yield 250;
    this.money.destroy();
    this.money = this.image('bnMoneyBig', MIDDLE.x, MIDDLE.y);
    yield* this.count1by1(this.award, 2 * this.award);
    // Changed only now, because the count needed the old sum as its start.
    this.award *= 2;
    this.isDoubled = true;
    this.offerToTake();
  }

  private offerToTake(): void {
    const next = this.screen.add.container(270, 904);
    const plate = this.image('bnNextDesk', 0, 0, next);
    const words = this.write(0, -4, this.plan.words.take, { size: 40, width: 340, color: DARK, panel: next });
    // A container has no size of its own, and needs one for its tap area.
    this.stage.add(next.setSize(plate.width, plate.height));
    this.next = next;
    const take = () => {
      // Both are switched off, whichever was tapped, so that the coins are handed over once.
      next.disableInteractive();
      this.money.disableInteractive();
      this.close();
      this.plan.take(this.award, this.isDoubled);
    };
    const breathe = { targets: words, alpha: 0.7, duration: 800, yoyo: true, repeat: -1, ...SOFT };
    pop(next, { ...ARRIVAL, onEnd: () => this.screen.tweens.add(breathe) });
    tap(next, 'bnNextTxt', take);
    tap(this.money, 'bnMoney', take);
  }

  private close(): void {
    this.stage.destroy();
    this.ground.destroy();
    this.veil.destroy();
  }

  private throwCoins(coins: number): void {
    this.coins.explode(coins);
  }

  /** The piggy bank trembles, ducks, and stretches until it bursts. */
  private tremble(piggy: Part): void {
    this.screen.tweens.chain({
      targets: piggy,
      tweens: [
        { x: { from: 268, to: 272 }, duration: 50, yoyo: true, repeat: 10 },
        { scaleY: 0.8, duration: 1000, ease: 'Sine.easeOut' },
        { scaleY: 1.2, duration: 500, ease: 'Sine.easeIn' },
      ],
    });
  }

  private burst(): void {
    const { add, time } = this.screen;
    // Empties the stage but keeps it, since the prize is built on it next.
    this.stage.removeAll(true);
    // Lies outside the stage, so it needs its own scaling and must destroy itself.
    const flash = add.rectangle(0, 0, 540, 960, 0xffffff).setOrigin(0);
    this.screen.scaleToCover(flash as never);
    this.screen.tweens.add({ targets: flash, alpha: 0, duration: 1000, onComplete: () => flash.destroy() });
    [1, 2, 3, 4, 5].forEach((step) => {
      // The five pictures start at 0, 70, 140, 210 and 280 ms, and each goes after 70, when the
      // next one is due.
      time.delayedCall((step - 1) * 70, () => {
        const cloud = this.image(`bnExp${step}`, 270, 540);
        time.delayedCall(70, () => cloud.destroy());
      });
    });
  }

  /**
   * `turn` is the milliseconds of one revolution, which repeats without end; the fading in happens
   * once.
   */
  private shine(turn: number, panel = this.stage): void {
    const rays = this.image('bnRays', MIDDLE.x, MIDDLE.y, panel).setAlpha(0);
    this.screen.tweens.add({ targets: rays, alpha: 1, duration: 1500 });
    this.screen.tweens.add({ targets: rays, angle: 359, duration: turn, repeat: -1 });
  }

  private image(key: string, x: number, y: number, panel = this.stage): Phaser.GameObjects.Image {
    const image = this.screen.add.image(x, y, key);
    panel.add(image);
    return image;
  }

  private write(
    x: number,
    y: number,
    words: string,
    { size, width = 480, color, panel = this.stage }: WordsPlan,
  ): Phaser.GameObjects.Text {
    const text = this.screen.write(x, y, words, letters(size, { color })).setOrigin(0.5);
    panel.add(text);
    return fitWords(text, { width, height: size * 1.5 });
  }

  private appear<T extends Part>(part: T): T {
    pop(part, ARRIVAL);
    return part;
  }
}

/** Seconds and hundredths, as "04:95". */
export const timeLeft = (milliseconds: number): string => {
  // 4950 ms leave a remainder of 950, so 95. The padding keeps 50 ms as "05", not "5".
  const hundredths = String(Math.round((milliseconds % 1000) / 10)).padStart(2, '0');
  // The zero in front is fixed, which suits times below ten seconds; the round needs 5000 ms at
  // most.
  return `0${Math.floor(milliseconds / 1000)}:${hundredths}`;
};
