import { describe, expect, test } from 'vitest';
import { farmRecordWith, farmRecordWithDiamonds } from '../../kit/rules/farm-record.ts';
import type { PetKey } from '../../kit/rules/pets.ts';
import { ChestVisit } from './chest-visit.ts';
import { startLevelState } from './levels.ts';
import { campaignDigit, catalogueAddress } from './outside-catalogue.ts';
import { energyPaid } from './reward.ts';

test.each([
  [1, 'Game'],
  [440, 'Game'],
  [441, 'Game2'],
  [1819, 'Game2'],
  [1820, 'Game3'],
])('level %i is played by %s', (level, state) => {
  expect(startLevelState(level)).toBe(state);
});

test.each([
  // group, launches, ad loaded → campaign
  [0, 1, true, 1],
  [0, 1, false, null],
  [1, 4, true, null],
  [1, 5, true, 5],
] as const)('group %d after %d launches, ad loaded: %s', (group, launches, loaded, digit) => {
  expect(campaignDigit(group, launches, loaded)).toBe(digit);
});

test('the outside catalogue is told who sent the player', () => {
  const portal = { address: 'https://portal.example', campaign: 'island', partner: '42' };
  expect(catalogueAddress(portal, 5)).toBe(
    'https://portal.example/games/?utm_source=distrib&utm_medium=island5&clid=42',
  );
});

test.each([
  // what the ad service tells → energy
  [25, 25],
  [2, 2],
  [1, 20],
  [0, 20],
  [undefined, 20],
  [Number.NaN, 20],
])('a video worth %s pays %d energy', (amount, energy) => {
  expect(energyPaid(amount)).toBe(energy);
});

/** A chance that draws exactly this number out of 1 to 999. */
const drawing = (number: number) => () => (number - 0.5) / 999;

describe('a visit to the chests', () => {
  const visit = (caseCount: number, owned: PetKey[], drawn = 1) =>
    new ChestVisit({ caseCount, owned: new Set(owned), random: drawing(drawn) });

  test.each([
    [1, 5, 5],
    [500, 5, 5],
    [501, 9, 9],
    [750, 9, 9],
    [751, 12, 10],
    [950, 12, 10],
    [951, 15, 10],
    [999, 15, 10],
  ])('a draw of %d wins %d energy and shows %d', (drawn, won, shown) => {
    const chests = visit(1, ['cat', 'dog', 'cow', 'donkey'], drawn);
    expect(chests.open(2)).toEqual({ energy: won });
    expect(chests.reveal()[0]).toEqual({ chest: 1, prize: { energy: shown } });
  });

  test.each([
    // finished visits, owned → in the first chest, next on offer
    [1, [], 'cat', 'dog'],
    [10, ['cat'], undefined, 'dog'],
    [11, ['cat'], 'dog', 'cow'],
    [21, ['cat', 'dog'], 'cow', 'donkey'],
    [56, ['cat', 'dog', 'cow'], 'donkey', undefined],
    [99, ['cat', 'dog', 'cow', 'donkey'], undefined, undefined],
  ] as [number, PetKey[], string | undefined, string | undefined][])(
    'after %d visits with %j the first chest holds %s',
    (caseCount, owned, won, offered) => {
      const chests = visit(caseCount, owned);
      const prize = chests.open(1);
      expect('pet' in prize ? prize.pet.key : undefined).toBe(won);
      expect(chests.petOnOffer?.key).toBe(offered);
    },
  );

  test('three chests, an offer, three more, then the rest with the pet in the first of them', () => {
    const chests = visit(1, []);
    const steps = [5, 6, 7, 8, 9, 4].map((chest) => {
      chests.open(chest);
      return chests.next;
    });
    expect(steps).toEqual(['open', 'open', 'offer', 'open', 'open', 'reveal']);
    expect(chests.superPrize).toBe(false);
    expect(chests.reveal().map(({ chest, prize }) => [chest, 'pet' in prize && prize.pet.key])).toEqual([
      [1, 'cat'],
      [2, false],
      [3, false],
    ]);
  });
});

describe('the farm record', () => {
  const farm = {
    game: {
      farm: { decors: { decorCat: false, decorDog: false, fence: 3 }, plots: [1, 2] },
      popup: { popupOfflines: { offlineMultipliers: [2, 3], seen: true } },
    },
    version: 1700000000000,
  };
  const stored = JSON.stringify(farm);

  test('takes the pet in and keeps all else', () => {
    const withDog = structuredClone(farm);
    withDog.game.farm.decors.decorDog = true;
    withDog.game.popup.popupOfflines.offlineMultipliers = [5];
    expect(JSON.parse(farmRecordWith('dog', stored) ?? '')).toEqual(withDog);
    expect(farmRecordWith('cat', stored)).toBe(stored.replace('"decorCat":false', '"decorCat":true'));
  });

  test.each([
    null,
    '',
    '{"game":',
    'null',
    '7',
    '{"game":{"farm":{"decors":[]}}}',
    '{"game":{"farm":{"decors":{}}}}',
  ])('is left alone when it reads %s', (damaged) => {
    expect(farmRecordWith('dog', damaged)).toBeNull();
  });

  test.each([
    ['{"game":{"ui":{"uiIndicators":{"diamonds":7,"seeds":12345678901234567890}}}}', 17],
    ['{"game":{"ui":{"uiIndicators":{"diamonds":"","seeds":1}}}}', 10],
  ])('%s gains ten diamonds', (farm, diamonds) => {
    const seeds = farm.slice(farm.indexOf(',"seeds'));
    expect(farmRecordWithDiamonds(10, farm)).toBe(
      `{"game":{"ui":{"uiIndicators":{"diamonds":${diamonds}${seeds}`,
    );
  });

  test('gains no diamonds where it has no count of them', () => {
    for (const farm of [stored, '{"game":{"ui":{"uiIndicators":{}}}}', '{"ga', null])
      expect(farmRecordWithDiamonds(10, farm)).toBeNull();
  });

  test('has no place for the cow', () => {
    expect(farmRecordWith('cow', stored)).toBeNull();
  });
});
