import type { InlineLookup, LessonGloss } from '../core/records/word';
import type { LookupTokenAnalysis } from './lookupAnalysis';
import { lettersOf } from './scripts';

/** Two texts are the same word when their keys are equal and not empty. */
export const lookupKey = (value: unknown): string =>
  lettersOf(
    String(value ?? '')
      .normalize('NFKC')
      .toLowerCase(),
  );

type Analysis = Pick<LookupTokenAnalysis, 'originalToken' | 'preferredTerm'>;

/** The best entry for a tapped word: of those from its sentence, or of all when that has none. */
function bestMatch<Entry extends { contextSentence?: string | null }>(
  entries: readonly Entry[],
  termsOf: (entry: Entry) => unknown[],
  { originalToken, preferredTerm }: Analysis,
  contextSentence: string | undefined,
): Entry | undefined {
  const token = lookupKey(originalToken);
  const preferred = lookupKey(preferredTerm);
  const score = (term: unknown, place: number) => {
    const key = lookupKey(term);
    if (key === '') return 0;
    // "can" may also be the dictionary form of "cans", and Essen and essen have one key: the row for the pressed word
    // wins, then the one in the same spelling.
    if (key === token)
      return 400 + key.length + (place === 0 ? 0.5 : 0) + (term === originalToken ? 0.25 : 0);
    return key === preferred ? 300 + key.length : 0;
  };
  const scored = entries
    .map((entry) => ({ entry, score: Math.max(...termsOf(entry).map(score)) }))
    .filter(({ score }) => score > 0);
  const sentence = lookupKey(contextSentence);
  const near = sentence ? scored.filter(({ entry }) => lookupKey(entry.contextSentence) === sentence) : [];
  const pool = near.length > 0 ? near : scored;
  let best = pool[0];
  for (const next of pool) if (best && next.score > best.score) best = next;
  return best?.entry;
}

/** @public */
export const matchGloss = (
  glosses: readonly LessonGloss[],
  analysis: Analysis,
  contextSentence?: string,
): LessonGloss | undefined => bestMatch(glosses, ({ lemma }) => [lemma], analysis, contextSentence);

export const matchInlineLookup = (
  lookups: readonly InlineLookup[],
  analysis: Analysis,
  contextSentence?: string,
): InlineLookup | undefined =>
  bestMatch(lookups, ({ sourceToken, lookupTerm }) => [sourceToken, lookupTerm], analysis, contextSentence);

/** A lesson's glossary as prepared lookups. */
export const glossesToLookups = (glosses: readonly LessonGloss[]): InlineLookup[] =>
  glosses.map((gloss) => ({
    sourceToken: gloss.lemma,
    lookupTerm: gloss.lemma,
    meaning: gloss.meaning,
    reading: gloss.reading,
    partOfSpeech: gloss.partOfSpeech,
    detail: gloss.detail,
    contextSentence: gloss.contextSentence,
    contextTranslation: gloss.contextTranslation,
  }));
