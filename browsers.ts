// The browsers that the app runs in. The build translates all scripts and styles for the oldest of them; whoever has
// an older one reads so.
import { readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { type HtmlTagDescriptor, type Plugin, transformWithOxc } from 'vite';
import { receiveOldBrowser } from './app/kit/page/old-browsers.ts';

/** The README names them too, and `capacitor.config.json` the version of Android's web view. */
const OLDEST = ['chrome80', 'safari15', 'firefox78'];

const PAGE = 'old-browser.html';

export const browsers: Plugin = {
  name: 'browsers',
  apply: 'build',
  config: () => ({ build: { target: OLDEST } }),
  async transformIndexHtml(_, { path }) {
    const page = posix.relative(posix.dirname(path), `/${PAGE}`);
    return [await headScript(`(${receiveOldBrowser})('${page}')`)];
  },
  generateBundle() {
    const picture = readFileSync('app/kit/page/easel.svg', 'base64');
    const source = readFileSync(`app/kit/page/${PAGE}`, 'utf8');
    this.emitFile({
      type: 'asset',
      fileName: PAGE,
      source: source.replace('easel.svg', `data:image/svg+xml;base64,${picture}`),
    });
  },
};

/** A script for the head of each page. Vite translates only those in files of their own. */
export async function headScript(script: string): Promise<HtmlTagDescriptor> {
  const { code } = await transformWithOxc(script, 'head.js', { target: OLDEST });
  return { tag: 'script', children: code };
}
