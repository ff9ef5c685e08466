// The screen that every view of the farm is given.
import type { State } from '../../kit/screen/state.ts';
import type { Game as Farm } from '../rules/game.ts';
import type { LanguageManager } from '../texts/language-manager.ts';

/** Views draw on the running screen, report taps to its `farm`, and take their words from its `language`. */
export interface Screen extends State {
  readonly farm: Farm;
  readonly language: LanguageManager;
}
