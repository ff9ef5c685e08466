// The wheel of fortune: it turns for a video or for gems.
import Phaser from 'phaser';
import { pulse, stop } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { type Prize, SPIN_PRICE } from '../../rules/tables/wheel.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { button, loadingPlate, plated, videoOffer } from '../pieces/button.ts';
import { greyOut } from '../pieces/grey-out.ts';
import { ON_YELLOW } from '../pieces/paper.ts';
import { atOnce, type Layer, vanish, visitor } from '../pieces/visitor.ts';
import { waitSign } from '../pieces/wait.ts';
import type { Screen } from '../screen.ts';
import { WheelOfPrizes } from './prizes.ts';

const MOST_SPINS = 3;
const ON_MEADOW = ['#333333', 4] as const;
const LAMPS = ['bulbone', 'bulbtwo'] as const;
/** How long the lamps burn before the others take their turn, in milliseconds. */
const [CALM, EXCITED] = [1000, 100];

export function wheelRolls(screen: Screen, layer: Layer): Stage['wheel']['wheelRolls'] {
  /** The angle at which the last spin left the wheel. */
  let angle = 0;
  return visitor<Stage['wheel']['wheelRolls']>(screen, layer, {
    name: '',
    keeps: ['updateAttempts', 'updateJackpot', 'updateTime'],
    spot: 'wheelRolls',
    sheets: ['wheel'],
    arrive: atOnce,
    leave: vanish,
    build(group) {
      const texts = screen.language.texts.game.wheel.wheelRolls;
      const { wheelRolls } = screen.farm.wheel;
      const { lamps, spins } = build(group, {
        lamps: picture(-227, -940, 'wheelAtlas', LAMPS[0]),
        title: words(0, -866, 38, { text: texts.title, edge: ['#AD4B00', 5], room: 350 }),
        spins: words(0, -766, 30, { edge: ON_MEADOW, room: 500 }),
        stand: picture(-264, -740, 'wheelAtlas', 'holder'),
      });
      const prizes = new WheelOfPrizes(screen, group, angle);
      const plate = ['wheelAtlas', 'button'] as const;
      const { gems, loading, video } = build(group, {
        loading: loadingPlate(0, -150, 'wheelAtlas', texts.noAds),
        video: plated(0, -150, plate, {
          sign: picture(-111, -33, 'wheelAtlas', 'ads'),
          label: words(40, -3, 36, { text: texts.button, edge: ON_YELLOW, room: [172, 80] }),
        }),
        gems: button(0, -150, plate, 'spinForGems', () => wheelRolls.actionTapDiamond(), {
          sign: picture(-85, -31, 'wheelAtlas', 'diamond'),
          price: words(31, -3, 60, { text: String(SPIN_PRICE), edge: ON_YELLOW }),
        }),
      });
      const offer = videoOffer(video, 'spinForVideo', () => wheelRolls.actionTapAds(), { loading, after: 0 });
      gems.setVisible(false);
      const blink = lampsOf(lamps);
      return {
        showButton: offer.show,
        adEnded: offer.wait,
        showButtonD(isPayable) {
          loading.setVisible(false);
          gems.setVisible(true);
          if (isPayable) pulse(gems, { ease: 'Linear' });
          else greyOut(gems);
        },
        hideButtons() {
          offer.wait();
          stop(gems);
          for (const thing of [loading, gems]) thing.setVisible(false);
        },
        updateAttempts: (left) => void say(spins, `${texts.free} ${left}/${MOST_SPINS}`),
        updateJackpot(sum) {
          prizes.jackpot = sum;
        },
        updateTime: waitSign(screen, group, [0, -64, 'wheelAtlas'], texts.time),
        spinRoll(prize) {
          blink(EXCITED);
          prizes.spin(prize as Prize, (rest) => {
            angle = rest;
            blink(CALM);
            wheelRolls.actionSpinIsOver();
          });
        },
      };
    },
  });
}

/** Lights the two halves of the lamps in turn. Returns a function that sets the time between two changes. */
function lampsOf(board: Phaser.GameObjects.Image): (every: number) => void {
  const { time } = board.scene;
  let lit = 0;
  const callback = () => {
    lit = 1 - lit;
    board.setFrame(LAMPS[lit]!);
  };
  const beat = time.addEvent({ delay: CALM, loop: true, callback });
  board.once(Phaser.GameObjects.Events.DESTROY, () => beat.remove());
  return (delay) => void beat.reset({ delay, loop: true, callback });
}
