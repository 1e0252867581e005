import { join } from 'node:path';
import type { LanguageCode } from '../../src/core/language';
import type { ExampleWord } from '../../src/data/wordFile';
import { placesOf } from '../../src/lang/wordPlaces';
import { DATA, readFolder } from './files';
import type { Folder } from './readCourse';

interface Sentence {
  text: string;
  translation: string;
}

type Fields = Record<string, unknown>;

/** Where content files have a sentence, and where its translation. */
const SENTENCES = [
  ['text', 'meaning'],
  ['target', 'meaning'],
  ['pattern', 'meaning'],
  ['example', 'exampleMeaning'],
] as const;

/** Small words have no translation of their own in half of the sentences. */
const IS_TRANSLATED = new Set(['n', 'v', 'adj', 'adv', 'num', 'count', 'phrase']);

const isFields = (value: unknown): value is Fields => typeof value === 'object' && value !== null;
const rowsOf = ({ words }: Fields): ExampleWord[] =>
  Array.isArray(words) && isFields(words[0]) && 'token' in words[0] ? words : [];

/** What stands here cannot be pressed. */
const IS_ONLY_READ = new Set(['vocabulary', 'tips']);

/** The sentences that share the rows of a part, and below them the parts that have rows of their own. */
function read(part: Fields, sentences: Sentence[], parts: Fields[]): void {
  for (const [text, meaning] of SENTENCES) {
    const translation = part[meaning];
    if (typeof part[text] === 'string' && isFields(translation) && typeof translation.zh === 'string')
      sentences.push({ text: part[text].toLowerCase(), translation: translation.zh });
  }
  for (const [key, value] of Object.entries(part)) {
    if (!isFields(value) || IS_ONLY_READ.has(key) || (key === 'words' && rowsOf(part).length > 0)) continue;
    if (rowsOf(value).length > 0) parts.push(value);
    else read(value, sentences, parts);
  }
}

/** The sentences in which a tap is answered by each row: a longer one hides it. */
function sentencesOf(tokens: readonly string[], sentences: readonly Sentence[], language: LanguageCode) {
  const found = new Map<string, Sentence[]>();
  const longestFirst = [...new Set(tokens)].sort((a, b) => b.length - a.length);
  for (const sentence of sentences) {
    let rest = sentence.text;
    for (const token of longestFirst) {
      if (placesOf(token, rest, language).length === 0) continue;
      found.set(token, [...(found.get(token) ?? []), sentence]);
      rest = rest.replaceAll(token, ' '.repeat(token.length));
    }
  }
  return found;
}

/** The meanings of a row without what stands in brackets or is left open. */
const meaningsOf = ({ meaning }: ExampleWord): string[] =>
  meaning.zh
    .replace(/（[^）]*）/g, '')
    .split(/[；，、]|……/)
    .filter(Boolean);

function rowsOfPart(file: unknown, language: LanguageCode): string[] {
  if (!isFields(file)) return [];
  const [sentences, parts]: [Sentence[], Fields[]] = [[], []];
  read(file, sentences, parts);
  const rows = rowsOf(file);
  const places = sentencesOf(
    rows.map(({ token }) => token.toLowerCase()),
    sentences,
    language,
  );
  const doubtful = rows.flatMap((row) => {
    const own = places.get(row.token.toLowerCase()) ?? [];
    const meanings = meaningsOf(row);
    if (meanings.length === 0 || !IS_TRANSLATED.has(row.class ?? '')) return [];
    const others = own.filter(({ translation }) => !meanings.some((one) => translation.includes(one)));
    if (others.length === 0 || others.length === own.length) return [];
    const [{ text, translation }] = others as [Sentence];
    return `${row.token} = ${row.meaning.zh} | ${text} | ${translation}`;
  });
  return [...doubtful, ...parts.flatMap((part) => rowsOfPart(part, language))];
}

/**
 * Rows whose meaning is found in the translation of some of their sentences and not of others. Most are right and the
 * sentence is translated freely; the others explain the sense that the word has elsewhere.
 */
export const rowsToRead = (files: Folder, language: LanguageCode): string[] =>
  [...files].flatMap(([place, file]) => rowsOfPart(file, language).map((row) => `${place}: ${row}`));

export const printRowsToRead = (language: LanguageCode): void =>
  console.log(
    rowsToRead(
      readFolder(join(DATA, language), () => {}),
      language,
    ).join('\n'),
  );
