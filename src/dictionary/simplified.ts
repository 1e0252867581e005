import { simplified } from '../data/outlines/yue/characters';

/** A Cantonese text in Simplified characters. */
export const inSimplified = (text: string): string =>
  Array.from(text, (character) => simplified[character] ?? character).join('');
