// Shows the level's heroes, one for each colour, and lets others be chosen. Only the console opens this.
import type Phaser from 'phaser';
import { pulse } from '../../../kit/screen/motions.ts';
import type { State } from '../../../kit/screen/state.ts';
import { tap } from '../../../kit/screen/tap.ts';
import {
  HERO_KINDS,
  type HeroKind,
  type HeroSpec,
  heroOf,
  RARE_HEROES,
} from '../../rules/tables/specials.ts';
import { COLOURS } from '../../rules/tables/tiles.ts';
import { button } from '../button.ts';
import { GameWindow } from '../GameWindow.ts';
import { COLOUR_NAMES, frameOf } from '../looks.ts';

type Container = Phaser.GameObjects.Container;

export interface SelectSpecPlan {
  /** The hero of each colour. */
  heroes: () => ReadonlyMap<number, number>;
  /** True when the level's heroes are only shown, and no others can be chosen. */
  onlyInfo: boolean;
  onSelected: (hero: number) => void;
}

interface Hero extends HeroSpec {
  hero: number;
  name: string;
}

/** Always in Russian, whatever the game's language. */
const NAMES: Record<HeroKind, string> = {
  horizontal: 'Гориз',
  vertical: 'Верт',
  around: 'Вокруг',
  converter: 'Конвер',
};

/** All heroes, in the order in which they are shown. */
const CHAR_SHOP: readonly Hero[] = [
  ...(Object.keys(NAMES) as HeroKind[]).flatMap((kind) =>
    COLOURS.map((pieceCID) => ({
      hero: heroOf(kind, pieceCID),
      name: NAMES[kind],
      cid: HERO_KINDS[kind].cid,
      pieceCID,
    })),
  ),
  ...Object.entries({ 261: 'Вихрь', 262: 'Гейзер', 263: 'Вулкан' }).map(([hero, name]) => ({
    hero: Number(hero),
    name,
    ...RARE_HEROES[Number(hero)]!,
  })),
];

const COLUMNS = [-165, -83, 0, 83, 165];
const ROWS = { first: -158, step: 62 };
const TILE = { width: 118, height: 88, drawn: 0.85, scale: 0.8 };
const READY = { y: 176, beat: { peak: 0.95, each: 700 } };
/** Lets the button shrink a little, and grow back. */
const BREATH = [
  { scale: 0.95, duration: 700 },
  { scale: 1, duration: 300 },
];

export class SelectSpec {
  /** The button that opens the heroes; hidden while they are shown. */
  readonly root: Container;
  private window: GameWindow | null = null;
  private slots: Container | null = null;

  constructor(
    private readonly state: State,
    private readonly plan: SelectSpecPlan,
  ) {
    const sign = button(state, 'selectSpec', this.title, () => this.show(), {
      plate: 'btnMain2',
      fontSize: 18,
    });
    state.tweens.chain({ targets: sign, tweens: BREATH, loop: -1 });
    this.root = state.add.container(0, 0, sign);
    state.place(this.root, () => {
      const { realWidth, realHeight } = state.page.scale;
      this.root.setPosition(realWidth / 2, realHeight - sign.height / 2 - 6);
    });
  }

  private get title(): string {
    return this.plan.onlyInfo ? 'Подробнее' : 'Выбрать героев';
  }

  show(): void {
    const { state, plan } = this;
    this.root.setVisible(false);
    this.window = new GameWindow(state, 'heroes', {
      title: this.title,
      board: 'windowFriends',
      share: 0.75,
      sheets: ['heroes'],
      build: (put) => {
        this.slots = state.add.container(0, 0);
        put(this.slots);
        this.update();
        if (plan.onlyInfo) return;
        const ready = button(state, 'heroesReady', 'Готово', () => this.window?.close(), { height: 50 });
        pulse(ready.setY(READY.y), READY.beat);
        put(ready);
      },
      onClose: () => this.root.setVisible(true),
    });
  }

  /** Whether that hero plays in this level. */
  isCharCur(hero: number): boolean {
    return [...this.plan.heroes().values()].includes(hero);
  }

  private update(): void {
    const { plan, slots } = this;
    const heroes = plan.onlyInfo ? CHAR_SHOP.filter(({ hero }) => this.isCharCur(hero)) : CHAR_SHOP;
    const counts = [0, 0, 0, 0, 0];
    slots?.removeAll(true);
    for (const hero of heroes) {
      const column = hero.pieceCID - 1;
      const row = counts[column]!++;
      slots?.add(this.slot(hero).setPosition(COLUMNS[column]!, ROWS.first + row * ROWS.step));
    }
  }

  private slot(hero: Hero): Container {
    const { state, plan } = this;
    const { add } = state;
    const { name, cid, pieceCID } = hero;
    const isCurrent = this.isCharCur(hero.hero);
    const ground = `${COLOUR_NAMES[pieceCID]}UnitSelect${isCurrent ? 1 : 2}Bg`;
    const words = state.write(0, -25, name, {
      fontFamily: 'Main',
      fontSize: 20,
      color: '#ffffff',
      stroke: '#666666',
      strokeThickness: 3,
      shadow: { color: '#000000', blur: 5, stroke: true, fill: true },
    });
    const tile = add.container(0, 0, [
      add.image(0, 0, 'ui01', ground).setScale(TILE.drawn),
      add.image(0, 10, 'tiles01', frameOf(cid, pieceCID)).setScale(0.63),
      words.setOrigin(0.5),
    ]);
    tile.setScale(TILE.scale).setSize(TILE.width * TILE.drawn, TILE.height * TILE.drawn);
    if (plan.onlyInfo || isCurrent) return tile;
    return tap(tile, `hero${hero.hero}`, () => {
      plan.onSelected(hero.hero);
      this.update();
    });
  }
}
