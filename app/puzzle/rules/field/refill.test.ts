import { expect, test } from 'vitest';
import { Drawn, full } from '../drawn-level.ts';

type Cells = [col: number, row: number][];

const REFILLS: { what: string; before: string; chain: Cells; after: string }[] = [
  {
    what: 'tiles fall straight down, new ones follow',
    before: `
      y g b
      g b p
      r b p
      r p g
      r y g`,
    chain: [
      [0, 2],
      [0, 3],
      [0, 4],
    ],
    after: `
      + g b
      + b p
      + b p
      y p g
      g y g`,
  },
  {
    what: 'past an obstacle they slide, unless they can fall',
    before: `
      y N b
      g r p
      r r g`,
    chain: [
      [1, 1],
      [1, 2],
      [0, 2],
    ],
    after: `
      + N +
      y + b
      g p g`,
  },
  {
    what: 'a cell that nothing can reach stays empty',
    before: `
      N N y
      r r r
      g b p`,
    chain: [
      [0, 1],
      [1, 1],
      [2, 1],
    ],
    after: `
      N N +
      . + y
      g b p`,
  },
  {
    what: 'under a wall they come in from beside',
    before: `
      r= r r
      g  b p`,
    chain: [
      [0, 0],
      [1, 0],
      [2, 0],
    ],
    after: `
      + + +
      g b p`,
  },
  {
    what: 'not if the way round the corner is walled off too',
    before: `
      r=/ r b
      g   r p`,
    chain: [
      [0, 0],
      [1, 1],
      [1, 0],
    ],
    after: `
      . + b
      g + p`,
  },
  {
    what: 'what a blocker holds stays in the air',
    before: `
      y* g b
      r  r r
      g  b p`,
    chain: [
      [2, 1],
      [1, 1],
      [0, 1],
    ],
    after: `
      y + +
      + g b
      g b p`,
  },
];

test.each(REFILLS)('$what', ({ before, chain, after }) => {
  const drawn = new Drawn(before);
  expect(drawn.match(...chain)).toBe(true);
  expect(drawn.map).toBe(full(after));
});

test('new pieces queue up above their column, and those of the next refill start anew', () => {
  const drawn = new Drawn(`
    r y
    r g
    r b`);
  for (let match = 0; match < 2; match += 1) {
    drawn.match([0, 0], [0, 1], [0, 2]);
    const moves = drawn.session
      .takeActions()
      .flatMap((action) =>
        action.actionType === 'create_front_tile' ? [[action.pos.row, action.to.row]] : [],
      );
    expect(moves).toEqual([
      [-1, 2],
      [-2, 1],
      [-3, 0],
    ]);
  }
});

test('when no colour has enough pieces for a chain, the new ones are dealt again', () => {
  const colours = [1, 2, 3, 4, 4, 4];
  const dealt = () => ((colours.shift() ?? 1) - 0.5) / 5;
  let random = () => 0.5;
  const drawn = new Drawn('r r r', { random: () => random() });
  random = dealt;
  drawn.match([0, 0], [1, 0], [2, 0]);
  expect(drawn.field.tiles.map(({ cid }) => cid)).toEqual([4, 4, 4]);
});

test('without new pieces, some of the others change their colour', () => {
  const drawn = new Drawn(`
    N N N N N
    r r r y y
    g g b b p`);
  drawn.match([0, 1], [1, 1], [2, 1]);
  expect(drawn.field.isThereAnyGroups()).toBe(true);
  expect(drawn.session.takeActions()).toContainEqual(expect.objectContaining({ actionType: 'recolour' }));
});
