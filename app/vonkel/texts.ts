// Every word of the level quiz, in each language.
import type { Language } from '../kit/rules/language.ts';
import type { Outcome } from './rules/duel.ts';
import type { ScoreLine } from './rules/round.ts';

const ru = {
  levelselect: 'Выберите уровень',
  levelselectScores: 'Общий счет:',
  gameQuestion: 'Вопрос',
  winGameTitle: 'Вы выиграли!',
  winGameEnd: 'Набрано очков:',
  winGameEnd2: 'Общий счет:',
  winShare: (level: number) => `Я прохожу викторину: позади уже ${level}-й уровень! Попробуй меня догнать!`,
  pvpSearchTitle: 'Поиск..',
  pvpSearchTxt: 'Идет поиск соперника..',
  pvpSearchFindTxt: 'Соперник найден!',
  pvpScores: 'Ответов:',
  pvpScoresR: 'Результаты',
  pvpScoresTxt: 'Победил игрок',
  pvpScoresTxt2: 'Игра закончилась вничью',
  pvpScoresOk: 'Завершить',
};

export type LangData = typeof ru;

const en: LangData = {
  levelselect: 'Select level',
  levelselectScores: 'Total scores:',
  gameQuestion: 'Question',
  winGameTitle: 'You win!',
  winGameEnd: 'Current scores:',
  winGameEnd2: 'Total scores:',
  winShare: (level: number) => `I have beaten level ${level} of the quiz! Can you catch up with me?`,
  pvpSearchTitle: 'Search..',
  pvpSearchTxt: 'Searching opponent..',
  pvpSearchFindTxt: 'Opponent was found!',
  pvpScores: 'Answers:',
  pvpScoresR: 'Results',
  pvpScoresTxt: 'The winning player',
  pvpScoresTxt2: 'The game is a draw',
  pvpScoresOk: 'Complete',
};

export const textsOf = (language: Language): LangData => (language === 'ru' ? ru : en);

export const scoreText = (lang: LangData, { label, scores }: ScoreLine): string => `${lang[label]} ${scores}`;

/** The player is number 1, the opponent number 2. */
export function outcomeText(lang: LangData, outcome: Outcome): string {
  if (outcome === 'drawn') return lang.pvpScoresTxt2;
  return `${lang.pvpScoresTxt} ${outcome === 'won' ? 1 : 2}`;
}
