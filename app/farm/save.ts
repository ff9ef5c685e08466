// The farm's one record in the store. The hub and the brain-teaser write into it, too.
import { recordUnder } from '../kit/page/records.ts';
import { FARM } from './rules/record.ts';

export const data = recordUnder('data', { game: FARM, version: 0 });
