const MARKS_AROUND = /^[\p{P}\p{S}]+|[\p{P}\p{S}]+$/gu;

/** The explained words of some lines, each once, in the order in which they come. Only Korean sets blanks between them. */
export function wordsIn<Entry extends { target: string }>(
  lines: readonly string[],
  glossary: readonly Entry[],
): Entry[] {
  const byWord = new Map(glossary.map((entry) => [entry.target, entry]));
  const words = lines.flatMap((line) => line.split(/\s+/).map((word) => word.replace(MARKS_AROUND, '')));
  return [...new Set(words)].flatMap((word) => byWord.get(word) ?? []);
}
