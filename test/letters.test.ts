// In each of the farm's languages, every letter that its texts hold is drawn by the farm's own fonts.
import { readFileSync } from 'node:fs';
import opentype from 'opentype.js';
import type { Browser, CDPSession, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { LanguageManager } from '../app/farm/texts/language-manager.ts';
import { languages } from '../app/farm/texts/languages.ts';
import { launch } from './player.ts';

let browser: Browser;
let page: Page;
let devtools: CDPSession;
beforeAll(async () => {
  browser = await launch(inject('browser'));
  page = await browser.newPage();
  devtools = await page.context().newCDPSession(page);
  const style = readFileSync('app/farm/page.css', 'utf8').replaceAll(/@fontsource[^"]+/g, (file) =>
    inlined(readFileSync(`node_modules/${file}`)),
  );
  await page.setContent(`<style>${style}</style><p style="font: 20px dragu, witness"></p>`);
  await devtools.send('DOM.enable');
  await devtools.send('CSS.enable');
});
afterAll(() => browser.close());

test.each(Object.keys(languages))('%s', async (code) => {
  const language = new LanguageManager();
  await language.changeLanguageByCode(code);
  const { words, letters } = language.speech;
  const fonts = {
    dragu: letters && inlined(readFileSync(`generated/farm/${letters}`)),
    witness: witness(words),
  };
  await page.evaluate(
    async ([text, files]) => {
      document.fonts.clear();
      for (const [family, file] of Object.entries(files))
        if (file) document.fonts.add(new FontFace(family, `url(${file})`));
      document.querySelector('p')!.textContent = text;
      await Promise.all(Object.keys(files).map((family) => document.fonts.load(`20px ${family}`, text)));
      // The browser names the fonts of painted text only.
      for (const _ of [1, 2]) await new Promise(requestAnimationFrame);
    },
    [words, fonts] as const,
  );
  const { root } = await devtools.send('DOM.getDocument');
  const { nodeId } = await devtools.send('DOM.querySelector', { nodeId: root.nodeId, selector: 'p' });
  const used = await devtools.send('CSS.getPlatformFontsForNode', { nodeId });
  const families = used.fonts.map(({ familyName }) => familyName.split(' ')[0]);
  expect(families).toContain('Nunito');
  expect(families).not.toContain('Witness');
});

const inlined = (font: Buffer) => `data:font/woff2;base64,${font.toString('base64')}`;

/** Makes a font with all these letters. It comes last in the list, so it paints only what the others lack. */
function witness(words: string): string {
  const { Font, Glyph, Path } = opentype;
  const glyph = (name: string, unicode: number) =>
    new Glyph({ name, unicode, advanceWidth: 9, path: new Path() });
  const letters = [...new Set(words)].map((letter) => glyph(letter, letter.codePointAt(0)!));
  const font = new Font({
    familyName: 'Witness',
    styleName: 'Regular',
    unitsPerEm: 1000,
    ascender: 800,
    descender: -200,
    glyphs: [glyph('.notdef', 0), ...letters],
  });
  return inlined(Buffer.from(font.toArrayBuffer()));
}
