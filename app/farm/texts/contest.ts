// Words of a contest that only Russian players can enter; they are the same in every language.

export const contestBubble = {
  yandexLandTask: 'Выполняй задания и выиграй',
  yandexLandStation: 'Яндекс Станцию!',
  yandexWinTitle: 'Поздравляем!',
  yandexWinPrize: 'Станция твоя! Напиши нам письмо: адрес есть в условиях конкурса.',
} as const;

export const contestRainbow = {
  yandexLet: 'Полные условия конкурса по ссылке',
  yandexGo: 'Вы участвуете в розыгрыше',
} as const;
