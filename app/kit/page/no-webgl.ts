// The notice that a player reads when the browser has no WebGL to draw the games with.
import { languageOf } from '../rules/language.ts';
import easel from './easel.svg';

const WORDS = {
  ru: {
    title: 'Картинки не рисуются',
    story:
      'Играм нужен WebGL, а здесь он выключен или его нет. Обычно помогает обновить браузер, а на Android ещё и «Android System WebView» в магазине приложений.',
    again: 'Попробовать ещё раз',
  },
  en: {
    title: 'No pictures here',
    story:
      'The games are drawn with WebGL, which is missing or switched off here. Updating the browser mostly helps; on Android, update “Android System WebView” in the app store too.',
    again: 'Try again',
  },
};

export function sayWhatIsMissing(): void {
  const { title, story, again } = WORDS[languageOf(navigator.language)];
  const notice = document.createElement('main');
  notice.className = 'notice';
  notice.innerHTML = `<div><img src="${easel}" alt="" /><h1>${title}</h1><p>${story}</p><button>${again}</button></div>`;
  notice.querySelector('button')!.addEventListener('click', () => location.reload());
  document.body.textContent = '';
  document.body.append(notice);
}
