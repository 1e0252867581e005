export interface TextPart {
  text: string;
  /** Whether the text is quoted from the lesson, and so in the learning language. */
  isQuoted: boolean;
}

/** An explanation in pieces. What it quotes from the lesson can be looked up; the rest is in the learner's language. */
export function quotedParts(text: string, lessonTexts: readonly string[]): TextPart[] {
  const isFromLesson = (quoted: string) =>
    lessonTexts.some((own) => own.toLowerCase().includes(quoted.toLowerCase()));
  return text
    .split(/(?<=“)([^“”]+)(?=”)/)
    .map((part, i) => ({ text: part, isQuoted: i % 2 === 1 && isFromLesson(part) }))
    .filter(({ text: part }) => part !== '');
}
