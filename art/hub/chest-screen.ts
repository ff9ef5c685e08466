/** The chest screen as the app puts it together, at four moments of a visit: for looking, it never ships. */
import { appText, lettering, textWidth } from '../kit/lettering.ts';
import { flatThing } from '../kit/package-art.ts';
import { at, downward, layers, type Point, rect } from '../kit/svg.ts';
import {
  bolt,
  burst,
  buyButton,
  chestPanel,
  missedChest,
  offerButton,
  petTile,
  prizeChest,
  restlessChest,
} from './chests.ts';
import { calf, kitten, littleDonkey, puppy } from './pets.ts';
import { topBar } from './top-bar.ts';

type Show = (width: number, height: number) => string;

const pets: Record<string, { show: Show; size: Point }> = {
  cat: { show: (width, height) => kitten(width, height, 0), size: [110, 130] },
  dog: { show: (width, height) => puppy(width, height, 0), size: [110, 130] },
  cow: { show: calf, size: [115, 120] },
  donkey: { show: littleDonkey, size: [115, 130] },
};

interface Moment {
  onOffer: string;
  /** Energy or a pet, by the place of the chest: what the player opened, and what the end revealed. */
  won?: Record<number, number | string>;
  missed?: Record<number, number | string>;
  offers?: 'chests' | 'pet';
}

const moments = {
  closed: { onOffer: 'cat' },
  halfOpened: { onOffer: 'dog', won: { 0: 'cat', 4: 5, 8: 12 }, offers: 'chests' },
  revealed: {
    onOffer: 'cow',
    won: { 0: 'dog', 2: 9, 4: 15 },
    missed: { 1: 5, 3: 9, 5: 10, 6: 5, 7: 5, 8: 9 },
  },
  petForSale: {
    onOffer: 'donkey',
    won: { 3: 15, 4: 5, 8: 9 },
    missed: { 0: 'donkey', 1: 5, 2: 10, 5: 9, 6: 5, 7: 10 },
    offers: 'pet',
  },
} satisfies Record<string, Moment>;

const words = {
  ru: {
    superPrize: 'СУПЕР ПРИЗ',
    prize: 'ПРИЗ',
    caption: 'Открывай 3 сундука каждые 10 вопросов!',
    wonPet: 'Молодец! Собери всю коллекцию!',
    moreChests: 'ЕЩЁ 3 СУНДУКА',
    no: 'Нет, спасибо.',
    playOn: 'ПРОДОЛЖИТЬ ИГРУ',
    offer: ['Получи этого питомца прямо', 'сейчас за 3000 кристаллов'],
    buy: 'КУПИТЬ',
    or: 'ИЛИ',
  },
  en: {
    superPrize: 'SUPER PRIZE',
    prize: 'PRIZE',
    caption: 'Unlock 3 chests every 10 questions!',
    wonPet: 'Well done! Gather the whole collection!',
    moreChests: '3 MORE CHESTS',
    no: 'No, thanks.',
    playOn: 'PLAY QUIZ',
    offer: ['Get a pet now for', '3000 crystals'],
    buy: 'BUY',
    or: 'OR',
  },
};

export function chestScreen(
  width: number,
  height: number,
  name: keyof typeof moments,
  language: keyof typeof words,
): string {
  const { onOffer, won = {}, missed = {}, offers }: Moment = moments[name];
  const text = words[language];
  const tile: Show = (w, h) => petTile(w, h, text.superPrize);
  const aside = offers === 'pet' ? -167 : 0;
  const grid = Array.from({ length: 9 }, (_, i) => {
    const x = [-167, 2, 170][i % 3]!;
    const y = [-168, -12, 139][Math.floor(i / 3)]!;
    const inside = won[i] ?? missed[i];
    if (inside === undefined) return centred(x, y - 2, 150, 140, (w, h) => restlessChest(w, h, i / 9));
    if (typeof inside === 'string')
      return won[i]
        ? centred(x, y, 150, 150, tile) + pet(inside, x - 4, y + 14)
        : centred(x, y, 150, 145, missedChest) + pet(inside, x - 4, y - 1);
    const chest = won[i] ? (w: number, h: number) => prizeChest(w, h, text.prize) : missedChest;
    return layers(
      centred(x, y, 150, 145, chest),
      centred(x + 5, y + 13, 26, 32, bolt, 1.4),
      count(inside, x + 29, y + 11),
      name === 'halfOpened' && i === 8 && centred(x, y, 200, 200, (w, h) => burst(w, h, 0.25)),
    );
  });
  const panel = centred(0, 0, 580, 570, chestPanel, 0.9);
  return layers(
    rect([0, 0, width, height], 0, downward('#3aa8f5', [0.62, '#c9f0ff'], [0.63, '#3cbfe6'], '#0b7fc4')),
    at(60, 200, flatThing('desert-island', 420)),
    topBar(width, 60),
    at(
      width / 2,
      height / 2 + 60,
      layers(
        panel,
        line(typeof won[0] === 'string' ? text.wonPet : text.caption, 2, 230, 30),
        centred(aside || 3, -388, 150, 150, tile),
        pet(onOffer, aside || 1, -377),
        grid,
        offers === 'chests' && [
          centred(0, 303, 300, 75, (w, h) => offerButton(w, h, text.moreChests)),
          panel,
          appText(text.no, -73, 361, 30),
        ],
        offers === 'pet' && [
          ...text.offer.map((words, i) => line(words, 78, -437 + 34 * i, 28)),
          centred(80, -344, 340, 95, (w, h) => buyButton(w, h, text.buy), 0.69),
          line(text.or, 0, -280, 40),
        ],
        missed[1] !== undefined && line(text.playOn, language === 'ru' ? 0 : -60, 340, 30),
      ),
    ),
  );
}

/** As the app places pictures: by their middle, perhaps scaled. */
const centred = (x: number, y: number, width: number, height: number, show: Show, scale = 1) =>
  at(x, y, at(-width / 2, -height / 2, show(width, height)), { scale });

const pet = (name: string, x: number, y: number) => centred(x, y, ...pets[name]!.size, pets[name]!.show);

const line = (text: string, x: number, y: number, size: number) =>
  appText(text, x - textWidth(text, size, 'neucha') / 2, y - size * 0.6, size);

/** White with a blue rim. */
function count(energy: number, x: number, y: number): string {
  const rim = {
    font: 'neucha',
    anchor: 'left',
    outline: 0,
    size: 36,
    colour: '#0095d3',
    bold: 0.17,
  } as const;
  return lettering(`${energy}`, x + 2.5, y + 37.5, rim) + appText(`${energy}`, x + 2.5, y + 2.5, 36);
}
