import { bilingualTexts } from '../../src/dictionary/bilingualTexts';

const LETTER = /[\p{Script=Latin}\d]/u;
/** It is drawn over whatever stands before it, or out of the page. */
const LONE_MARK = /(?<![\p{L}\p{M}\p{P}\p{S}])\p{M}/u;
const CHINESE_SENTENCE = /\p{Script=Han}{5}|[，。；：？！、]/u;

/** What is wrong with an English text, if anything. A single Chinese character may be what the text is about. */
export function englishFault(english: string, language: string): string | null {
  if (!LETTER.test(english)) return 'holds no English';
  if (LONE_MARK.test(english)) return 'has a mark without a letter or ◌ under it';
  const quotesSuchTexts = language === 'ja' || language === 'yue';
  return !quotesSuchTexts && CHINESE_SENTENCE.test(english) ? 'still holds Chinese' : null;
}

/** The Chinese texts that have more than one English text, with these. */
export function ambiguousTexts(files: unknown[]): Map<string, string[]> {
  const english = new Map<string, Set<string>>();
  for (const file of files) {
    for (const [, { zh = '', en = '' }] of bilingualTexts(file)) {
      english.set(zh, (english.get(zh) ?? new Set()).add(en));
    }
  }
  return new Map([...english].filter(([, texts]) => texts.size > 1).map(([zh, texts]) => [zh, [...texts]]));
}
