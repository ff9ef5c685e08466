// The 45 kinds that grow and live on the farm: five for each plot.

export const UnitKindGrid = [
  ['eggplant', 'flamingo', 'corn', 'cabbage', 'coconut'],
  ['carrot', 'zebra', 'snowman', 'pineapple', 'watermelon'],
  ['strawberry', 'turnip', 'seal', 'onion', 'apple'],
  ['pumpkin', 'unicorn', 'tomato', 'crocodile', 'lemon'],
  ['sunflower', 'cotton', 'duck', 'grapes', 'orange'],
  ['pig', 'elk', 'panda', 'maize', 'mushroom'],
  ['cow', 'horse', 'camel', 'raspberry', 'rose'],
  ['donkey', 'turtle', 'octopus', 'flytrap', 'giraffe'],
  ['sheep', 'hare', 'hen', 'cactus', 'butterfly'],
] as const;

export type UnitKind = (typeof UnitKindGrid)[number][number];

/** The collection has a sixth card in each row, which no kind belongs to. */
export const CARDS_IN_ROW = 6;

/** How rare the cards of each plot are. */
export const RARITIES = [
  'common',
  'common',
  'common',
  'uncommon',
  'uncommon',
  'uncommon',
  'rare',
  'rare',
  'legendary',
] as const;

export type Rarity = (typeof RARITIES)[number];
