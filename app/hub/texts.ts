// Every word of the hub, in each language.
import type { Language } from '../kit/language.ts';

const ru = {
  /** Titles of the game cards that have no words drawn in. */
  games: {
    farm: 'Ферма',
    test: 'Хитрости',
    puzzle: 'Три в ряд',
    cat: 'Спаси котят',
    vonkel: 'Дуэль',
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
  // what isn't built yet
  soon: 'Скоро',
  backToMenu: 'В меню',
};

const en: typeof ru = {
  games: {
    farm: 'Farm',
    test: 'Tricks',
    puzzle: 'Match 3',
    cat: 'Cat Rescue',
    vonkel: 'Duel',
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
  soon: 'Soon',
  backToMenu: 'Menu',
};

export type HubTexts = typeof ru;

export const textsOf = (language: Language): HubTexts => (language === 'ru' ? ru : en);
