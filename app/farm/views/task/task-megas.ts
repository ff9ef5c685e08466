// The goal behind the tasks: each claimed task lights one of nine pins, and all nine call the rainbow.
import Phaser from 'phaser';
import { pop, pulse, stars, stop } from '../../../kit/screen/motions.ts';
import { tap } from '../../../kit/screen/tap.ts';
import { timeLeft } from '../../rules/countdown.ts';
import { isOpen } from '../../rules/social/contest.ts';
import type { Stage } from '../../rules/stage.ts';
import { countdown } from '../../texts/sentences.ts';
import { bring } from '../pieces/bring.ts';
import { build, picture, say, together, words } from '../pieces/build.ts';
import { button } from '../pieces/button.ts';
import { burst, type Throw } from '../pieces/fling.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

/**
 * Draws the board with the pins and the rainbow button, and returns the calls that keep it up to
 * date. At the end of the build the board is set from the state of the rules, through the same
 * functions that serve later changes. A tap on the button just goes to the rules; the rainbow
 * rises when `activateRainbow` is called. While a contest is open, the button moves aside for a
 * second picture and the hint gets other words.
 */
type MegaGoal = Omit<Stage['task']['taskMegas'], 'showTaskMega' | 'hideTaskMega'>;

const ON_MEADOW = '#343432';
const PIN = 57;

export function taskMegas(screen: Screen, group: Layer): MegaGoal {
  const texts = screen.language.texts.game.task.taskMegas;
  const { taskMegas } = screen.farm.task;
  const board = screen.add.container(0, -316);
  group.add(board);
  const { hint, pins, rainbow } = build(board, {
    title: words(0, 0, 40, { text: texts.title, colour: '#FFCC00', edge: ['#B05B00', 5], room: 500 }),
    story: words(0, 37, 24, { text: texts.description, edge: [ON_MEADOW, 4], room: 520 }),
    hint: words(0, 270, 22, { text: texts.hint, edge: [ON_MEADOW, 4], room: 330 }),
    rainbow: button(0, 190, ['taskMegaButton', '0'], 'rainbow', () => taskMegas.actionRainbowButtonTap()),
    pins: together(-255, 64),
  });
  const plate = rainbow.first as Phaser.GameObjects.Image;
  const { glow, sparkle, time } = build(rainbow, {
    glow: picture(2, 28, 'taskAtlas', 'taskMegaGlow', { by: 'middle' }),
    time: words(2, 30, 20, { edge: [ON_MEADOW, 5], room: 170 }),
    sparkle: together(0, 0),
  });
  stars(
    sparkle,
    ['taskAtlas', 'taskMegaStar'],
    [
      [35, -43, -30, 1.3, 0.9, 0],
      [71, 37, -15, 0.9, 0.5, 200],
      [-75, 33, 45, 0.7, 0.3, 100],
    ],
  );
  // This tween repeats without end, so the glow is switched by its visibility and not by its
  // alpha.
  screen.tweens.add({ targets: glow, alpha: 0.6, duration: 900, yoyo: true, repeat: -1 });
  // The marks in the order of the pins. `fillMegas` destroys and replaces them, and
  // `completeOneTask` needs a fill before it.
  let marks: Phaser.GameObjects.Image[] = [];
  const offer = (isReady: boolean) => {
    plate.setFrame(isReady ? '1' : '0');
    sparkle.setVisible(isReady);
    if (isReady) pulse(rainbow, { each: 250, ease: 'Linear' });
    else stop(rainbow);
  };
  const goal: MegaGoal = {
    fillMegas(list) {
      pins.removeAll(true);
      marks = list.map((isLit, pin) => {
        // Pin 3 starts at x 171, and its mark has its middle at 199. Marks of unlit pins are built
        // too, but hidden, so that lighting one later just shows it.
        const { mark } = build(pins, {
          pin: picture(PIN * pin, 0, 'taskAtlas', 'taskMegaPin'),
          mark: picture(PIN * pin + 28, 26, 'taskAtlas', 'taskMegaOk', { by: 'middle', isHidden: !isLit }),
        });
        return mark;
      });
    },
    completeOneTask: (pin) => void pop(marks[pin]!.setVisible(true), { up: 300, back: 200 }),
    enableRainbowButton: () => offer(true),
    activateRainbow() {
      for (const mark of marks) mark.setVisible(false);
      offer(false);
      // Not awaited: the marks and the button are already reset while the rainbow is still on its
      // way.
      void letRise(screen, group);
    },
    getYandexStation: () => void say(hint, texts.yandexGo).setX(0),
    timerUpdate(left) {
      say(time, countdown(screen.language, left));
      glow.setVisible(left !== '');
    },
  };
  const { contest } = screen.farm.ports.social;
  // Asked once, during the build: a contest that opens or ends later changes the board only when
  // it is built again.
  if (contest && isOpen(contest, screen.farm.ports.now())) {
    rainbow.setX(-100);
    build(board, {
      plus: words(30, 186, 100, { text: '+', colour: '#FFCC00', edge: ['#B05B00', 5] }),
      station: picture(68, 146, 'popupYandexAtlas', 'station', { scale: 0.5 }),
    });
    say(hint, texts.yandexLet).setX(-40);
    if (contest.terms) tap(hint, 'contestTerms', () => screen.page.shell.openInAppBrowser(contest.terms));
    // This has to come last, as it replaces the words and the place that the hint has just been
    // given.
    if (taskMegas.isInDraw) goal.getYandexStation();
  }
  const { buttonEnable, tasksList, time: left } = taskMegas.state;
  goal.fillMegas(tasksList);
  offer(buttonEnable);
  goal.timerUpdate(timeLeft(left));
  return goal;
}

/**
 * Both vertical speeds are negative, which is upwards on the screen; the gravity then pulls the
 * sparks down again.
 */
const SPARK: Throw = {
  speedX: [-420, 420],
  speedY: [-1100, -500],
  gravity: 1300,
  scale: [0.5, 1.2],
  lasts: 1400,
  alpha: 0,
};

/** The rainbow comes out of its button, stands over the board, and goes up to shine over the farm. */
async function letRise(screen: Screen, group: Layer): Promise<void> {
  const [x, y] = [0, -126];
  burst(30, group, x, y, ['taskAtlas', 'taskMegaStar'], SPARK);
  // Registered before the wait below, so that the pictures are freed even if the board is
  // destroyed while the rainbow is loading.
  group.once(Phaser.GameObjects.Events.DESTROY, () => screen.page.pictures.free(group));
  // Without a true answer the rise ends quietly here; the sparks were thrown before the wait and
  // don't depend on it.
  if (!(await bring(group, ['rainbow']))) return;
  const { ring } = build(group, { ring: picture(x, y, 'rainbowRainbow', undefined, { by: 'middle' }) });
  // The ring grows for 900, turns for 1000, then swells and fades for 600. It is destroyed after
  // 2500 in all, so that rainbows don't pile up in the group.
  screen.tweens.chain({
    targets: ring.setScale(0),
    tweens: [
      { scale: 0.9, angle: -60, duration: 900, ease: 'Back.easeOut' },
      { angle: -100, duration: 1000 },
      { scale: 1.8, alpha: 0, angle: -130, duration: 600, ease: 'Sine.easeIn' },
    ],
    onComplete: () => ring.destroy(),
  });
}
