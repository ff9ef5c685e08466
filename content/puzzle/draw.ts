// Draws a level by its plan: a picture that suits its place on the island, made of things found there.
import { oneOf, type Random, seededRandom, whole } from '../../app/kit/rules/chance.ts';
import type { WrittenLevel } from '../../app/puzzle/levels/written.ts';
import { CHAPTER, chapterOf } from '../../app/puzzle/levels/written.ts';
import { Draft, type Spot } from './draft.ts';
import { GROUNDS, type LevelPicture, PARTY } from './pictures.ts';
import { isFeast, winsPlanned } from './plan.ts';
import { type Material, roundOf, type Theme, themeOf } from './themes.ts';

/** A chapter's levels: P shows a picture, G only a ground. No ground comes between the letters of a word. */
const SHOWS = 'PPPGPPPPGPPGPPGPGPGP';
/** After so many attempts a level may show any other picture of its place. */
const TRIES = 10;

/** How many cells a picture must have to be made of each material. */
const SIZES: Record<Material, [least: number, most: number]> = {
  outline: [20, 42],
  feast: [25, 42],
  ice: [5, 20],
  things: [3, 11],
  rocks: [3, 10],
  fence: [4, 30],
  jaws: [4, 16],
  frozen: [5, 18],
};

interface Plan {
  theme: Theme;
  random: Random;
  /** How often the levels have been through all places. Each time, things take more blows. */
  round: number;
  isHard: boolean;
}

type Make = (draft: Draft, body: readonly Spot[], eyes: readonly Spot[], plan: Plan) => void;

const MAKE: Record<Material, Make> = {
  outline(draft, body, eyes, plan) {
    draft.cutOut([...body, ...eyes], plan.random() < 0.25 ? plan.theme.block : '#');
    if (eyes.length < 5) putThings(draft, eyes, plan);
  },
  /** Few colours, and bombs that lie ready. */
  feast(draft, body, eyes, { random }) {
    draft.cutOut([...body, ...eyes]);
    for (const spot of [...draft.pair(random, 0, 2), ...draft.pair(random, 3, 5)]) {
      draft.put([spot], oneOf(random, [...draft.deal]));
      draft.mark([spot], '+');
    }
  },
  ice(draft, body, eyes, plan) {
    draft.mark(body, plan.isHard && body.length < 12 ? '~2' : '~');
    draft.want('~', body.length);
    putThings(draft, eyes, plan);
  },
  things(draft, body, eyes, plan) {
    putThings(draft, body, plan);
    draft.mark(eyes, '~');
    draft.want('~', eyes.length);
  },
  rocks(draft, body, eyes, plan) {
    draft.put(body, plan.theme.block);
    putThings(draft, eyes, plan);
  },
  fence(draft, body, eyes, { theme, isHard }) {
    draft.want('|', draft.fence([...body, ...eyes], isHard && theme.walls !== 'garden' ? '2' : ''));
  },
  jaws(draft, body, _eyes, { round, random }) {
    const blows = whole(random, 1, Math.min(3, round + 1));
    draft.mark(body, blows > 1 ? `!${blows}` : '!');
  },
  frozen(draft, body, eyes, { random }) {
    draft.mark([...body, ...eyes], '*');
    const motors = draft.pair(random, 1, 4);
    draft.put(motors, 'O');
    draft.want('O', motors.length);
  },
};

const MOST_BLOWS: Record<string, number> = { S: 1, N: 2, I: 3, C: 3 };

function putThings(draft: Draft, spots: readonly Spot[], { theme, random, round, isHard }: Plan): void {
  const thing = oneOf(random, [theme.things[0]!, ...theme.things]);
  const most = spots.length > 6 && !isHard ? 1 : MOST_BLOWS[thing]!;
  const blows = whole(random, Math.min(most, 1 + Math.floor(round / 2)), most);
  draft.put(spots, MOST_BLOWS[thing] === 1 ? thing : thing + blows);
  if (spots.length > 1) draft.want(thing, spots.length);
}

const FROZEN_PARTS: readonly ((spot: Spot) => boolean)[] = [
  ({ row }) => row > 3,
  ({ row }) => row === 5 || row === 2,
  ({ row, col }) => row > 0 && row < 5 && col > 1 && col < 5,
  ({ col }) => col < 1 || col > 5,
  ({ row, col }) => (row + col) % 3 === 0,
  ({ row, col }) => col === 3 || row === 3,
];

