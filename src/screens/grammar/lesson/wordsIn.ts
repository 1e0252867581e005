import type { KoreanGrammarGlossaryEntry } from '../../../courses/grammar/koreanLesson';

const MARKS_AROUND = /^[\p{P}\p{S}]+|[\p{P}\p{S}]+$/gu;

/** The words of a line that the lesson explains, each once. */
export function wordsIn(
  line: string,
  glossary: readonly KoreanGrammarGlossaryEntry[],
): KoreanGrammarGlossaryEntry[] {
  const entries = new Map(glossary.map((entry) => [entry.target, entry]));
  const words = line.split(/\s+/).map((word) => word.replace(MARKS_AROUND, ''));
  return [...new Set(words)].flatMap((word) => entries.get(word) ?? []);
}
