// The match-3's record in the store.
import { recordUnder } from '../kit/page/records.ts';
import { count } from '../kit/rules/shape.ts';
import { platform } from './editions.ts';
import { isOn, NEW_RECORD } from './rules/story/player-record.ts';

const { resources, settings } = NEW_RECORD;
/** A new player's record in the other editions: fewer coins and, on Yandex Games, no music. */
const ELSEWHERE = {
  ...NEW_RECORD,
  resources: { ...resources, money: count(30_000) },
  settings: { ...settings, music: isOn(platform === 'YA' ? 0 : 1) },
};

export const dataBD_02 = recordUnder('dataBD_02', platform === 'SP' ? NEW_RECORD : ELSEWHERE);
