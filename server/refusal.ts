import type { Bilingual } from '../src/data/wordFile';

/** An answer that is not what was asked for. What a learner may read of it comes in both languages. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    readonly text: string | Bilingual,
    readonly errorCode?: string,
  ) {
    super(typeof text === 'string' ? text : text.en);
  }
}
