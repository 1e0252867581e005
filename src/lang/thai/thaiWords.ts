import { isMarkAt } from '../scripts';
import { indexOfTerms, NO_TERMS, type WordIndex, wordAt, wordIndex } from '../wordIndex';

const THAI_CORE_WORDS = `ฉัน คุณ เขา เรา นี้ นั้น ที่ และ หรือ แต่ ไม่ ได้ จะ ต้อง ต้องการ มี เป็น ใน ของ กับ จาก ไป มา แล้ว
  ครับ ค่ะ ไหม`.split(/\s+/);

let lexicon: WordIndex = wordIndex(THAI_CORE_WORDS);
let loading: Promise<void> | null = null;

/** Until the word list is there, and if it never comes, the core words serve. */
export function loadThaiLexicon(): Promise<void> {
  loading ??= Promise.all([
    import('../../data/th/everydayWords.json'),
    import('../../data/th/words.json'),
  ]).then(
    ([{ default: everyday }, { default: others }]) => {
      lexicon = wordIndex([...THAI_CORE_WORDS, ...everyday.map(({ word }) => word), ...others]);
    },
    () => {},
  );
  return loading;
}

const isThai = (text: string, at: number): boolean => {
  const code = text.charCodeAt(at);
  return code >= 0x0e00 && code <= 0x0e7f;
};

/** The longest word of the list at each place; what stands between two words is a piece of its own. */
export function segmentThaiFallback(text: string, knownTerms: readonly string[] = NO_TERMS): string[] {
  void loadThaiLexicon();
  const terms = indexOfTerms(knownTerms);
  const lengthAt = (at: number) =>
    Math.max(wordAt(lexicon, text, at)?.length ?? 0, wordAt(terms, text, at)?.length ?? 0);

  const pieces: string[] = [];
  for (let at = 0; at < text.length; ) {
    if (!isThai(text, at)) {
      at += 1;
      continue;
    }
    let end = at + lengthAt(at);
    if (end === at) {
      do end += 1;
      while (isMarkAt(text, end) || (isThai(text, end) && lengthAt(end) === 0));
    }
    pieces.push(text.slice(at, end));
    at = end;
  }
  return pieces;
}
