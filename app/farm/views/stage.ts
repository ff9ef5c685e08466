// Puts all views of the farm together. Their order counts: each view lies over those before it, and takes the
// taps there.
import type { Stage } from '../rules/stage.ts';
import { bird } from './bird/bird.ts';
import { block } from './block.ts';
import { chest } from './chest/chest.ts';
import { cloud } from './cloud/cloud.ts';
import { day } from './day/day.ts';
import { farm } from './field/farm.ts';
import { level } from './level/level.ts';
import { picker } from './picker/picker.ts';
import { nothing } from './pieces/nothing.ts';
import { pointer } from './pointer/pointer.ts';
import { popup } from './popup/popup.ts';
import type { Screen } from './screen.ts';
import { shop } from './shop/shop.ts';
import { social } from './social/social.ts';
import { task } from './task/task.ts';
import { tutorial } from './tutorial/tutorial.ts';
import { ui } from './ui/ui.ts';
import { unit } from './unit/unit.ts';
import { wheel } from './wheel/wheel.ts';

/** The tutorial's views once it is complete: they show nothing. */
const learned = (): Stage['tutorial'] => new Proxy({} as Stage['tutorial'], { get: () => nothing() });

export const setStage = (screen: Screen): Stage => ({
  farm: farm(screen),
  pointer: pointer(screen),
  popup: popup(screen),
  day: day(screen),
  task: task(screen),
  level: level(screen),
  shop: shop(screen),
  social: social(screen),
  chest: chest(screen),
  bird: bird(screen),
  wheel: wheel(screen),
  unit: unit(screen),
  ui: ui(screen),
  tutorial: screen.farm.tutorial.tutorialSteps.state.complete ? learned() : tutorial(screen),
  picker: picker(screen),
  cloud: cloud(screen),
  block: block(screen),
});
