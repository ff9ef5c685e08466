// Opens the social network that the page's address names, if it names one.
import { isSocial } from './rules/platform.ts';
import { system } from './services/system.ts';

export const network = isSocial(system.platform)
  ? async () => (await import('./social/enter.ts')).enter()
  : undefined;
