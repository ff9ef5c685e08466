// Pictures of the quizzes, the bonus trivia and its payout. Pictures shared by two screens have their own
// sheet.
import { colours } from '../../kit/colour.ts';
import { frames, numbered, once, picture, type Sheets, shownAt } from '../../kit/sheet.ts';
import { closeButtonPicture } from '../../kit/widgets.ts';
import { bolt } from '../chests.ts';
import { captionPlate, crystal, questionPanel } from './board.ts';
import { farmButton, menuButton, nextButton } from './buttons.ts';
import { cardFrame, type Verdict } from './card-frame.ts';
import { darkness, quizGround } from './ground.ts';
import { countFrame, doubleButton, lamp, salute, wheelOfLight, winBanner } from './payout.ts';
import { islandPanel, kittenWithOpinion, opinions, winPanel } from './popups.ts';
import { triviaStage } from './stage.ts';
import { answerButton, countPlate, energyMeter, questionBoard, speechBubble } from './trivia.ts';
import { mark, verdictButton, winkingMark } from './verdicts.ts';

/**
 * The frames of a card that was chosen. It moves for about half a second, and each drawing has two frame
 * names; all later names show the last drawing.
 */
function cardMoves(): [name: string, verdict: Verdict, t: number][] {
  const moves = (verdict: Verdict, first: number, last: number, drawings: number) =>
    numbered('otv', first, last).map((name, i): [string, Verdict, number] => {
      const step = Math.min(drawings, Math.ceil(i / 2));
      return step ? [name, verdict, +(step / drawings).toFixed(3)] : [name, 'open', 0];
    });
  return [...moves('wrong', 0, 24, 5), ...moves('right', 30, 69, 7)];
}

/** The energy meter is empty in frame 30. Each point takes it one frame back, and fifteen points fill it. */
const meterFrames = () => Array.from({ length: 16 }, (_, points) => [String(30 - points), points] as const);

const fireworks = (colour: string) => once(250, 250, numbered('sal', 0, 29), 12, salute, colour);

export const quizSheets: Sheets = {
  quizGround: { density: 1.5, quality: 85, pictures: { bg_boi: picture(540, 960, quizGround) } },
  quiz: {
    density: 1.6,
    pictures: {
      kris: picture(44, 42, crystal),
      otv: frames(290, 220, cardFrame, cardMoves()),
      yes: picture(240, 170, mark, true, 'ВЕРНО'),
      no: picture(240, 170, mark, false, 'НЕВЕРНО'),
      yes_en: picture(240, 170, mark, true, 'RIGHT'),
      no_en: picture(240, 170, mark, false, 'WRONG'),
      win: picture(460, 285, winPanel),
      kitten: frames(
        140,
        180,
        kittenWithOpinion,
        Object.entries(opinions).map(([name, opinion]) => [name, opinion]),
      ),
      btnNext: picture(140, 48, nextButton, 'ДАЛЕЕ'),
      btnNext_en: picture(140, 48, nextButton, 'NEXT'),
      menuBtn: picture(345, 95, shownAt(0.7, menuButton), 'МЕНЮ'),
      menuBtn_en: picture(345, 95, shownAt(0.7, menuButton), 'MENU'),
      menuFarm: picture(345, 95, shownAt(0.7, farmButton), 'ФЕРМА'),
      menuFarm_en: picture(345, 95, shownAt(0.7, farmButton), 'FARM'),
    },
  },
  quizCards: {
    pictures: {
      vop: picture(398, 104, shownAt(1.13, questionPanel), [152, 196, 239, 282]),
      btn: picture(227, 40, captionPlate),
      islandForm: picture(450, 265, islandPanel),
    },
  },
  verdict: {
    pictures: {
      vop_true: picture(398, 104, shownAt(1.13, questionPanel), [230]),
      wink: picture(240, 170, winkingMark),
      gameTrueBtn: picture(255, 112, verdictButton, true),
      gameFakeBtn: picture(255, 112, verdictButton, false),
    },
  },
  dark: { density: 0.1, quality: 'lossless', pictures: { bgDark: picture(540, 960, darkness) } },
  triviaGround: { density: 1.5, quality: 85, pictures: { bg_trivia: picture(540, 960, triviaStage) } },
  trivia: {
    density: 1.75,
    pictures: {
      trivia_close: picture(55, 55, closeButtonPicture),
      question: picture(510, 236, questionBoard),
      bank: picture(170, 52, countPlate),
      dialog: picture(274, 155, speechBubble),
      answer: frames(434, 80, answerButton, [
        ['0', colours.blue],
        ['1', colours.green],
        ['2', colours.red],
      ]),
      win_energy: frames(150, 125, energyMeter, meterFrames()),
    },
  },
  payout: {
    density: 1.75,
    pictures: {
      you_win_ru: picture(480, 200, winBanner, 'ВЫ ВЫИГРАЛИ!'),
      you_win_en: picture(480, 200, winBanner, 'YOU WIN!'),
      energy_prize: picture(26, 32, shownAt(1.4, bolt)),
      you_win_count: picture(330, 330, countFrame),
      lamp: picture(44, 44, lamp),
      double_trivia: picture(400, 100, doubleButton, 'УДВОИТЬ'),
      double_trivia_en: picture(400, 100, doubleButton, 'DOUBLE IT'),
    },
  },
  payoutLight: {
    density: 1,
    quality: 75,
    pictures: {
      light: picture(540, 540, wheelOfLight),
      neSalBlue: fireworks(colours.blue),
      neSalYellow: fireworks(colours.yellow),
      neSalGreen: fireworks(colours.green),
      neSalPink: fireworks(colours.pink),
    },
  },
};
