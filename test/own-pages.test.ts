// The pages of the phone app don't load code for social networks.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { expect, test } from 'vitest';

const PAGES = ['', ...readdirSync('dist')]
  .map((folder) => join('dist', folder, 'index.html'))
  .filter((page) => existsSync(page));

/** Lists a page's scripts and everything that they import statically. */
function scriptsOf(file: string, known = new Set<string>()): Set<string> {
  const links = readFileSync(file, 'utf8').matchAll(/(?:src=|href=|from|import)\s*["']([^"']+\.js)["']/g);
  for (const [, link] of links) {
    const script = join(dirname(file), link!);
    if (known.has(script) || !existsSync(script)) continue;
    known.add(script);
    scriptsOf(script, known);
  }
  return known;
}

/** `isWebView` is a call of VK's bridge. The brain-teaser's own page asks that bridge for an invitation, no more. */
const KITS = /FAPI|OKSDK|isWebView|admanInit|SocialVk|FBInstant|YaGames|PokiSDK|gdsdk/;
const speaksToKits = (script: string) => KITS.test(readFileSync(script, 'utf8'));

test('the build has scripts that speak to social networks', () => {
  const scripts = readdirSync('dist/assets').filter((file) => file.endsWith('.js'));
  expect(scripts.filter((script) => speaksToKits(join('dist/assets', script))).length).toBeGreaterThan(5);
});

test.each(PAGES)('%s loads no script for social networks by itself', (page) => {
  const scripts = [...scriptsOf(page)];
  expect(scripts.length).toBeGreaterThan(5);
  expect(scripts.filter(speaksToKits)).toEqual([]);
});
