/** A question about a word that keeps its answers: the same few words are met in every text of a page. */
export function remembered<Answer>(ask: (term: string) => Answer): (term: string) => Answer {
  const known = new Map<string, { answer: Answer }>();
  return (term) => {
    const kept = known.get(term) ?? { answer: ask(term) };
    if (known.size > 5000) known.clear();
    known.set(term, kept);
    return kept.answer;
  };
}
