// One of the processes that draw for the studio.
import { carryOut, type Order } from './easel.ts';

export interface Answer {
  fault?: string;
}

/** If the studio has been stopped meanwhile, nobody hears it. */
const answer = (words: Answer) => process.send!(words, () => {});

process.on('message', (order: Order) =>
  carryOut(order).then(
    () => answer({}),
    (error) => answer({ fault: error instanceof Error ? error.stack! : String(error) }),
  ),
);
