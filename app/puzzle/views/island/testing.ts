// The window that tells a volunteer how the testing stands, and opens the next level.
import type { State } from '../../../kit/screen/state.ts';
import type { TestingSystem } from '../../testing-system.ts';
import { button } from '../button.ts';
import { GameWindow } from '../GameWindow.ts';
import { onPaper } from './words.ts';

const STICKERS = '* 5 звезд  =  1 набор стикеров в ВК';

/** Always in Russian, which all testers read. */
function wordsFor({ training, run, isOutdated, stars, total_attempts }: TestingSystem): string[] {
  if (!training)
    return [
      'Привет, рады видеть в наших рядах!',
      '',
      'Для начала тестирования тебе нужно',
      'пройти первые 7 обучающих уровней!',
      '',
      'Это займет не больше 1-3 минут.',
    ];
  const results = ['Ваши текущие результаты:', `Победы: ${stars}     |     Попытки: ${total_attempts}`];
  if (!run)
    return [
      'Тестирование ПРИОСТАНОВЛЕНО!',
      '',
      ...results,
      '',
      STICKERS,
      '',
      '',
      'О новом запуске сообщим в беседе ВК!',
    ];
  if (isOutdated)
    return ['Версия была обновлена', '', 'Обновите страницу с игрой,', 'чтобы продолжить тестирование!'];
  return ['Тестирование ОТКРЫТО!', '', ...results, '', STICKERS];
}

/** The words on the button; undefined while there is no level to play. */
function titleOfButton({ training, run, isOutdated, testLvlTraning, arrLevelsTest }: TestingSystem) {
  if (isOutdated) return undefined;
  if (!training) return ` Обучение ${testLvlTraning} из 7 `;
  return run && arrLevelsTest.length > 0 ? ' Тестировать ' : undefined;
}

export function openTesting(state: State, standing: TestingSystem, start: () => void): void {
  new GameWindow(state, 'testing', {
    title: 'Testing levels',
    share: 0.65,
    dimmer: 0,
    hasCross: false,
    closesBeside: 'never',
    build: (put) => {
      const title = titleOfButton(standing);
      put(
        state.add.nineslice(0, -26, 'ui02', 'panelSteps', 430, 232),
        onPaper(state, 0, -28, wordsFor(standing).join('\n'), 18),
      );
      if (title) put(button(state, 'test', title, start, { fontSize: 26, height: 58 }).setY(128));
    },
  });
}
