// The release that this page belongs to: the names of its files, and the way to a newer release once they are gone.
import { settleWithTimeout, withTimeout } from './timeout.ts';

/**
 * Names that the build has given to files, by the plain ones that code knows. Each built page brings them; while we
 * develop there are none.
 */
export const builtNames = namesIn(globalThis.document);

function namesIn(page?: Document): Record<string, string> {
  return JSON.parse(page?.getElementById('built-names')?.textContent ?? '{}');
}

/** Fetches the names that files have in the site's newest release. Fails when the connection does. */
export async function newestNames(): Promise<Record<string, string>> {
  const page = await withTimeout('The site', fetch(location.href, { cache: 'reload' }));
  return namesIn(new DOMParser().parseFromString(await page.text(), 'text/html'));
}

export const builtName = (file: string): string => builtNames[file] ?? file;

/** The folder of all files that the build has named. */
const BUILT = /(^|\/)assets\/[^/]+$/;

/** True once a file of this release was gone. */
let isOutdated = false;
/** Ends when it is known why an `import()` has failed, or when the connection leaves that open. */
let inquiry: Promise<unknown> = Promise.resolve();

/** Call this when the server doesn't have a file. Files that the build hasn't named were never there. */
export function reportMissing(file: string): void {
  isOutdated ||= BUILT.test(file);
}

// A failed `import()` doesn't tell whether its script is gone. But a script's name changes with those that it imports:
// a release without that script lacks the page's first one, too.
globalThis.addEventListener?.('vite:preloadError', () => {
  const { src } = document.querySelector<HTMLScriptElement>('script[type=module]')!;
  const learn = ({ status }: Response) => status === 404 && reportMissing(src);
  inquiry = settleWithTimeout(fetch(src, { cache: 'no-cache' }).then(learn));
});

/** Opens the page anew if the site has a newer release. Call this only when all that the player has won is stored. */
export async function reloadIfOutdated(): Promise<void> {
  await inquiry;
  if (isOutdated) await reload();
}

/**
 * Opens the page anew if the server still has it: at most once in five minutes, and never where that can't be noted.
 * Ends only if the page stays. Each page also has this function in its head, for the case that its scripts are gone:
 * so it uses nothing else of this file.
 */
export async function reload(): Promise<void> {
  const { pathname, href } = location;
  try {
    if (Date.now() - Number(sessionStorage.getItem(pathname)) < 300_000) return;
    const late = new Promise<Response>((_, fail) => setTimeout(fail, 3000));
    const { ok } = await Promise.race([fetch(href, { cache: 'reload' }), late]);
    if (!ok) return;
    sessionStorage.setItem(pathname, String(Date.now()));
  } catch {
    return;
  }
  location.reload();
  await new Promise(() => {});
}
