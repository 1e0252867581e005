interface Sized {
  explanation: { en: string };
  examples: readonly unknown[];
  quiz: readonly unknown[];
  practice?: unknown;
}

const WORDS_A_MINUTE = 130;
const LEAST = 3;

/** How long an academy lesson takes, by its size. */
export function estimatedMinutes({ explanation, examples, quiz, practice }: Sized): number {
  const words = explanation.en.trim().split(/\s+/).filter(Boolean).length;
  const minutes =
    words / WORDS_A_MINUTE + examples.length * 0.4 + quiz.length * 0.75 + (practice === undefined ? 0 : 3);
  return Math.max(LEAST, Math.ceil(minutes));
}
