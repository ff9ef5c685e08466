// The level's heroes, one for each colour: who they are, or in the choice also who else could stand there.
import type Phaser from 'phaser';
import { pulse } from '../../../kit/screen/motions.ts';
import type { State } from '../../../kit/screen/state.ts';
import { tap } from '../../../kit/screen/tap.ts';
import { HERO_KINDS, type HeroKind, type HeroSpec, heroOf } from '../../rules/tables/specials.ts';
import { COLER, COLOURS, ROUNDER, ROWER } from '../../rules/tables/tiles.ts';
import { button } from '../button.ts';
import { GameWindow } from '../GameWindow.ts';
import { COLOUR_NAMES, frameOf } from '../looks.ts';

type Container = Phaser.GameObjects.Container;

export interface SelectSpecPlan {
  /** The hero of each colour. */
  heroes: () => ReadonlyMap<number, number>;
  /** Nobody can be chosen. */
  onlyInfo: boolean;
  onSelected: (hero: number) => void;
}

interface Hero extends HeroSpec {
  hero: number;
  name: string;
  /** Nobody has him yet. */
  isClosed?: true;
}

/** In Russian whatever the language. */
const NAMES: Record<HeroKind, string> = {
  horizontal: 'Гориз',
  vertical: 'Верт',
  around: 'Вокруг',
  converter: 'Конвер',
};

/** In the order of the catalogue. */
const CHAR_SHOP: readonly Hero[] = [
  ...(Object.keys(NAMES) as HeroKind[]).flatMap((kind) =>
    COLOURS.map((pieceCID) => ({
      ...{ hero: heroOf(kind, pieceCID), name: NAMES[kind], cid: HERO_KINDS[kind].cid, pieceCID },
    })),
  ),
  { hero: 261, name: 'Вихрь', cid: ROWER, pieceCID: 1, isClosed: true },
  { hero: 262, name: 'Гейзер', cid: COLER, pieceCID: 3, isClosed: true },
  { hero: 263, name: 'Вулкан', cid: ROUNDER, pieceCID: 5, isClosed: true },
];

const COLUMNS = [-165, -83, 0, 83, 165];
const ROWS = { first: -158, step: 62 };
const TILE = { width: 118, height: 88, drawn: 0.85, scale: 0.8 };
const READY = { y: 176, beat: { peak: 0.95, each: 700 } };
const TITLE = { beat: { peak: 0.95, each: 500 } };

export class SelectSpec {
  /** It opens the heroes; while they are shown it is away. */
  readonly root: Container;
  private window: GameWindow | null = null;
  private slots: Container | null = null;

  constructor(
    private readonly state: State,
    private readonly plan: SelectSpecPlan,
  ) {
    const title = plan.onlyInfo ? 'Подробнее' : 'Выбрать героев';
    const sign = button(state, 'selectSpec', title, () => this.show(), { plate: 'btnMain2', fontSize: 18 });
    pulse(sign, TITLE.beat);
    this.root = state.add.container(0, 0, sign);
    state.place(this.root, () => {
      const { realWidth, realHeight } = state.page.scale;
      this.root.setPosition(realWidth / 2, realHeight - sign.height / 2 - 6);
    });
  }

  show(): void {
    const { state, plan } = this;
    this.root.setVisible(false);
    this.window = new GameWindow(state, 'heroes', {
      ...{ title: plan.onlyInfo ? 'Подробнее' : 'Выбрать героев', board: 'windowFriends', share: 0.75 },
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
    const { name, cid, pieceCID, isClosed } = hero;
    const isCurrent = this.isCharCur(hero.hero);
    const ground = `${COLOUR_NAMES[pieceCID]}UnitSelect${isCurrent ? 1 : 2}Bg`;
    const words = state.write(0, -25, name, {
      ...{ fontFamily: 'Main', fontSize: 20, color: '#ffffff', stroke: '#666666', strokeThickness: 3 },
      shadow: { color: '#000000', blur: 5, stroke: true, fill: true },
    });
    const tile = add.container(0, 0, [
      add.image(0, 0, 'ui01', ground).setScale(TILE.drawn),
      add.image(isClosed ? -17 : 0, 10, 'tiles01', frameOf(cid, pieceCID)).setScale(0.63),
      words.setOrigin(0.5),
    ]);
    if (isClosed) tile.add(add.image(22, 11, 'ui01', 'unitSelectClose').setScale(0.84));
    tile.setScale(TILE.scale).setSize(TILE.width * TILE.drawn, TILE.height * TILE.drawn);
    if (plan.onlyInfo || isClosed || isCurrent) return tile;
    return tap(tile, `hero${hero.hero}`, () => {
      plan.onSelected(hero.hero);
      this.update();
    });
  }
}
