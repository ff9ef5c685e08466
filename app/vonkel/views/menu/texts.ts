// The words of the main menu, which only the editions for social networks open with.
import type { Language } from '../../../kit/rules/language.ts';

const ru = {
  mainmenuStart: 'Старт!',
  leaderTitleF: 'Друзья',
  leaderTitle: 'Лидеры',
  leaderInvite: 'Пригласить',
  friendsMsg: 'Потрясающая викторина! Давай играть вместе!',
  vkTitle: 'VK',
  vkSignIn: 'Войти в ВК',
  vkSignOut: 'Выйти из ВК',
  vkGames: 'Игры вконтакте',
  vkGroup: 'Группа игры',
  vkInvite: 'Вступить',
  vkOpen: 'Открыть',
  bonusTitle: 'Бонус',
  bonusTxt: 'Получи бесплатно 10 энергии',
  bonusTxt2: 'за друзей в игре',
  bonusTxt3: 'Получай по 1 энергии за каждого друга в игре',
  bonusBtn: 'Пригласить',
  bonusBtn2: 'Получить',
};

export type MenuTexts = typeof ru;

const en: MenuTexts = {
  mainmenuStart: 'Start!',
  leaderTitleF: 'Friends',
  leaderTitle: 'Leaders',
  leaderInvite: 'Invite',
  friendsMsg: "Awesome quiz! Let's play together!",
  vkTitle: 'VK',
  vkSignIn: 'Login VK',
  vkSignOut: 'Logout VK',
  vkGames: 'VK games',
  vkGroup: 'Game group',
  vkInvite: 'Join',
  vkOpen: 'Open',
  bonusTitle: 'Bonus',
  bonusTxt: 'Get 10 energy for free',
  bonusTxt2: 'for friends in game',
  bonusTxt3: 'Get 1 energy for each friend in game',
  bonusBtn: 'Invite',
  bonusBtn2: 'Get it!',
};

export const menuTextsOf = (language: Language): MenuTexts => (language === 'ru' ? ru : en);
