// The settings panel, where the player changes the language of the page.
import type { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { LangData } from '../texts.ts';
import { asset, openDesk } from './desk.ts';
import { CHOICE, NOTE, TITLE } from './lettering.ts';

const DESK = { picture: 'settingsDesk', close: 'settingsClose', x: 694, y: 134 };
/** The same in both languages. */
const HEADING = 'Настройки';
const LANGUAGES = {
  En: { label: 'Language:', name: 'English' },
  Ru: { label: 'Язык:', name: 'Русский' },
};

export const openSettings = (state: State, changeLang: () => void, onClose: () => void): Panel =>
  openDesk(state, DESK, (panel) => furnish(panel, changeLang), onClose);

function furnish(panel: Panel, changeLang: () => void): void {
  const { state } = panel;
  const label = state.write(480, 258, '', NOTE).setOrigin(0.5);
  const name = state.write(480, 302, '', CHOICE).setOrigin(0.5);
  const show = () => {
    label.setText(LANGUAGES[LangData.lang].label);
    name.setText(LANGUAGES[LangData.lang].name);
  };
  const turn = () => {
    changeLang();
    show();
  };
  const arrow = (x: number, frame: string) =>
    tap(asset(state, x, 286, frame), frame, turn, { on: 'press', margin: 12 });
  show();
  panel.add(
    state.write(480, 147, HEADING, TITLE).setOrigin(0.5),
    label,
    name,
    arrow(294, 'settingsLeftBtn'),
    arrow(666, 'settingsRightBtn'),
  );
}
