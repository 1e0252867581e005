import type { WordEntry } from '../data/wordFile';

/** Guests meet the beginning of a word book first. */
const WORDS = 20;

/** The words that speak without a server, and the sentences in which they stand. */
export function guestStudySpeakableTexts(words: readonly WordEntry[]): string[] {
  const texts = words
    .slice(0, WORDS)
    .flatMap(({ word, senses }) => [
      word,
      ...senses.flatMap(({ examples, patterns = [] }) => [
        ...examples.map(({ text }) => text),
        ...patterns.map(({ example }) => example),
      ]),
    ]);
  return [...new Set(texts.map((text) => text.trim().normalize('NFC').replace(/\s+/g, ' ')).filter(Boolean))];
}
