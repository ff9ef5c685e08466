// Worker threads do not inherit the TypeScript loader, so this one file is plain JavaScript.
import { register } from 'tsx/esm/api';

register();
await import('./level-worker.ts');
