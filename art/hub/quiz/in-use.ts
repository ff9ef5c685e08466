// The quiz screens as a player sees them, with their longest texts: for looking, they never ship.
import { textsOf } from '../../../app/hub/texts.ts';
import { colours } from '../../kit/colour.ts';
import { appText, textWidth } from '../../kit/lettering.ts';
import { flatThing, thing } from '../../kit/package-art.ts';
import { person } from '../../kit/people/person.ts';
import { backdrop, type Habitat } from '../../kit/scenery/habitats.ts';
import { type Draw, shownAt } from '../../kit/sheet.ts';
import { at, clipped, define, group, layers, rect } from '../../kit/svg.ts';
import { roundButtonPicture } from '../../kit/widgets.ts';
import { barInUse } from '../fittings.ts';
import { calf, kitten, littleDonkey, puppy } from '../pets.ts';
import { energyPanel, getButton } from '../popups.ts';
import { captionPlate, crystal, questionPanel } from './board.ts';
import { farmButton, menuButton, nextButton } from './buttons.ts';
import { cardFrame, type Verdict } from './card-frame.ts';
import { darkness, quizGround } from './ground.ts';
import { countFrame, doubleButton, salute, wheelOfLight, winBanner } from './payout.ts';
import { islandPanel, kittenWithOpinion, opinions, winPanel } from './popups.ts';
import { triviaStage } from './stage.ts';
import { answerButton, countPlate, energyMeter, questionBoard, speechBubble } from './trivia.ts';
import { mark, verdictButton } from './verdicts.ts';

type Language = 'ru' | 'en';

/** A picture at the place where the app puts its upper left corner, or its middle. */
const set = (x: number, y: number, width: number, height: number, picture: Draw<[]>, scale = 1) =>
  at(x, y, picture(width, height), { scale });
const setMiddle = (x: number, y: number, width: number, height: number, picture: Draw<[]>) =>
  at(x - width / 2, y - height / 2, picture(width, height));

interface Writing {
  colour?: string;
  wrap?: number;
  spacing?: number;
}

