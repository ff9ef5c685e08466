// Texts that stand beside drawn words. Those exist only in Russian and English, and so do these.
const en = {
  /** The frame of `plTitle` with the game's name. */
  title: '0',
  /** Ending of the keys of pictures with drawn words. */
  drawn: '',
  /** At the top of the last map. */
  mapPraise: (iq: number) => `Your IQ is only ${iq}! Get smarter!\nSolve puzzles!`,
  chestsOpen: 'Open chests after each level!',
  chestsCollect: 'Collect the entire collection!',
  chestsCat: 'Well done! Gather the whole collection!',
  chestsPet: 'Well done! Gather the whole collection!',
  chestsNext: 'PLAY NEXT',
};

export type Signs = typeof en;

const ru: Signs = {
  title: '1',
  drawn: '_ru',
  mapPraise: (iq) => `Твой IQ всего ${iq}! Стань умнее!\nРешай головоломки!`,
  chestsOpen: 'Открывай сундуки после каждого уровня!',
  chestsCollect: 'Собери всю коллекцию!',
  chestsCat: 'Супер! У тебя отлично получается!',
  chestsPet: 'Молодец! Собери всю коллекцию!',
  chestsNext: 'ИГРАТЬ ДАЛЬШЕ',
};

export const SIGNS = { en, ru, be: ru, uk: ru };
