// What players send to each other, and what they post when they have got on.
import { settings } from '../../kit/outside/settings.ts';
import type { Update } from '../../kit/outside/social/facebook-instant.ts';
import type { Post } from '../../kit/outside/social/network.ts';

/** The farm's name, as Russian bends it. */
const TITLE = { whom: 'ферму Тобриндель', where: 'ферме Тобриндель' };
const FARMER = '👩‍🌾';

export const INVITATION = `Стань самым богатым фермером во вселенной ${FARMER}`;
export const GIFT = `Построй свою ${TITLE.whom} ${FARMER} Нажми играть 👍`;
export const praise = (friend = 'Привет'): string =>
  `${friend} ${FARMER} Меня поражают твои успехи в игре 🤑 Не останавливайся 🔥 Нажми играть 👍`;

/** For the levels from 2 to 7. */
const NEWS = [
  'Ха! Теперь я самый богатый фермер во вселенной! Думаешь лучше меня? Попробуй, докажи! Присоединяйся!',
  'Пока все сомневаются, я действую! Моё состояние растёт как на дрожжах, а ферму уже видно из космоса! Сможешь повторить? Заходи в игру!',
  'Моя ферма достигла невиданных высот! Урожай собирается сам. А денег приносит столько, что даже неприлично! Хочешь так же? Начни играть прямо сейчас!',
  'Теперь я ежедневно получаю гору самоцветов и купаюсь в роскоши! Не просто ферма, а Тобриндель! Присоединяйся!',
  `Даже мой щенок научился зарабатывать ничего не делая на ${TITLE.where}! Чего же ты ждешь? `,
  'На рынке ажиотаж! Все хотят купить мой урожай за бешеные деньги! Но платят какими-то волшебными семенами. Говорят, что посадив их, я получу ещё больше урожая. Проверим? Вперед в игру!',
];

const laterNews = (level: number, total: string): string =>
  `Моя ферма Тобриндель уже ${level} уровня и весь доход увеличивается на ${total} каждую секунду. Чего же ты ждешь? Присоединяйся! Стань успешным фермером, как Я!`;

export function levelPost(home: 'ok' | 'vk', { level, total }: { level: number; total: string }): Post {
  const text = NEWS[level - 2] ?? laterNews(level, total);
  const { ok, vk } = settings;
  return home === 'ok'
    ? { text, picture: ok.picture, title: 'Играть!' }
    : { text: `${text} ${vk.page}`, picture: `${vk.photo},${vk.page}` };
}

/** On Facebook, which speaks all languages: Russian, or English. */
export const levelText = (languageCode: string, level: number): string =>
  languageCode === 'ru'
    ? (NEWS[level - 2] ?? `Моя ферма уже ${level} уровня! Догонишь?`)
    : `My farm has reached level ${level}! Can you catch up?`;

export function harvestNews(seeds: string, image: string): Update {
  const english = `I sold my harvest and earned ${seeds} magic seeds!`;
  const russian = `Я продал урожай и заработал ${seeds} волшебных семян!`;
  return {
    ...{ template: 'example', cta: 'Play Tobrindel', image, strategy: 'IMMEDIATE' },
    text: { default: english, localizations: { en_US: english, ru_RU: russian, ru_UA: russian } },
  };
}
