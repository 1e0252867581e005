import type { EverydayWord } from '../../src/dictionary/knowledge/everydayWords';
import { booksOf } from './books';
import { readData } from './readData';

let characters: ReadonlyMap<string, string> | undefined;

/** The Cantonese content writes every word and sentence in both scripts, character by character. */
function readCharacters(): ReadonlyMap<string, string> {
  const entries = booksOf('yue').flatMap(({ words }) => [...words.values()]);
  const everyday = readData<EverydayWord[]>('yue', 'everydayWords') ?? [];
  const texts = [
    ...everyday.map(({ word, forms: [hans = word] = [] }) => ({ text: word, cantonese: { hans } })),
    ...entries.flatMap(({ word, cantonese, senses }) => [
      { text: word, cantonese },
      ...senses.flatMap(({ examples }) => examples),
    ]),
  ];
  return new Map(
    texts.flatMap(({ text, cantonese }) => {
      const simplified = [...(cantonese?.hans ?? text)];
      return [...text].map((character, i) => [character, simplified[i] ?? character] as const);
    }),
  );
}

/** A Cantonese text in Simplified characters, as far as the books know them. */
export function inSimplified(text: string): string {
  characters ??= readCharacters();
  const written = characters;
  return Array.from(text, (character) => written.get(character) ?? character).join('');
}
