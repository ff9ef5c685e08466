// Starts `worker.ts` in a thread, since threads don't inherit the TypeScript loader of their process.
import { register } from 'tsx/esm/api';

register();
await import('./worker.ts');
