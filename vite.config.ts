// Builds every page of app/ into dist/: a folder with an index.html is a page.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { defineConfig, type Plugin } from 'vite';
import { browsers } from './browsers.ts';
import { engine, engineSwitches } from './engine.ts';
import { noticesPage } from './notices.ts';
import { release } from './release.ts';

const folders = readdirSync('app').filter((folder) => existsSync(`app/${folder}/index.html`));
const pages = ['index.html', ...folders.map((folder) => `${folder}/index.html`)];

/** Head tags that all pages share: a game fills the screen, and fingers can't zoom it. */
const sharedHead: Plugin = {
  name: 'shared-head',
  transformIndexHtml: () => [
    { tag: 'meta', attrs: { charset: 'utf-8' } },
    {
      tag: 'meta',
      attrs: {
        name: 'viewport',
        content:
          'width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=1, user-scalable=no, viewport-fit=cover',
      },
    },
    { tag: 'link', attrs: { rel: 'icon', href: 'data:,' } },
    // Safari starts a page's modules before its style sheets have come, and then knows none of their fonts. It waits for
    // them before a plain script, and modules come after that.
    { tag: 'script', children: '/* after the style sheets */', injectTo: 'body' },
  ],
};

/** Puts a stand-in for the ad service's plugin into pages while we develop; what ships never has it. */
const adStandIn: Plugin = {
  name: 'ad-stand-in',
  apply: 'serve',
  transformIndexHtml: () => [
    { tag: 'script', children: readFileSync('test/ad-stand-in.js', 'utf8'), injectTo: 'head-prepend' },
  ],
};

export default defineConfig({
  root: 'app',
  base: './',
  publicDir: '../generated',
  appType: 'mpa',
  plugins: [engine, release(['hub', ...folders]), browsers, sharedHead, adStandIn, noticesPage],
  build: {
    outDir: '../dist',
    emptyOutDir: true,
    chunkSizeWarningLimit: 2000,
    rolldownOptions: {
      transform: engineSwitches,
      input: pages.map((page) => resolve('app', page)),
      output: { codeSplitting: { groups: [{ name: 'engine', test: /node_modules[\\/]phaser/ }] } },
    },
  },
  optimizeDeps: { rolldownOptions: { plugins: [engine], transform: engineSwitches } },
  server: { host: true, port: Number(process.env.PORT ?? 5173) },
});
