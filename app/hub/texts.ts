// Every word of the hub, in each language.
import type { Language } from '../kit/rules/language.ts';

const ru = {
  /** Titles of the game cards that have no words drawn in. */
  games: {
    farm: 'Ферма',
    test: 'Хитрости',
    puzzle: 'Три в ряд',
    cat: 'Спаси котят',
    vonkel: 'Квиз у совы',
    kordusk: 'Космос',
    bonus: 'Бонус',
    fake: 'Правда?',
  },
  // energy popup
  getFree: 'Получить',
  needEnergy: 'Нужно больше энергии?',
  watchVideo: 'Посмотрите видео ролик',
  noAds: 'Реклама не загружена.\n Проверьте интернет.',
  // chest screen
  openChests: 'Открывай 3 сундука каждые 10 вопросов!',
  collectPets: 'Молодец! Собери всю коллекцию!',
  noThanks: 'Нет, спасибо.',
  playOn: 'ПРОДОЛЖИТЬ ИГРУ',
  buyPet: (price: number) => `Получи этого питомца прямо\n сейчас за ${price} кристаллов`,
  or: 'ИЛИ',
  // quizzes
  collect: { words: 'Открывай сундуки и собери всю коллекцию!', size: 30 },
  outOfEnergy: 'Закончилась энергия!',
  level: (level: number) => `Уровень ${level}`,
  correct: 'Верно',
  realOrFake: 'УГАДАЙ! НА КАРТИНКЕ ПРАВДА ИЛИ ФЭЙК?',
  real: 'ПРАВДА',
  fake: 'ФЭЙК',
  right: 'ПРАВИЛЬНО',
  gotcha: 'А ВОТ И НЕТ!',
  itIsReal: 'ЭТО ПРАВДА!',
  itIsFake: 'ЭТО ФЭЙК!',
  visitFarm: {
    title: 'Устали от вопросов?',
    body: 'Хочешь погладить котёнка?\nОн ждет тебя на ферме!',
    button: 'Полетели',
  },
  rateKitten: {
    title: 'Супер Котёнок твой!',
    body: 'Пожалуйста, оцени игру по максимуму\nи напиши небольшой отзыв :)',
    button: 'Продолжить',
  },
  allLevels: {
    title: 'Молодец!',
    body: 'Вы прошли все уровни!\n Попробуйте отвечать на вопросы\nправильно с первого раза!',
    button: 'ДАЛЬШЕ',
  },
  // bonus trivia
  welcome: 'Добро пожаловать!',
  rules: 'Правила игры',
  rulesOfTrivia:
    'Зарабатывайте очки отвечая на 15 вопросов.\nОтветив правильно с первого раза +1 очко.\nПосле 15-го вопроса очки обменяются на энергию!',
  start: 'НАЧАТЬ ИГРУ',
  letUsPlay: 'Начнем игру!',
  questionCount: (step: number) => `Вопрос ${step} из 15`,
  point: 'Правильно!\n +1 очко',
  wonEnergy: (energy: number) => `Поздравляю!\n Вы выиграли ${energy} энергии`,
  playAgain: 'ПРОДОЛЖИТЬ ИГРУ',
};

const en: typeof ru = {
  games: {
    farm: 'Farm',
    test: 'Tricks',
    puzzle: 'Match 3',
    cat: 'Cat Rescue',
    vonkel: 'Owl Quiz',
    kordusk: 'Space',
    bonus: 'Bonus',
    fake: 'Real?',
  },
  getFree: 'GET FREE',
  needEnergy: 'Need more energy?',
  watchVideo: 'Watch a short video ad',
  noAds: 'Ads not loaded.\n Try again later.',
  openChests: 'Unlock 3 chests every 10 questions!',
  collectPets: 'Well done! Gather the whole collection!',
  noThanks: 'No, thanks.',
  playOn: 'PLAY QUIZ',
  buyPet: (price: number) => `Get a pet now for\n ${price} crystals`,
  or: 'OR',
  collect: { words: 'Open the chests and collect the entire collection!', size: 24 },
  outOfEnergy: 'Need more energy?',
  level: (level: number) => `Level ${level}`,
  correct: 'Correct',
  realOrFake: 'GUESS! IN THE PICTURE REAL OR FAKE?',
  real: 'REAL',
  fake: 'FAKE',
  right: 'RIGHT!',
  gotcha: 'GOTCHA!',
  itIsReal: "IT'S TRUE!",
  itIsFake: "IT'S FAKE!",
  visitFarm: {
    title: 'Tired of questions?',
    body: 'Do you want to pet the kitten?\nHe is waiting for you at the farm!',
    button: 'Flew!',
  },
  rateKitten: {
    title: 'Super Kitten is yours!',
    body: 'Please!\nRate the game to the maximum\nand write a small review :)',
    button: 'Excellent',
  },
  allLevels: {
    title: 'Well done!',
    body: 'You have passed all levels!\nNow try to answer each question\nright the first time!',
    button: 'PLAY ON',
  },
  welcome: 'Welcome!',
  rules: 'Rules of the game',
  rulesOfTrivia:
    'Earn points by answering 15 questions.\nHaving answered correctly the first time, +1 point.\nAfter the 15th question, the points will be exchanged for energy!',
  start: 'START!',
  letUsPlay: "Let's play!",
  questionCount: (step: number) => `Question ${step} of 15`,
  point: 'Right!\n +1 point',
  wonEnergy: (energy: number) => `Congratulations!\n You won ${energy} energy!`,
  playAgain: 'PLAY AGAIN',
};

export type HubTexts = typeof ru;

export const textsOf = (language: Language): HubTexts => (language === 'ru' ? ru : en);

/** Praise after a right answer in the text levels. It is Russian for everybody, like the questions there. */
export const PRAISE: readonly ((answer: string) => string)[] = [
  (answer) => `Правильно! "${answer}"`,
  (answer) => `Отлично, правильный ответ: "${answer}"`,
  () => 'Потрясающе! Вы ответили правильно!',
  (answer) => `Ответ: "${answer}" совершенно верно!`,
  () => 'Правильно! Следующий вопрос посложнее!',
  (answer) => `"${answer}" - правильный ответ!`,
  (answer) => `Вы ответили правильно! "${answer}"`,
  (answer) => `"${answer}". А теперь попробуйте ответить на следующий вопрос!`,
  (answer) => `Вы молодец! Ответ: "${answer}" и переход на следующий вопрос!`,
  () => 'Верно! Спасибо, что развиваете свой интеллект!',
];
