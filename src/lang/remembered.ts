/** Keeps the answers to a question about words: the texts of a page ask about the same few words. */
export function remembered<Term extends string, Answer>(ask: (term: Term) => Answer): (term: Term) => Answer {
  const known = new Map<Term, { answer: Answer }>();
  return (term) => {
    const kept = known.get(term) ?? { answer: ask(term) };
    // Room for all words of a language at once.
    if (known.size > 10000) known.clear();
    known.set(term, kept);
    return kept.answer;
  };
}
