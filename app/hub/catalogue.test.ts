// What a new game needs beside its folder in `app/`: a card on the menu, and its name in the rules about imports.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { CATALOGUE } from './catalogue.ts';

const games = readdirSync('app').filter((folder) => existsSync(`app/${folder}/index.html`));

test('each game has a card, and each card opens a game that exists', () => {
  const opened = CATALOGUE.flatMap(({ opens }) => ('page' in opens ? [opens.page] : []));
  expect(opened.sort(), 'Give each game of `app/` a card in `CATALOGUE`, and no other').toEqual(games.sort());
});

test('no page may import another', () => {
  const patterns = readFileSync('biome.json', 'utf8').matchAll(/\*\*\/\{([^}]*\bhub\b[^}]*)\}/g);
  const named = [...patterns].map(([, pages]) => pages!.split(',').sort().join());
  const all = [...games, 'hub'].sort().join();
  expect([...new Set(named)], 'Write all pages into each of the patterns in `biome.json`').toEqual([all]);
});
