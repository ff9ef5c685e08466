// The page that names everybody whose work ships with the app.
import { existsSync, readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import { artNotices, type Notice } from './art/kit/sources.ts';
import { soundNotices } from './sound/kit/notices.ts';

/** A notice on the page. Packages of code and sounds tell less about themselves than those of pictures. */
type Entry = Pick<Notice, 'title' | 'authors' | 'licence'> & Partial<Notice>;

/** Writes notices.html beside the app's pages. */
export const noticesPage: Plugin = {
  name: 'notices-page',
  apply: 'build',
  generateBundle() {
    this.emitFile({ type: 'asset', fileName: 'notices.html', source: pageOf(allNotices()) });
  },
};

const allNotices = (): Entry[] => [...codeNotices(), ...artNotices(), ...soundNotices()];

function codeNotices(): Entry[] {
  const { dependencies } = readPackage('.') as { dependencies: Record<string, string> };
  return Object.keys(dependencies)
    .filter((name) => !name.startsWith('@fontsource/'))
    .map((name) => {
      const folder = `node_modules/${name}`;
      const { author, license = '', homepage } = readPackage(folder) as PackageFile;
      const text = ['LICENSE', 'LICENSE.md', 'LICENSE.txt']
        .map((file) => `${folder}/${file}`)
        .find(existsSync);
      return {
        title: name,
        authors: typeof author === 'string' ? author : (author?.name ?? ''),
        licence: license,
        address: homepage,
        licenceText: text && readFileSync(text, 'utf8'),
      };
    });
}

interface PackageFile {
  author?: string | { name: string };
  license?: string;
  homepage?: string;
}

const readPackage = (folder: string): unknown => JSON.parse(readFileSync(`${folder}/package.json`, 'utf8'));

const escaped = (text: string): string =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('"', '&quot;');

const linked = (text: string, address?: string): string =>
  address ? `<a href="${escaped(address)}">${escaped(text)}</a>` : escaped(text);

const pageOf = (notices: Entry[]): string => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Pelkora: thanks to</title>
<style>
body { max-width: 42rem; margin: auto; padding: 1rem; font: 1rem/1.5 sans-serif; color: #3b2148; background: #fff6e2 }
pre { white-space: pre-wrap; font-size: .75rem }
</style>
</head>
<body>
<h1>Thanks to</h1>
${notices.map(entryOf).join('\n')}
</body>
</html>
`;

const entryOf = ({
  title,
  authors,
  address,
  licence,
  licenceAddress,
  licenceText,
  changes,
}: Entry): string => `<section>
<h2>${linked(title, address)}</h2>
<p>${escaped(authors)}${authors && '. '}${linked(licence, licenceAddress)}.${changes ? ` ${escaped(changes)}` : ''}</p>
${licenceText ? `<details><summary>${escaped(licence)}</summary><pre>${escaped(licenceText)}</pre></details>` : ''}
</section>`;
