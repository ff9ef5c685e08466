// The shop: two tiles, and behind each a shelf of three things to buy, to wear and to improve.
import type Phaser from 'phaser';
import { fitLine } from '../../kit/screen/fit-line.ts';
import { shake } from '../../kit/screen/motions.ts';
import { Pane } from '../../kit/screen/Pane.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { ITEMS, type ItemNumber, itemIn, type Kind, type Slot, upgradePrice } from '../rules/items.ts';
import type { GameData } from '../save.ts';
import type { LangData, Words } from '../texts.ts';
import { refreshCoins } from './coin-counter.ts';
import { openWindow } from './game-window.ts';
import { write } from './lettering.ts';
import { spot } from './spot.ts';

export interface ShopPlan {
  data: GameData;
  lang: LangData;
  /** Called when a shelf closes: the cat puts on what was chosen. */
  dress: (kind: Kind) => void;
}

interface ShelfLook {
  ground: string;
  title: Words;
  back: string;
  pictures: readonly string[];
  /**
   * Captions of the button for an item that is worn, and for one that isn't. The keys name what the item is, the
   * texts what a tap does: `SHOP_EQUIP_BTN` says "Unequip".
   */
  worn: Words;
  notWorn: Words;
}

const SHELVES: Record<Kind, ShelfLook> = {
  obuv: {
    ground: 'shoesShop',
    title: 'SHOES_LABEL',
    back: 'btnSneakShopBack',
    pictures: ['shopSpeedSneak', 'shopHSpeedSneak', 'shopSSpeedSneak'],
    worn: 'SHOP_EQUIP_BTN',
    notWorn: 'SHOP_UNEQUIP_BTN',
  },
  batut: {
    ground: 'trampolinesShop',
    title: 'TRAMP_LABEL',
    back: 'btnTrampShopBack',
    pictures: ['shopRunnerTramp', 'shopLauncherTramp', 'shopMagnetTramp'],
    worn: 'SHOP_EQUIP_T_BTN',
    notWorn: 'SHOP_UNEQUIP_T_BTN',
  },
};

export function openShop(state: State, plan: ShopPlan): Panel {
  const { lang, data } = plan;
  return openWindow(state, {
    // The shelves' pictures load with the shop, so that a tap on a tile opens its shelf at once.
    sheets: ['shop', 'grounds'],
    ground: 'shop',
    title: lang.SHOP_LABEL,
    back: 'btnShopBack',
    data,
    build: (panel) =>
      panel.add(
        spot(state, [128, 206, 270, 186], 'btnShopShoes', () => openShelf(state, 'obuv', plan)),
        write(state, 262, 342, lang.SHOP_SHOES_LABEL, 26),
        spot(state, [550, 206, 270, 186], 'btnShopTramp', () => openShelf(state, 'batut', plan)),
        write(state, 687, 342, lang.SHOP_TRAMP_LABEL, 26),
      ),
  });
}

function openShelf(state: State, kind: Kind, { data, lang, dress }: ShopPlan): void {
  const { ground, title, back } = SHELVES[kind];
  openWindow(state, {
    sheets: ['grounds'],
    ground,
    title: lang[title],
    back,
    data,
    build: (panel) => panel.add(new Shelf(state, kind, data, lang).pane),
    onClose: () => {
      dress(kind);
      data.setShop();
    },
  });
}

const LIST = { x: 0, y: 148, width: 960, height: 392 };
const ROW = 127;
/** Extra height of the row shown in full. For the last row, the list rises by `RISES` to make room. */
const MORE = 71;
const RISES = 63;
const ROWS: readonly Exclude<Slot, 0>[] = [1, 2, 3];
/** Names of the rows. A button's name begins with the name of its row, as in `tSpeedBuy`. */
const NAMES = ['tSpeed', 'tHSpeed', 'tSSpeed'];

class Shelf {
  readonly pane: Pane;
  private readonly list: Phaser.GameObjects.Container;
  /** Which row is shown in full; 0 is none. */
  private full: Slot = 0;

