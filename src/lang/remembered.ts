/** Keeps the answers to a question about words: the texts of a page ask about the same few words. */
export function remembered<Answer>(ask: (term: string) => Answer): (term: string) => Answer {
  const known = new Map<string, { answer: Answer }>();
  return (term) => {
    const kept = known.get(term) ?? { answer: ask(term) };
    if (known.size > 5000) known.clear();
    known.set(term, kept);
    return kept.answer;
  };
}
