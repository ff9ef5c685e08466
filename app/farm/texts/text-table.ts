// The form of every language's texts, which English gives: a language that lacks a text doesn't compile.
import type { texts as english } from './en.ts';
import type { KindNames } from './kind-names.ts';

/** Three Russian sentences have another word order than the English ones, and so other pieces. */
interface RussianOrder {
  automation: readonly [string, KindNames];
  multiplyUnit: readonly [string, KindNames, string, string];
  upgradeSeed: readonly [string, string];
}

type Translated<Text> = Text extends string
  ? string
  : {
      readonly [Key in keyof Text]:
        | Translated<Text[Key]>
        | (Key extends keyof RussianOrder ? RussianOrder[Key] : never);
    };

export type TextTable = Translated<typeof english>;
