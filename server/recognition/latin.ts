import { characterReader } from './characters';
import type { Reader } from './guess';

const PLAIN = 'ABDEFGHIJLMNQRTYabcdefghijklmnopqrstuvwxyz23456789';
const MARKED: Record<string, string> = {
  en: '',
  es: 'áéíóúüñ',
  fr: 'àâæçéèêëîïôœùûüÿÀÂÉÈÊ',
  de: 'äöüßÄ',
  vi: 'àáâãèéêìíòóôõùúýăđơưấầẩẫậắằẳẵặếềểễệốồổỗộớờởỡợứừửữựảãạẻẽẹỉĩịỏõọủũụỳỷỹỵ',
};

/** A single line may be many things, and the dot of an i is easily left out. */
const alike = (char: string): [string, number][] =>
  char === 'l'
    ? [
        ['l', 0],
        ['i', 0.8],
        ['I', 0.8],
        ['1', 1.5],
      ]
    : [[char, 0]];

export const latinReader = (language: string) => (): Reader =>
  characterReader('latin', { only: PLAIN + MARKED[language], alike });

/** Letters that look the same in both cases, but for their height. */
export const SAME = /[copsuvwxzköüóúôûùơưçоòõ]/;

/** The spellings of a text in which the letters of that kind were read as small ones. */
export function spellings(text: string): string[] {
  const chars = [...text];
  const large = (char: string) => (SAME.test(char) ? char.toUpperCase() : char);
  const found = chars.map((_, i) => chars.map((char, k) => (k === i ? large(char) : char)).join(''));
  const capitals = chars.map(large).join('');
  if (capitals === capitals.toUpperCase()) found.push(capitals);
  if (/\d/.test(text)) found.push(text.replaceAll('o', '0').replace(/[lI]/g, '1'));
  return [text, ...found];
}
