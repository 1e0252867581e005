import { loadedContent } from './courseTexts';

const simplified = new Map<string, string>();
let read = 0;

/** Both scripts of a word write the same characters one by one. */
function learn(traditional: unknown, simple: unknown): void {
  if (typeof traditional !== 'string' || typeof simple !== 'string') return;
  const characters = [...traditional];
  const simpler = [...simple];
  if (characters.length !== simpler.length) return;
  for (const [i, character] of characters.entries()) simplified.set(character, simpler[i] ?? character);
}

function readForms(value: unknown): void {
  if (typeof value !== 'object' || value === null) return;
  const { word, text, cantonese, hant, hans } = value as Record<string, unknown>;
  learn(word ?? text, (cantonese as { hans?: unknown } | undefined)?.hans);
  learn(hant, hans);
  for (const member of Object.values(value)) readForms(member);
}

/** A Traditional Cantonese text in Simplified characters, as far as the built-in words know them. */
export function simplifyCantoneseText(text: string): string {
  for (; read < loadedContent.length; read += 1) readForms(loadedContent[read]);
  return Array.from(text, (character) => simplified.get(character) ?? character).join('');
}
