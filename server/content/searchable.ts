/** What a plain keyboard gives in place of a letter. */
const PLAIN: Record<string, string> = { đ: 'd', ß: 'ss', œ: 'oe', æ: 'ae' };
const KATAKANA_TO_HIRAGANA = 0x60;
const plain = (letter: string): string =>
  PLAIN[letter] ?? String.fromCharCode(letter.charCodeAt(0) - KATAKANA_TO_HIRAGANA);

/** Accents of Latin and Cyrillic letters are often left out in a search; marks of other scripts are letters. */
export const searchable = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .normalize('NFC')
    .toLowerCase()
    .replace(/[đßœæ\u30a1-\u30f6]/g, plain)
    .trim();
