// The invitation that a player sends to a friend through the phone's own share sheet.
import { settings } from '../../kit/outside/settings.ts';
import type { Invitation } from '../../kit/outside/shell/shell.ts';

const TEXTS = {
  ru: 'Построй свою ферму, скачай игру и стань самым богатым фермером! 🚜🌽🐮\n',
  en: 'Build a farm of your own, get the game and become the richest farmer! 🚜🌽🐮\n',
};

export function invitation(languageCode: string): Invitation {
  const language = languageCode === 'ru' ? 'ru' : 'en';
  const picture = settings.farmPictures.invitation[language];
  return { text: TEXTS[language], link: settings.links.share, picture };
}
