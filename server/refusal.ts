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

export const noSuchWord = () => new Refusal(404, { zh: '找不到这个单词', en: 'We can’t find this word' });
export const noSuchBook = () =>
  new Refusal(404, { zh: '找不到这本词书', en: 'We can’t find this word book' });
export const notInBook = () =>
  new Refusal(404, { zh: '词书里没有这个单词', en: 'This word isn’t in the book' });
