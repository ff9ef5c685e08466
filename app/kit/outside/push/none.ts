// No push service: nobody is asked, nothing is sent.
import type { Push } from './push.ts';

export const noPush: Push = { register() {}, sendTag() {} };