/** Things to put on a ground that is only an outline. Each level gets one of these. */
const FURNITURE: readonly ((draft: Draft, plan: Plan) => void)[] = [
  (draft, plan) => {
    putThings(draft, [...draft.pair(plan.random, 1, 3), ...draft.pair(plan.random, 2, 5)], plan);
  },
  (draft, { random }) => {
    const isIcy = oneOf(random, FROZEN_PARTS);
    const icy = draft.plain.filter(isIcy);
    draft.mark(icy, '~');
    draft.want('~', icy.length);
  },
  (draft, { random }) => {
    draft.mark([...draft.pair(random), ...draft.pair(random, 2), ...draft.pair(random, 3)], '!');
  },
  (draft, { random }) => {
    const edge = whole(random, 1, 3);
    draft.want('|', draft.fence(draft.spots(({ row }) => row <= edge)));
  },
  (draft, { random }) => {
    const edge = whole(random, 1, 3);
    draft.want('|', draft.fence(draft.spots(({ col }) => col < edge || col > 6 - edge)));
  },
  // A wall that can't be broken, with a gate in it: upright here, and across the field in the next one.
  (draft, { random }) => {
    const [edge, gate] = [whole(random, 2, 3), whole(random, 1, 4)];
    draft.mark(
      draft.plain.filter(({ row, col }) => col === edge && row !== gate),
      '/',
    );
  },
  (draft, { random }) => {
    const [edge, gate] = [whole(random, 2, 4), whole(random, 1, 4)];
    draft.mark(
      draft.plain.filter(({ row, col }) => row === edge && col !== gate && col !== gate + 1),
      '=',
    );
  },
  () => {},
];

export function drawLevel(level: number, attempt: number): WrittenLevel {
  const random = seededRandom(level * 100 + attempt);
  const theme = themeOf(level);
  const plan = { theme, random, round: roundOf(level), isHard: winsPlanned(level) < 60 };
  const draft = new Draft(dealFor(level, random));
  const { picture, material } = choose(level, attempt, plan);
  const rows = isWritten(theme, picture) || random() < 0.5 ? picture.rows : picture.rows.map(mirrored);
  const [body, eyes] = ['#', 'o'].map((sign) => draft.spots(({ row, col }) => rows[row]![col] === sign));
  MAKE[material](draft, body!, eyes!, plan);
  if (material === 'outline') oneOf(random, FURNITURE)(draft, plan);
  if (plan.isHard && draft.wanted < 2) putThings(draft, draft.pair(random, 1, 4), plan);
  wantColours(draft, random);
  const { walls } = theme;
  const isThrownAt = !isFeast(level) && random() < 0.06;
  return {
    moves: 20,
    goals: draft.goals,
    deal: draft.deal,
    ...(walls !== 'garden' && { walls }),
    ...(isThrownAt && { enemies: [{ b: { c: 105, hp: 1, m: 3 } }] }),
    map: draft.map,
  };
}

function shuffled<Item>(items: readonly Item[], random: Random): Item[] {
  return items
    .map((item) => ({ item, lot: random() }))
    .sort((a, b) => a.lot - b.lot)
    .map(({ item }) => item);
}

const mirrored = (row: string): string => [...row].reverse().join('');

const isWritten = ({ pictures, spelled }: Theme, picture: LevelPicture): boolean =>
  pictures.slice(0, spelled).includes(picture);

/**
 * Chooses the picture of a level, and its material. Pictures that spell a word come first. The others come in
 * a new order in each chapter.
 */
function choose(level: number, attempt: number, plan: Plan): { picture: LevelPicture; material: Material } {
  const place = (level - 1) % CHAPTER;
  if (SHOWS[place] === 'G' && !isFeast(level))
    return { picture: oneOf(plan.random, GROUNDS), material: 'outline' };
  const { pictures, spelled, materials } = plan.theme;
  const shown = [...SHOWS.slice(0, place)].filter((show) => show === 'P').length;
  if (shown < spelled && attempt < 5 * TRIES)
    return { picture: pictures[shown]!, material: oneOf(plan.random, materials) };
  const possible: readonly Material[] = isFeast(level) ? ['feast'] : materials;
  const choice = [...pictures.slice(spelled), ...(isFeast(level) ? [...PARTY, ...GROUNDS] : [])].filter(
    (picture) => materialsFor(picture, possible).length > 0,
  );
  const order = shuffled(choice, seededRandom(chapterOf(level)));
  const picture = attempt < TRIES ? order[shown % order.length]! : oneOf(plan.random, order);
  return { picture, material: oneOf(plan.random, materialsFor(picture, possible)) };
}

function materialsFor({ rows }: LevelPicture, materials: readonly Material[]): Material[] {
  const size = rows.join('').split('#').length - 1;
  return materials.filter((material) => size >= SIZES[material][0] && size <= SIZES[material][1]);
}

/** Chooses the colours of new pieces. Feasts have few, so that half the field goes at a stroke. */
function dealFor(level: number, random: Random): string {
  const colours = shuffled([...'ygbpr'], random);
  if (isFeast(level)) return colours.slice(0, 3).join('') + (random() < 0.5 ? colours[3] : colours[0]);
  const kind = random();
  if (kind < 0.2) return colours.slice(1).join('');
  return kind < 0.4 ? colours.join('') + colours[0]! : 'ygbpr';
}

/** Adds colours to the goals, three goals at most. `fitLevel` decides how many pieces of each are wanted. */
function wantColours(draft: Draft, random: Random): void {
  const toBreak = Object.values(draft.goals).reduce((sum, count) => sum + count, 0);
  const least = toBreak < 5 ? 1 : 0;
  const most = Math.min(3 - draft.wanted, least + 1);
  const colours = shuffled([...new Set(draft.deal)], random).slice(0, whole(random, least, most));
  for (const colour of colours) draft.want(colour, Math.round(30 / (colours.length + 1)));
}
