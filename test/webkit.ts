// Opens pages in WebKit, the engine of every iPhone, through its driver. `launchWebKit` returns as much of Playwright's
// browser as the first taps on each page need: they are written once, and played in both engines.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import type { Browser, BrowserContextOptions } from 'playwright-core';
import type { Plugin } from 'vite';

/** Sounds wait for a touch, as on a phone. */
const WINDOW = ['--automation', '--full-screen', '--media-playback-requires-user-gesture=true'];

/** Longest wait for something in the page, in milliseconds. */
const TIMEOUT = 30_000;

/** Keeps the page's errors until the next look at it. */
const COMPLAINTS = `window.complaints = [];
  console.error = (...words) => complaints.push(words.join(' '));
  addEventListener('error', ({ message }) => complaints.push(message));
  addEventListener('unhandledrejection', ({ reason }) => complaints.push(String(reason)));`;

/** The driver runs no script before the page's own, so the site's pages begin with those that the window has stored. */
export const firstScripts: Plugin = {
  name: 'first-scripts',
  configurePreviewServer({ middlewares }) {
    middlewares.use(({ url = '' }, response, next) => {
      // As on a slow line, the style sheets come last.
      if (url.endsWith('.css')) return void setTimeout(next, 300);
      const file = url.replace(/[?].*/, '').replace(/[/]$/, '/index.html');
      if (!file.endsWith('index.html')) return next();
      const page = readFileSync(`dist${file}`, 'utf8');
      response.setHeader('content-type', 'text/html');
      response.end(page.replace('<head>', '<head><script>eval(sessionStorage.first)</script>'));
    });
  },
};

/** Starts a screen that nobody sees, and a driver, which opens one window at a time on it. */
export async function launchWebKit(): Promise<Browser> {
  // Without `-noreset`, the screen would be gone for a moment after each window.
  const screen = spawn('Xvfb', ['-displayfd', '1', '-noreset'], { stdio: ['ignore', 'pipe', 'ignore'] });
  const [told] = await once(screen.stdout, 'data');
  const display = Number(told);
  const port = 24_000 + display;
  // A window that a failed test has left open makes way for the next one.
  const driver = spawn('WebKitWebDriver', [`--port=${port}`, '--replace-on-new-session'], {
    env: { ...process.env, DISPLAY: `:${display}` },
    stdio: 'ignore',
  });

  const ask: Ask = async (method, path, body) => {
    const answer = await fetch(`http://127.0.0.1:${port}${path}`, { method, body: JSON.stringify(body) });
    const { value } = await answer.json();
    if (value?.error) throw new Error(`${value.error}: ${value.message}`);
    return value;
  };
  while (!(await ask('GET', '/status').catch(() => null))) await pause(50);

  const browser = {
    newContext: (phone: BrowserContextOptions) => openWindow(ask, phone),
    close() {
      driver.kill();
      screen.kill();
    },
  };
  return browser as unknown as Browser;
}

type Ask = <Answer>(method: string, path: string, body?: object) => Promise<Answer>;

type Script = string | ((given: never) => unknown);

const written = (script: Script, given?: unknown): string =>
  typeof script === 'string' ? script : `(${script})(${JSON.stringify(given)})`;

async function openWindow(ask: Ask, { viewport, locale }: BrowserContextOptions) {
  const capabilities = { alwaysMatch: { 'webkitgtk:browserOptions': { args: WINDOW } } };
  const { sessionId } = await ask<{ sessionId: string }>('POST', '/session', { capabilities });
  const say = <Answer>(command: string, body: object) =>
    ask<Answer>('POST', `/session/${sessionId}/${command}`, body);
  await say('window/rect', { x: 0, y: 0, ...viewport });

  let hear = (_complaint: string) => {};
  async function evaluate(script: Script, given?: unknown) {
    const [result, complaints] = await say<[unknown, string[]]>('execute/sync', {
      script: 'return (async () => [await eval(arguments[0]), window.complaints?.splice(0) ?? []])()',
      args: [written(script, given)],
    });
    complaints.forEach(hear);
    return result;
  }

  const first = [COMPLAINTS, `Object.defineProperty(navigator, 'language', { value: '${locale}' })`];
  const page = {
    evaluate,
    waitForTimeout: pause,
    on(event: string, listener: typeof hear) {
      if (event === 'pageerror') hear = listener;
    },
    async addInitScript(script: Script, given?: unknown) {
      first.push(written(script, given));
    },
    async goto(address: string) {
      await say('url', { url: new URL('/notices.html', address).href });
      await evaluate((scripts) => sessionStorage.setItem('first', scripts), first.join(';\n'));
      await say('url', { url: address });
    },
    async waitForFunction(script: Script, given?: unknown) {
      for (const end = Date.now() + TIMEOUT; Date.now() < end; await pause(20)) {
        const found = await evaluate(script, given);
        if (found) return { jsonValue: async () => found };
      }
      throw new Error(`Waited in vain for ${JSON.stringify(given) ?? script}`);
    },
  };
  return {
    newPage: async () => page,
    newCDPSession: async () => ({ send: (_: string, touch: Touch) => say('actions', asMouse(touch)) }),
    close: () => ask('DELETE', `/session/${sessionId}`),
  };
}

interface Touch {
  type: string;
  touchPoints: { x: number; y: number }[];
}

/** What a mouse does in place of a finger: the driver has none. */
function asMouse({ type, touchPoints: [spot] }: Touch): object {
  const move = spot && { type: 'pointerMove', x: Math.round(spot.x), y: Math.round(spot.y), duration: 0 };
  const press = type !== 'touchMove' && {
    type: type === 'touchStart' ? 'pointerDown' : 'pointerUp',
    button: 0,
  };
  return { actions: [{ type: 'pointer', id: 'mouse', actions: [move, press].filter(Boolean) }] };
}
