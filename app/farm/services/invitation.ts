// What the phone's own share sheet sends to a friend.
import { settings } from '../../kit/outside/settings.ts';
import type { Invitation } from '../../kit/outside/shell/shell.ts';

const TEXTS = {
  ru: 'Построй свою ферму, скачай игру и стань самым богатым фермером! 🚜🌽🐮\n',
  en: 'Build a farm of your own, get the game and become the richest farmer! 🚜🌽🐮\n',
};

export const invitation = (languageCode: string): Invitation => ({
  text: TEXTS[languageCode === 'ru' ? 'ru' : 'en'],
  link: settings.links.share,
});
