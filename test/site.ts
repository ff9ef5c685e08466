// Serves the built app to the page tests.
import { preview } from 'vite';
import type { TestProject } from 'vitest/node';
import { findWebKit, needBrowser } from './browser.ts';

declare module 'vitest' {
  export interface ProvidedContext {
    site: string;
    browser: string;
  }
}

export default async function serve(project: TestProject) {
  const browser = project.name === 'webkit' ? findWebKit() : needBrowser();
  const server = await preview({ preview: { port: 0, host: '127.0.0.1' }, logLevel: 'warn' });
  project.provide('site', server.resolvedUrls?.local[0] ?? '');
  project.provide('browser', browser);
  return () => server.close();
}
