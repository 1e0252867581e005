import type { ExampleWord } from '../../src/data/wordFile';
import { kanaToRomaji } from '../../src/lang/japanese/romaji';

/** Written one way, said another. */
const AS_SAID = new Map([
  ['は', 'wa'],
  ['へ', 'e'],
  ['を', 'o'],
  ['。', '.'],
  ['、', ','],
]);

const inLatin = (piece: string): string => AS_SAID.get(piece) ?? kanaToRomaji(piece);

/** What follows a noun or an adjective. */
const SMALL_WORDS = /じゃ|ない|です|から|まで|ので|./g;
/** What may close a verb, or an adjective that has changed its end. */
const CLOSING = /(?<=[てで])(は|も|から|います)$|に$|ですか$|です$|か$/;

/** A word in kana, what belongs to it written apart. */
function piecesOf({ token, term, reading }: ExampleWord): string[] {
  if (!token.startsWith(term)) {
    const kana = reading ?? token;
    const [closing = ''] = CLOSING.exec(kana) ?? [];
    return [kana.slice(0, kana.length - closing.length), ...(closing.match(/です|か$|.+/g) ?? [])];
  }
  const kana = reading ?? term;
  return [
    ...(term.includes('の') ? kana.split(/(?<=.)(の)(?=.)/) : [kana]),
    ...(token.slice(term.length).match(SMALL_WORDS) ?? []),
  ];
}

/** How a Japanese sentence is read, in small Latin letters: its rows tell where each word ends. */
export function sentenceInRomaji(text: string, words: readonly ExampleWord[]): string {
  const pieces: string[] = [];
  for (let at = 0; at < text.length; ) {
    const [word] = words
      .filter(({ token }) => text.startsWith(token, at))
      .sort((a, b) => b.token.length - a.token.length);
    pieces.push(...(word ? piecesOf(word) : [text.charAt(at)]));
    at += word?.token.length ?? 1;
  }
  return pieces
    .map(inLatin)
    .join(' ')
    .replace(/ (?=[.,])/g, '');
}
