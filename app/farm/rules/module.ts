// The base of the farm's modules: each keeps its record in `state`, and reaches the others through `game`.
import type { Game } from './game.ts';
import type { Stage } from './stage.ts';

export abstract class Module {
  constructor(protected readonly game: Game) {}
}

/** A view that comes and goes by methods with its name, such as `showShop` and `hideShop`. */
export type Shown<Name extends string = ''> = Record<`show${Name}` | `hide${Name}`, () => void>;

/** A view that can be made invisible where it stands, without leaving the screen. */
export interface Seen {
  iconShow(): void;
  iconHide(): void;
}

/** A module whose view comes and goes. `active` is true while the view is on the screen. */
export interface Piece {
  readonly state: { active: boolean };
  turn(on: boolean): void;
}

/** Returns a base class for a module whose view can be made invisible where it stands. */
export function withIconShowAndHide<View extends Seen>(viewOf: (stage: Stage) => View) {
  return class extends Module implements Seen {
    get view(): View {
      return viewOf(this.game.stage);
    }

    iconShow(): void {
      this.view.iconShow();
    }

    iconHide(): void {
      this.view.iconHide();
    }
  };
}

/** Returns a base class for a module whose view comes and goes. 'Shop' gives `showShop` and `hideShop`. */
export function withShowAndHide<Name extends string, View extends Shown<Name>>(
  name: Name,
  viewOf: (stage: Stage) => View,
) {
  abstract class ShownModule extends Module implements Piece {
    abstract readonly state: { active: boolean };

    protected get view(): View {
      return viewOf(this.game.stage);
    }

    turn(on: boolean): void {
      this.state.active = on;
      this.tell(`${on ? 'show' : 'hide'}${name}`);
    }

    tell(order: string): void {
      (this.view as Record<string, () => void>)[order]!();
    }
  }
  Object.assign(ShownModule.prototype, {
    [`show${name}`](this: ShownModule) {
      this.turn(true);
    },
    [`hide${name}`](this: ShownModule) {
      this.turn(false);
    },
    iconShow(this: ShownModule) {
      this.tell('iconShow');
    },
    iconHide(this: ShownModule) {
      this.tell('iconHide');
    },
  });
  return ShownModule as unknown as abstract new (
    game: Game,
  ) => ShownModule & Shown<Name> & (View extends Seen ? Seen : unknown);
}

/** Makes a module that does nothing but show and hide its view. */
export function shell<Name extends string, View extends Shown<Name>>(
  game: Game,
  name: Name,
  viewOf: (stage: Stage) => View,
): Piece & Shown<Name> {
  const Bare = withShowAndHide(name, viewOf) as unknown as new (game: Game) => Module;
  return Object.assign(new Bare(game), { state: { active: true } }) as unknown as Piece & Shown<Name>;
}
