// Asks an upright phone to turn, over a page that lies on its side. `page.css` draws the sign; whoever can't turn the
// phone gets home from here.
import { languageOf } from '../rules/language.ts';

const HOME = { ru: 'Домой', en: 'Home' };

const upright = matchMedia('(orientation: portrait)');

/** Hangs the way home into the sign. */
export function addWayHome(goHome: () => Promise<unknown>): void {
  const button = document.createElement('button');
  button.className = 'way-home';
  button.textContent = HOME[languageOf(navigator.language)];
  button.addEventListener('click', async () => {
    // The way may be long: it answers at once, and again when the line was down.
    button.disabled = true;
    await goHome();
    button.disabled = false;
  });
  document.body.append(button);
}

export const coversPage = (): boolean => upright.matches;

export const onTurn = (listener: () => void): void => upright.addEventListener('change', listener);
