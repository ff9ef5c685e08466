// The words of the game's screens, in each language.
import type { Language } from '../kit/rules/language.ts';

const ru = {
  // start of the page
  loading: 'Загружаем игру...',
  // level
  level: 'уровень',
  goals: 'Цели',
  collect: 'Собрать ',
  win: 'Победа!',
  noSteps: 'Нет ходов',
  ok: 'ОК',
  /** Praise for chains from 6, 9 and 14 tiles on. */
  approvings: [
    ['Класс!', 'Супер!', 'Прекрасно!'],
    ['Чудесно!', 'Великолепно!', 'Совершенно!'],
    ['Грандиозно!', 'Фантастично!', 'Потрясающе!'],
  ],
  // the plate with the lives
  allLives: 'Все',
  days: (count: number) => `${count} ${count === 1 ? 'день' : count < 5 ? 'дня' : 'дней'}`,
  // the parrot on the island
  helperStart: 'Очень рады Вас видеть!\nПриключение начинается,\n жмите играть.',
  helperNotebook: 'Теперь откройте блокнот,\nчтобы выполнить задание!',
  helperTask: 'Выполните первое задание,\nжмите начать!',
  helperNext: 'У Вас отлично получается,\nпродолжайте играть!',
  // before a level
  levelTitle: 'Уровень ',
  chooseBoosters: 'Выберите бустеры:',
  play: '     Играть     ',
  boosterOpen: 'Открыт бустер!',
  boosterThanks: '   Отлично   ',
  boosters: [
    ['Конвертер', 'Начните игру с цветным\nконвертером фишек!'],
    ['Две бомбы', 'Начните игру с двумя\nмощными бомбами!'],
    ['Супер бомба', 'Начните игру с супер\nмощной бомбой!'],
  ],
  // after a level
  outOfMoves: 'Нет ходов!',
  stillToCollect: 'Осталось собрать всего:',
  steps5: '+5 ходов 600',
  steps10: '+10 ходов 900',
  levelFailed: 'Вы не прошли уровень...',
  repeat: ' Повторить ',
  excellent: 'Отлично!',
  tapToGoOn: 'Нажмите, чтобы продолжить',
  // lives
  lives: 'Жизни',
  noLives: 'Закончились все жизни',
  lives5: '5 жизней 900',
  lives5hours: '5 часов 1 500',
  livesAreBack: 'Жизни восстановлены!',
  livesWithoutEnd: 'Безлимитные жизни активированы!',
  goOnPlaying: ' Продолжить играть ',
  // the notebook
  tasks: 'Задания',
  begin: 'Начать       ',
  noTasks: 'Новые задания появятся уже скоро.\nА сейчас играйте и получайте звезды!',
  officialGroup: ' Официальная группа ',
  // help
  playLevels: 'Проходите уровни',
  getStars: 'Получайте\nзвезды',
  doTasks: 'Выполняйте\nзадания',
};

const en: typeof ru = {
  loading: 'Loading the game...',
  level: 'level',
  goals: 'Goals',
  collect: 'Collect ',
  win: 'Victory!',
  noSteps: 'Shuffling!',
  ok: 'OK',
  approvings: [
    ['Cool!', 'Super!', 'Lovely!'],
    ['Wonderful!', 'Magnificent!', 'Perfect!'],
    ['Tremendous!', 'Fantastic!', 'Astonishing!'],
  ],
  allLives: 'Full',
  days: (count) => `${count} ${count === 1 ? 'day' : 'days'}`,
  helperStart: 'So good to see you!\nThe adventure begins:\ntap to play.',
  helperNotebook: 'Now open the notebook\nand get something done!',
  helperTask: 'Here is your first task.\nTap to start it!',
  helperNext: 'You are doing great.\nPlay on!',
  levelTitle: 'Level ',
  chooseBoosters: 'Choose your boosters:',
  play: '     Play     ',
  boosterOpen: 'New booster!',
  boosterThanks: '   Great   ',
  boosters: [
    ['Color changer', 'Start with a ball\nthat changes colors!'],
    ['Two bombs', 'Start with two\nmighty bombs!'],
    ['Super bomb', 'Start with one\nenormous bomb!'],
  ],
  outOfMoves: 'No moves left!',
  stillToCollect: 'Still to collect:',
  steps5: '+5 moves 600',
  steps10: '+10 moves 900',
  levelFailed: 'Not this time...',
  repeat: ' Try again ',
  excellent: 'Excellent!',
  tapToGoOn: 'Tap to continue',
  lives: 'Lives',
  noLives: 'You are out of lives',
  lives5: '5 lives 900',
  lives5hours: '5 hours 1,500',
  livesAreBack: 'Your lives are back!',
  livesWithoutEnd: 'Endless lives are on!',
  goOnPlaying: ' Keep playing ',
  tasks: 'Tasks',
  begin: 'Start       ',
  noTasks: 'New tasks are on their way.\nPlay on meanwhile, and collect stars!',
  officialGroup: ' Official group ',
  playLevels: 'Play levels',
  getStars: 'Collect\nstars',
  doTasks: 'Do the\ntasks',
};

export const textsOf = (language: Language): typeof ru => ({ ru, en })[language];
