// The settings: which language the page speaks.
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { LangData } from '../texts.ts';
import { CHOICE, NOTE, TITLE } from './lettering.ts';
import { Panel } from './Panel.ts';

/** The same in both languages. */
const HEADING = 'Настройки';
const LANGUAGES = {
  En: { label: 'Language:', name: 'English' },
  Ru: { label: 'Язык:', name: 'Русский' },
};

export class SettingsPanel extends Panel {
  constructor(state: State, changeLang: () => void, onClose: () => void) {
    super(state, { desk: 'settingsDesk', close: 'settingsClose', x: 694, y: 134 }, onClose);
    const label = this.write(480, 258, '', NOTE);
    const name = this.write(480, 302, '', CHOICE);
    const show = () => {
      label.setText(LANGUAGES[LangData.lang].label);
      name.setText(LANGUAGES[LangData.lang].name);
    };
    const turn = () => {
      changeLang();
      show();
    };
    const arrow = (x: number, frame: string) =>
      tap(this.picture(x, 286, frame), frame, turn, { on: 'press', margin: 12 });
    show();
    this.group.add([
      this.write(480, 147, HEADING, TITLE),
      label,
      name,
      arrow(294, 'settingsLeftBtn'),
      arrow(666, 'settingsRightBtn'),
    ]);
  }
}
