import { readdirSync, readFileSync } from 'node:fs';

interface Theme {
  words: {
    word: string;
    senses: { examples: { text: string; meaning: { zh: string } }[] }[];
  }[];
}

/** What the page of a word shows of it. */
export interface WordPage {
  word: string;
  sentences: string[];
  meanings: string[];
}

/** The pages of a built-in book's first words, as learners read them. */
export function wordPages(language: string, count: number): WordPage[] {
  const folder = `src/data/${language}/words`;
  const themes = readdirSync(folder)
    .filter((file) => file !== 'book.json')
    .map((file) => JSON.parse(readFileSync(`${folder}/${file}`, 'utf8')) as Theme);
  return themes
    .flatMap(({ words }) => words)
    .slice(0, count)
    .map(({ word, senses }) => {
      const examples = senses.flatMap((sense) => sense.examples);
      return {
        word,
        sentences: examples.map(({ text }) => text),
        meanings: examples.map(({ meaning }) => meaning.zh),
      };
    });
}
