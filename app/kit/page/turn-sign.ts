// The sign over a landscape page that asks to turn an upright phone. `page.css` draws the sign; this file
// adds a button that leads to the hub, for players who can't turn their phone.
import { languageOf } from '../rules/language.ts';

const HOME = { ru: 'Домой', en: 'Home' };

/** The button shakes when the hub can't be opened, as what is tapped on the canvas does. */
const NO = { marginLeft: ['0', '8px', '-6px', '4px', '-2px', '0'] };

const upright = matchMedia('(orientation: portrait)');

/** Adds the button that leads to the hub. `goHome` returns false when the connection is down. */
export function addWayHome(goHome: () => Promise<boolean>): void {
  const button = document.createElement('button');
  button.className = 'way-home';
  button.textContent = HOME[languageOf(navigator.language)];
  button.addEventListener('click', async () => {
    // The hub may take a while to open: the button answers at once, and again if the connection was down.
    button.disabled = true;
    const isGoing = await goHome();
    button.disabled = false;
    if (!isGoing) button.animate(NO, 300);
  });
  document.body.append(button);
}

export const coversPage = (): boolean => upright.matches;

export const onTurn = (listener: () => void): void => upright.addEventListener('change', listener);
