// All cards, a row for each plot, under the names of their rarities.
import Phaser from 'phaser';
import { ScrollList } from '../../../kit/screen/ScrollList.ts';
import { CHEST_SHEETS } from '../../assets.ts';
import type { Stage } from '../../rules/stage.ts';
import type { UnitCard } from '../../rules/unit/unit-lists.ts';
import { LETTERS_OF_RARITY } from '../lettering.ts';
import { build, picture, words } from '../pieces/build.ts';
import { bonus } from '../pieces/unit-card.ts';
import { atOnce, type Layer, vanish, visitor } from '../pieces/visitor.ts';
import { spotOf } from '../places.ts';
import type { Screen } from '../screen.ts';

type Cards = readonly (readonly UnitCard[])[];
type Marks = readonly (readonly number[])[];

const WIDTH = 508;
const [CARD, ROW, HEADING] = [86, 102, 50];
const BONUS_SIZES = [14, 12, 10, 9] as const;

export const unitLists = (screen: Screen, layer: Layer) =>
  visitor<Stage['unit']['unitLists']>(screen, layer, {
    name: '',
    spot: 'unitLists',
    sheets: ['collection', ...CHEST_SHEETS],
    arrive: atOnce,
    leave: vanish,
    build(group, units: Cards, news: Marks) {
      const { scale } = screen.page;
      const pane = () => {
        const height = scale.realHeight - spotOf('unitLists', scale).y;
        return { x: -WIDTH / 2, y: 0, width: WIDTH, height };
      };
      const list = new ScrollList(screen, pane());
      group.add(list.group);
      screen.place(list.group, () => list.fit(pane()));
      const rows = units.map((cards, plot) => {
        const row = screen.add.container();
        const isFirst = cards[0]?.rare !== units[plot - 1]?.[0]?.rare;
        list.add(row, ROW + (isFirst ? HEADING : 0));
        return () => drawRow(screen, row, cards, news[plot]!, isFirst);
      });
      layOut(list.group, rows);
      return {};
    },
  });

/** Draws one row a frame, since all rows at once would hold up the screen. */
function layOut(list: Phaser.GameObjects.GameObject, rows: readonly (() => void)[]): void {
  const { events } = list.scene;
  const waiting = [...rows];
  const next = () => {
    waiting.shift()?.();
    if (waiting.length === 0) stop();
  };
  const stop = () => void events.off(Phaser.Scenes.Events.UPDATE, next);
  events.on(Phaser.Scenes.Events.UPDATE, next);
  list.once(Phaser.GameObjects.Events.DESTROY, stop);
}

function drawRow(
  { language }: Screen,
  row: Layer,
  cards: readonly UnitCard[],
  news: readonly number[],
  isFirst: boolean,
): void {
  const { rare } = cards[0]!;
  if (isFirst) {
    const text = language.texts.game.unit.unitLists[rare];
    build(row, {
      rare: words(WIDTH / 2, 29, 34, {
        text,
        ...LETTERS_OF_RARITY[rare],
        room: 480,
      }),
    });
  }
  for (const [slot, card] of cards.entries())
    drawCard(row, card, CARD * slot, isFirst ? HEADING : 0, news[slot] === 1);
}

function drawCard(
  row: Layer,
  { multiplier, part, status, type }: UnitCard,
  x: number,
  y: number,
  isNew: boolean,
): void {
  build(row, { frame: picture(x, y, 'unitAtlas', status) });
  if (status === 'block') return;
  build(row, { unit: picture(x + 39, y + 39, 'unitsAtlas', type, { by: 'middle', scale: 0.7 }) });
  if (status !== 'green') {
    build(row, {
      coin: picture(x + 5, y + 60, 'unitAtlas', 'coin'),
      bonus: bonus(x + 48, y + 73, multiplier, BONUS_SIZES),
    });
  }
  const [shift, size] = part.length > 5 ? [4, 14] : [0, 16];
  build(row, {
    strip: picture(x + 8, y + 84, 'unitAtlas', 'up'),
    part: words(x + 42 + shift, y + 92, size, { text: part, room: 50 }),
  });
  if (isNew) build(row, { mark: picture(x + 55, y - 2, 'unitAtlas', 'new') });
}
