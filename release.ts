// Names everything that the site loads by its content, as its scripts are: so a browser that keeps files never mixes
// those of two releases. Code and `generated/` have only the plain names; each page brings a list of the built ones.
import { createHash } from 'node:crypto';
import { copyFileSync, existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { posix } from 'node:path';
import { normalizePath, type Plugin } from 'vite';
import { reload } from './app/kit/outside/release.ts';
import { headScript } from './browsers.ts';

const { dirname, join, parse, relative } = posix;

/** Files of `generated/`, each with its name in `dist/`: "hub/bar-0.webp" is "assets/bar-0-f07pt-pO.webp". */
const builtNames: Record<string, string> = {};
/** Lists that the build itself writes, by their plain names. */
const lists: Record<string, string> = {};

/** `pages` names the folders in which `generated/` has their pictures and sounds. */
export const release = (pages: readonly string[]): Plugin => ({
  name: 'release',
  apply: 'build',
  config: () => ({
    build: { copyPublicDir: false },
    experimental: {
      // Only pictures in style sheets come here as "public" files.
      renderBuiltUrl(file, { type, hostType, hostId }) {
        if (type !== 'public') return undefined;
        return relative(hostType === 'css' ? 'assets' : dirname(hostId), builtNames[join('.', file)]!);
      },
    },
  }),
  buildStart() {
    const paths = readdirSync('generated', { recursive: true, encoding: 'utf8' }).map(normalizePath).sort();
    for (const file of paths.filter((path) => parse(path).ext)) {
      builtNames[file] = nameFor(file, readFileSync(`generated/${file}`));
    }
    for (const folder of pages) {
      const sounds = listIn(`${folder}/sounds.json`);
      const builtName = (sound: string) => relative(folder, builtNames[`${folder}/${sound}`]!);
      lists[`${folder}/pictures.json`] = listIn(`${folder}/pictures.json`);
      lists[`${folder}/sounds.json`] = sounds.replace(/[^"]+\.mp3/g, builtName);
      lists[`${folder}/loose.json`] = JSON.stringify(namesFor(folder, isLoose));
    }
    for (const [file, text] of Object.entries(lists)) builtNames[file] = nameFor(file, text);
  },
  async transformIndexHtml(_, { path }) {
    const names = namesFor(dirname(path).slice(1) || 'hub', (file) => !isLoose(file) && !isSound(file));
    return [
      {
        tag: 'script',
        attrs: { type: 'application/json', id: 'built-names' },
        children: JSON.stringify(names),
      },
      await headScript(`(${watchScripts})(${reload})`),
    ];
  },
  generateBundle() {
    // Without a page of this name, some hosts answer for a missing file with the site's first page: then pages of the last
    // release would never learn that their files are gone.
    const source = readFileSync('app/kit/page/not-found.html', 'utf8');
    this.emitFile({ type: 'asset', fileName: '404.html', source });
  },
  writeBundle({ dir }) {
    for (const [file, name] of Object.entries(builtNames)) {
      if (file in lists) writeFileSync(`${dir}/${name}`, lists[file]!);
      else copyFileSync(`generated/${file}`, `${dir}/${name}`);
    }
  },
});

/**
 * Reads a list, which is empty for a page without pictures or sounds. The page asks for it all the same, and an iPhone
 * answers for a missing file as if the connection were down.
 */
const listIn = (file: string): string =>
  existsSync(`generated/${file}`) ? readFileSync(`generated/${file}`, 'utf8') : '{}';

/** Pictures that belong to no sheet: hundreds, so pages learn their names only when they need one. */
const isLoose = (file: string): boolean => file.endsWith('.jpg');
const isSound = (file: string): boolean => file.endsWith('.mp3');

function nameFor(file: string, content: Buffer | string): string {
  const { name, ext } = parse(file);
  const hash = createHash('sha256').update(content).digest('base64url').slice(0, 8);
  return `assets/${name}-${hash}${ext}`;
}

/** The built names of a page's files by the plain ones, both as the page sees them. */
function namesFor(folder: string, isWanted: (file: string) => boolean): Record<string, string> {
  const page = folder === 'hub' ? '' : folder;
  const files = Object.entries(builtNames).filter(
    ([file]) => file.startsWith(`${folder}/`) && isWanted(file),
  );
  return Object.fromEntries(files.map((names) => names.map((name) => relative(page, name))));
}

/** Runs in each page before its scripts. If one of them is gone, the browser has kept the page of an older release. */
function watchScripts(onMissing: typeof reload): void {
  const look = ({ target }: Event) => {
    const { src, href } = target as HTMLScriptElement & HTMLLinkElement;
    // Once the game runs, the page itself chooses the moment.
    if ((window as { game?: object }).game || !/[/]assets[/]/.test(src || href)) return;
    const learn = ({ status }: Response) => void (status === 404 && onMissing());
    fetch(src || href, { cache: 'no-cache' }).then(learn, () => {});
  };
  addEventListener('error', look, true);
}