  constructor(
    private readonly state: State,
    private readonly kind: Kind,
    private readonly data: GameData,
    private readonly lang: LangData,
  ) {
    this.list = state.add.container(0, LIST.y);
    this.pane = new Pane(state, LIST, [this.list]);
    this.show();
  }

  private show(): void {
    this.list.removeAll(true).setY(LIST.y - (this.full === 3 ? RISES : 0));
    for (const slot of ROWS) {
      const pushed = this.full !== 0 && slot > this.full ? MORE : 0;
      const y = (slot - 1) * ROW + pushed;
      this.list.add(this.state.add.container(0, y, this.row(slot)));
    }
  }

  private row(slot: Exclude<Slot, 0>): Phaser.GameObjects.GameObject[] {
    const { state, lang, data } = this;
    const item = itemIn(this.kind, slot)!;
    const isFull = this.full === slot;
    const [name, end] = [NAMES[slot - 1]!, isFull ? 'Ex' : ''];
    const plate = this.picture(0, 0, isFull ? 'itemRowEx' : 'itemRow');
    const toggle = () => {
      this.full = isFull ? 0 : slot;
      this.show();
    };
    const isOwned = data.itemsArr[item] >= 0;
    return [
      tap(plate, name + end, toggle, { pressed: 1, waits: 0 }),
      this.picture(135, 10, SHELVES[this.kind].pictures[slot - 1]!),
      fitLine(write(state, 300, 45, lang[ITEMS[item].name], 30, 'left'), 325),
      ...(isOwned ? this.wear(item, slot, `${name}Equip${end}`) : this.buy(item, `${name}Buy${end}`)),
      ...(isFull ? this.details(item, name) : []),
    ];
  }

  private buy(item: ItemNumber, name: string): Phaser.GameObjects.GameObject[] {
    const price = write(this.state, 710, 48, ITEMS[item].price, 26);
    return [this.button(635, 38, 'btnBuyItem', name, () => this.data.buyitem(item)), price];
  }

  private wear(item: ItemNumber, slot: Slot, name: string): Phaser.GameObjects.GameObject[] {
    const { worn, notWorn } = SHELVES[this.kind];
    const caption = this.lang[this.data[this.kind] === slot ? worn : notWorn];
    const putOn = () => {
      this.data.putOn(item);
      return true;
    };
    return [this.button(635, 38, 'btnEquip', name, putOn), write(this.state, 717, 51, caption, 22)];
  }

  private details(item: ItemNumber, name: string): Phaser.GameObjects.GameObject[] {
    const { state, data, lang } = this;
    const level = data.itemsArr[item];
    const { gives, upgradeGives } = ITEMS[item];
    const bar = this.picture(286, 102, 'upgradeAtlas', `UpgradeBar000${Math.max(0, level)}`);
    const line = lang[level < 0 ? gives : upgradeGives];
    // The bar takes taps, so that a player who taps one of its steps doesn't close the row.
    const parts = [bar.setInteractive(), fitLine(write(state, 385, 137, line, 20), 470)];
    if (level < 0) return parts;
    const upgrade = this.button(635, 118, 'btnUpItem', `${name}UpgrBtn`, () => data.grade(item));
    return [...parts, upgrade, fitLine(write(state, 710, 128, upgradePrice(item, level) ?? 'Done!', 26), 96)];
  }

  /** `act` returns whether anything has changed; if not, the button shakes. */
  private button(
    x: number,
    y: number,
    key: string,
    name: string,
    act: () => boolean,
  ): Phaser.GameObjects.Image {
    const button = this.picture(x, y, key);
    const press = () => {
      if (act()) this.show();
      else shake(button);
      refreshCoins(this.state);
    };
    return tap(button, name, press, { margin: 4 });
  }

  private picture(x: number, y: number, key: string, frame?: string): Phaser.GameObjects.Image {
    return this.state.add.image(x, y, key, frame).setOrigin(0);
  }
}