function wrapped(text: string, fits: (line: string) => boolean): string[] {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`;
    if (lines.length > 0 && fits(longer)) lines.splice(-1, 1, longer);
    else lines.push(word);
  }
  return lines;
}

/** A text whose middle stands at (x, y), wrapped as the app does it. */
function write(text: string, x: number, y: number, size: number, look: Writing = {}): string {
  const { colour = '#fff', wrap = Number.POSITIVE_INFINITY, spacing = 0 } = look;
  const width = (line: string) => textWidth(line, size, 'neucha');
  const lines = text.split('\n').flatMap((paragraph) => wrapped(paragraph, (line) => width(line) <= wrap));
  const step = size * 1.25 + spacing;
  const top = y - (step * lines.length - spacing) / 2;
  return layers(lines.map((line, i) => appText(line, x - width(line) / 2, top + i * step, size, colour)));
}

// ---- the quiz

/** Backgrounds grow with the screen, from its upper left corner. */
const filling = (height: number, background: Draw<[]>) =>
  at(0, 0, background(540, 960), { scale: height / 960 });

/** Only its black outline shows. */
const notWonYet = (pet: string) =>
  group(
    {
      filter: define('filter', 'x="0"', '<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 1 0"/>'),
    },
    pet,
  );

function playScreen(language: Language, level: string): string {
  const russian = language === 'ru';
  const black = (pet: string) => pet;
  return layers(
    barInUse(540, 64, level, '350', '40'),
    set(0, 890, 345, 95, (w, h) => shownAt(0.7, menuButton)(w, h, russian ? 'МЕНЮ' : 'MENU'), 0.7),
    set(294, 890, 345, 95, (w, h) => shownAt(0.7, farmButton)(w, h, russian ? 'ФЕРМА' : 'FARM'), 0.7),
    setMiddle(101, 801, 110, 130, (w, h) => kitten(w, h, 0)),
    setMiddle(223, 801, 110, 130, (w, h) => puppy(w, h, 0)),
    notWonYet(setMiddle(451, 800, 115, 130, littleDonkey)),
    black(setMiddle(333, 810, 115, 120, calf)),
    russian
      ? write('Открывай сундуки и собери всю коллекцию!', 277, 710, 30)
      : write('Open the chests and collect the entire collection!', 277, 710, 24),
  );
}

interface Card {
  x: number;
  y: number;
  habitat: Habitat;
  subject: string;
  caption: Record<Language, string>;
  state: [Verdict, number];
}

const cards: Card[] = [
  { x: 0, y: 0, habitat: 'savanna', subject: 'lion', caption: { ru: 'Лев', en: 'Lion' }, state: ['open', 0] },
  {
    x: 265,
    y: 0,
    habitat: 'savanna',
    subject: 'giraffe',
    caption: { ru: 'Жираф пятнистый', en: 'The tall giraffe' },
    state: ['wrong', 1],
  },
  {
    x: 0,
    y: 195,
    habitat: 'savanna',
    subject: 'elephant',
    caption: { ru: 'Слон', en: 'Elephant' },
    state: ['right', 0.4],
  },
  {
    x: 265,
    y: 195,
    habitat: 'savanna',
    subject: 'zebra',
    caption: { ru: '?', en: '?' },
    state: ['wrong', 0.3],
  },
];

const longQuestion = {
  ru: 'У какого животного самое большое сердце среди всех, кто живёт на суше, и самые большие уши?',
  en: 'Which of these animals has the largest heart of all that live on land, and the largest ears?',
};

function quizBoard(language: Language): string {
  const [yes, no] = language === 'ru' ? ['ВЕРНО', 'НЕВЕРНО'] : ['RIGHT', 'WRONG'];
  return layers(
    set(50, 107, 398, 104, (w, h) => shownAt(1.13, questionPanel)(w, h, [152, 196, 239, 282]), 1.13),
    [180, 224, 267].map((x) => set(x, 175, 44, 42, crystal)),
    write(longQuestion[language], 275, 145, 21, { wrap: 400, spacing: -6 }),
    cards.map(({ x, y, state }) => at(x - 5, y + 230, cardFrame(290, 220, ...state))),
    cards.map(({ x, y, habitat, subject }) => {
      const scene = layers(backdrop(250, 176, habitat), at(55, 18, thing(subject, 140, { outline: 2 })));
      return at(x + 22, y + 257, clipped(rect([0, 0, 250, 176], 0, '#000'), scene), { scale: 0.94 });
    }),
    cards.map(({ x, y }) => set(x + 26, y + 400, 227, 40, captionPlate)),
    cards.map(({ x, y, caption }) =>
      appText(
        caption[language],
        x + 130 - textWidth(caption[language], 21, 'neucha') / 2,
        y + 408,
        21,
        '#B43D06',
      ),
    ),
    cards.map(({ x, y, state: [verdict] }) =>
      verdict === 'open'
        ? ''
        : at(x && 270, y + 240, mark(240, 170, verdict === 'right', verdict === 'right' ? yes! : no!)),
    ),
  );
}

export const question = (_width: number, height: number, language: Language) =>
  layers(filling(height, quizGround), playScreen(language, '440'), quizBoard(language));

export const won = (width: number, height: number, language: Language) =>
  layers(
    question(width, height, language),
    darkness(width, height),
    at(
      40,
      height / 2,
      layers(
        set(0, -200, 460, 285, winPanel),
        set(3, -150, 140, 180, (w, h) => kittenWithOpinion(w, h, opinions.knows)),
        appText(language === 'ru' ? 'Уровень 440' : 'Level 440', language === 'ru' ? 190 : 197, -185, 21),
        write(
          'Сердце слона весит около двадцати килограммов и бьётся всего тридцать раз в минуту, а уши помогают ему не перегреться: он машет ими, как веером',
          280,
          -50,
          18,
          { colour: '#B43D06', wrap: 280, spacing: -6 },
        ),
        set(160, 25, 140, 48, (w, h) => nextButton(w, h, language === 'ru' ? 'ДАЛЕЕ' : 'NEXT')),
      ),
    ),
  );

export const realOrFake = (_width: number, height: number, language: Language) => {
  const russian = language === 'ru';
  const [real, fake] = russian ? ['ПРАВДА', 'ФЭЙК'] : ['REAL', 'FAKE'];
  const photo = layers(backdrop(380, 268, 'meadow', 4), at(60, 20, thing('unicorn', 230, { outline: 3 })));
  return layers(
    filling(height, quizGround),
    playScreen(language, '308'),
    set(50, 107, 398, 104, (w, h) => shownAt(1.13, questionPanel)(w, h, [230]), 1.13),
    set(258, 174, 44, 42, crystal),
    write(
      russian ? 'УГАДАЙ! НА КАРТИНКЕ ПРАВДА ИЛИ ФЭЙК?' : 'GUESS! IN THE PICTURE REAL OR FAKE?',
      275,
      153,
      21,
    ),
    `<g transform="translate(33 189) scale(${470 / 290} ${360 / 220})">${cardFrame(290, 220, 'open', 0)}</g>`,
    at(78, 239, clipped(rect([0, 0, 380, 268], 0, '#000'), photo)),
    setMiddle(140, 611, 255, 112, (w, h) => verdictButton(w, h, true)),
    setMiddle(400, 614, 255, 112, (w, h) => verdictButton(w, h, false)),
    write(real!, 185, 616, 40),
    write(fake!, 352, 616, 40),
    at(60, 220, mark(240, 170, false, russian ? 'НЕВЕРНО' : 'WRONG')),
  );
};

/** The kitten, the win of the real-or-fake game, and the energy popup. */
export const popups = (width: number, height: number, language: Language) => {
  const russian = language === 'ru';
  const texts = textsOf(language);
  const red = { colour: '#B43D06', wrap: 280 };
  const title = russian ? 'Устали от вопросов?' : 'Super Kitten is yours!';
  const close = (w: number, h: number) => roundButtonPicture(w, h, colours.red, 'cross');
  return layers(
    filling(height, quizGround),
    darkness(width, height),
    at(
      45,
      30,
      layers(
        set(0, 0, 450, 265, islandPanel),
        set(175, 210, 142, 42, getButton),
        set(400, 15, 40, 40, close),
        appText(russian ? 'Полетели' : 'Excellent', russian ? 200 : 205, 216, 21),
        appText(title, 126, 21, 25),
        russian
          ? write('Пожалуйста, оцени игру по максимуму\nи напиши небольшой отзыв :)', 275, 136, 19, red)
          : write('Please!\nRate the game to the maximum\nand write a small review :)', 264, 130, 19, red),
      ),
    ),
    at(
      40,
      330,
      layers(
        set(0, 0, 460, 285, winPanel),
        set(3, 50, 140, 180, (w, h) => kittenWithOpinion(w, h, opinions.amazed)),
        appText(russian ? 'ПРАВИЛЬНО' : 'RIGHT!', russian ? 180 : 197, 15, 21),
        write(russian ? 'ЭТО ПРАВДА!' : "IT'S TRUE!", 293, 141, 50, { colour: '#B43D06', wrap: 300 }),
        set(160, 225, 140, 48, (w, h) => nextButton(w, h, russian ? 'ДАЛЕЕ' : 'NEXT')),
      ),
    ),
    at(
      20,
      640,
      layers(
        energyPanel(500, 300),
        set(170, 245, 142, 42, getButton),
        set(450, 15, 40, 40, close),
        appText(texts.getFree, 197, 248, 21),
        appText(texts.needEnergy, 150, 18, 25),
        appText(texts.watchVideo, 215, 185, 19, '#b4331f'),
      ),
    ),
  );
};

// ---- the bonus trivia

export const trivia = (_width: number, height: number, _language: Language) =>
  layers(
    filling(height, triviaStage),
    barInUse(540, 64, '1', '350', '40'),
    set(472, 64, 55, 55, (w, h) => roundButtonPicture(w, h, colours.red, 'cross')),
    at(
      280 - 137 * 0.9,
      182 - 68 * 0.9,
      layers(
        speechBubble(274, 155),
        write('Поздравляю!\n Вы выиграли 15 энергии', 129, 72, 30, { colour: '#000', wrap: 190 }),
      ),
      { scale: 0.9 },
    ),
    at(342.5, 147, person('lola', 'thumb'), { scale: 0.65 }),
    set(36, 224, 150, 125, (w, h) => energyMeter(w, h, 9)),
    set(189, 325, 170, 52, countPlate),
    set(17, 363, 510, 236, questionBoard),
    ['У амазонского ламантина', 'Касается одного провода', 'Вечный мир с Нью-Йорком', 'Да'].map(
      (answer, i) => {
        const colour = [colours.blue, colours.red, colours.green, colours.blue][i]!;
        return layers(
          set(55, 612 + 82 * i, 434, 80, (w, h) => answerButton(w, h, colour)),
          write(answer, 272, 649 + 82.5 * i, 30),
        );
      },
    ),
    write('Вопрос 12 из 15', 274, 351, 20),
    write(
      'Врач велел пить по таблетке каждые полчаса и дал три. Через сколько после первой вы выпьете последнюю?',
      272,
      478,
      32,
      { wrap: 490, spacing: -6 },
    ),
  );

export const payout = (_width: number, height: number, language: Language) => {
  const russian = language === 'ru';
  const fireworks = [
    [28, 106, colours.blue, 0.3],
    [-27, 534, colours.yellow, 0.5],
    [296, 660, colours.green, 0.2],
    [313, 273, colours.pink, 0.6],
  ] as const;
  return layers(
    filling(height, triviaStage),
    at(276, 499, at(-270, -270, wheelOfLight(540, 540)), { turn: 12 }),
    [
      [120, 300],
      [420, 620],
      [300, 700],
    ].map(([x, y]) => at(x!, y!, flatThing('high-voltage', 29))),
    setMiddle(269, 167, 480, 200, (w, h) => winBanner(w, h, russian ? 'ВЫ ВЫИГРАЛИ!' : 'YOU WIN!')),
    setMiddle(266, 440, 330, 330, countFrame),
    setMiddle(266, 775, 400, 100, (w, h) => doubleButton(w, h, russian ? 'УДВОИТЬ' : 'DOUBLE IT')),
    appText(russian ? 'ПРОДОЛЖИТЬ ИГРУ' : 'PLAY AGAIN', russian ? 150 : 190, 848, 30),
    write('30', 271, 441, 180),
    appText(russian ? 'Нет, спасибо.' : 'No, thanks.', 194, 886, 30),
    barInUse(540, 64, '1', '350', '40'),
    fireworks.map(([x, y, colour, t]) => at(x, y, salute(250, 250, t, colour))),
  );
};
