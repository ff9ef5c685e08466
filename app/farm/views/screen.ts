// What every view of the farm is given.
import type { State } from '../../kit/screen/state.ts';
import type { Game as Farm } from '../rules/game.ts';
import type { LanguageManager } from '../texts/language-manager.ts';

/** The running screen: views draw themselves on it, tell the farm what was tapped, and speak its language. */
export interface Screen extends State {
  readonly farm: Farm;
  readonly language: LanguageManager;
}
