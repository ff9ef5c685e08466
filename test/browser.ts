// Finds the browsers that play the page tests, or installs them where that is possible.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const ON_A_MAC = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];

function findBrowser(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const places = [
    process.env.CHROME_PATH ?? '',
    ...folders.flatMap((folder) => NAMES.map((name) => join(folder, name))),
    ...ON_A_MAC,
  ];
  return places.find((place) => place && existsSync(place));
}

/** Returns the path of a browser. Where none is found, installs Chromium with apt-get, if that is allowed. */
export function needBrowser(): string {
  const found = findBrowser();
  if (found) return found;
  install('Chromium', 'chromium');
  const installed = findBrowser();
  if (!installed)
    throw new Error('The page tests need Chromium or Chrome: install one, or set CHROME_PATH to it.');
  return installed;
}

/**
 * Returns the command of WebKit's driver, or nothing where it is missing: its tests are then skipped. CI installs it, and
 * fails without it.
 */
export function findWebKit(): string {
  const isHere = () => works('WebKitWebDriver', '--help') && works('Xvfb', '-help');
  if (process.env.CI && !isHere()) install('WebKit', '--no-install-recommends', 'webkit2gtk-driver', 'xvfb');
  if (isHere()) return 'WebKitWebDriver';
  const missing = 'No WebKit found: its tests need the packages webkit2gtk-driver and xvfb.';
  if (process.env.CI) throw new Error(missing);
  console.log(missing);
  return '';
}

function install(browser: string, ...packages: string[]): void {
  const apt = aptGet();
  if (!apt) return;
  console.log(`No ${browser} found: installing one with apt-get…`);
  const [command, ...rest] = apt;
  execFileSync(command!, [...rest, 'update', '-qq'], { stdio: 'inherit' });
  execFileSync(command!, [...rest, 'install', '-y', '-qq', ...packages], {
    stdio: 'inherit',
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });
}

const works = (command: string, ...rest: string[]): boolean =>
  spawnSync(command, rest, { stdio: 'ignore' }).status === 0;

function aptGet(): string[] | undefined {
  if (!works('apt-get', '--version')) return undefined;
  if (process.getuid?.() === 0) return ['apt-get'];
  return works('sudo', '-n', 'true') ? ['sudo', '-n', 'apt-get'] : undefined;
}
