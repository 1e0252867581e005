import { booksOf } from './books';

let characters: ReadonlyMap<string, string> | undefined;

/** The Cantonese books write every word and sentence in both scripts, character by character. */
function readCharacters(): ReadonlyMap<string, string> {
  const entries = booksOf('yue').flatMap(({ words }) => [...words.values()]);
  const texts = entries.flatMap(({ word, cantonese, senses }) => [
    { text: word, cantonese },
    ...senses.flatMap(({ examples }) => examples),
  ]);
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
