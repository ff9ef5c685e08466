// The messages that players send to each other, and their posts about a new level or a sold harvest.
import { settings } from '../../kit/outside/settings.ts';
import type { Update } from '../../kit/outside/social/facebook-instant.ts';
import type { Post } from '../../kit/outside/social/network.ts';
import { communityPicture } from '../../kit/outside/social/vk-people.ts';

export const TITLE = 'Тобриндель';
const FARMER = '👩‍🌾';

export const INVITATION = `Стань самым богатым фермером во вселенной ${FARMER}`;
export const GIFT = `Построй свою ферму ${TITLE} ${FARMER} Нажми играть 👍`;
export const praise = (friend = 'Привет'): string =>
  `${friend} ${FARMER} Меня поражают твои успехи в игре 🤑 Не останавливайся 🔥 Нажми играть 👍`;

/** Posts about the levels from 2 to 7. */
const NEWS = [
  'Ха! Теперь я самый богатый фермер во вселенной! Думаешь лучше меня? Попробуй, докажи! Присоединяйся!',
  'Пока все сомневаются, я действую! Моё состояние растёт как на дрожжах, а ферму уже видно из космоса! Сможешь повторить? Заходи в игру!',
  'Моя ферма достигла невиданных высот! Урожай собирается сам. А денег приносит столько, что даже неприлично! Хочешь так же? Начни играть прямо сейчас!',
  `Теперь я ежедневно получаю гору самоцветов и купаюсь в роскоши! Не просто ферма, а ${TITLE}! Присоединяйся!`,
  `Даже мой щенок научился зарабатывать ничего не делая на ферме ${TITLE}! Чего же ты ждешь? `,
  'На рынке ажиотаж! Все хотят купить мой урожай за бешеные деньги! Но платят какими-то волшебными семенами. Говорят, что посадив их, я получу ещё больше урожая. Проверим? Вперед в игру!',
];

const laterNews = (level: number, total: string): string =>
  `Моя ферма ${TITLE} уже ${level} уровня и весь доход увеличивается на ${total} каждую секунду. Чего же ты ждешь? Присоединяйся! Стань успешным фермером, как Я!`;

export function levelPost(home: 'ok' | 'vk', { level, total }: { level: number; total: string }): Post {
  const text = NEWS[level - 2] ?? laterNews(level, total);
  // A level without a picture of its own gets the network's usual one.
  const own = settings.farmPictures[home][Math.min(level - 2, NEWS.length)] || undefined;
  return home === 'ok'
    ? { text, picture: own ?? settings.ok.picture, title: 'Играть!' }
    : { text: `${text} ${settings.vk.page}`, picture: communityPicture(own) };
}

/** Posts about a new level on Facebook, by language code: players of all languages meet there. */
const REACHED: Record<string, (level: number) => string> = {
  ar: (level) => `وصلت مزرعتي إلى المستوى ${level}! هل يمكنك اللحاق بي؟`,
  de: (level) => `Meine Farm hat Level ${level} erreicht! Holst du mich ein?`,
  en: (level) => `My farm has reached level ${level}! Can you catch up?`,
  es: (level) => `¡Mi granja ha llegado al nivel ${level}! ¿Me alcanzas?`,
  fr: (level) => `Ma ferme a atteint le niveau ${level} ! Tu me rattrapes ?`,
  id: (level) => `Kebunku sudah mencapai level ${level}! Bisakah kamu menyusul?`,
  it: (level) => `La mia fattoria è arrivata al livello ${level}! Riesci a raggiungermi?`,
  ja: (level) => `私の農場がレベル${level}になりました！追いつけるかな？`,
  ko: (level) => `내 농장이 레벨 ${level}이 되었어요! 따라올 수 있나요?`,
  ms: (level) => `Ladang saya sudah mencapai tahap ${level}! Bolehkah anda mengejar?`,
  pl: (level) => `Moja farma osiągnęła poziom ${level}! Dogonisz mnie?`,
  pt: (level) => `Minha fazenda chegou ao nível ${level}! Você me alcança?`,
  ru: (level) => NEWS[level - 2] ?? `Моя ферма уже ${level} уровня! Догонишь?`,
  th: (level) => `ฟาร์มของฉันถึงเลเวล ${level} แล้ว! ตามทันไหม?`,
  tr: (level) => `Çiftliğim ${level}. seviyeye ulaştı! Bana yetişebilir misin?`,
  vi: (level) => `Nông trại của tôi đã đạt cấp ${level}! Bạn có đuổi kịp không?`,
  zh: (level) => `我的农场升到了${level}级！你能追上吗？`,
};

export const levelText = (languageCode: string, level: number): string =>
  (REACHED[languageCode] ?? REACHED.en!)(level);

export function harvestNews(seeds: string, image: string): Update {
  const english = `I sold my harvest and earned ${seeds} magic seeds!`;
  const russian = `Я продал урожай и заработал ${seeds} волшебных семян!`;
  return {
    template: 'example',
    cta: 'Play Tobrindel',
    image,
    strategy: 'IMMEDIATE',
    text: { default: english, localizations: { en_US: english, ru_RU: russian, ru_UA: russian } },
  };
}
