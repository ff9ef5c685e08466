// Builds the app and serves it to the page tests: they always play today's code.
import { execSync } from 'node:child_process';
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
  // Both engines play the same build.
  if (!process.env.SITE_IS_BUILT) {
    build();
    project.onTestsRerun(build);
    process.env.SITE_IS_BUILT = 'yes';
  }
  const server = await preview({
    preview: { port: 0, host: '127.0.0.1' },
    logLevel: 'warn',
    plugins: isWebKit ? [firstScripts] : [],
  });
  project.provide('site', server.resolvedUrls?.local[0] ?? '');
  project.provide('browser', browser);
  return () => server.close();
}

function build(): void {
  const env = { ...process.env, NODE_ENV: 'production' }; // the tests' own would build a developer's edition
  execSync('npm run build -- --logLevel warn', { env, stdio: 'inherit' });
}
