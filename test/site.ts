// Serves the built app to the page tests.
import { preview } from 'vite';
import type { TestProject } from 'vitest/node';
import { findWebKit, needBrowser } from './browser.ts';
import { firstScripts } from './webkit.ts';

declare module 'vitest' {
  export interface ProvidedContext {
    site: string;
    browser: string;
  }
}

export default async function serve(project: TestProject) {
  const isWebKit = project.name === 'webkit';
  const browser = isWebKit ? findWebKit() : needBrowser();
  const server = await preview({
    preview: { port: 0, host: '127.0.0.1' },
    logLevel: 'warn',
    plugins: isWebKit ? [firstScripts] : [],
  });
  project.provide('site', server.resolvedUrls?.local[0] ?? '');
  project.provide('browser', browser);
  return () => server.close();
}
