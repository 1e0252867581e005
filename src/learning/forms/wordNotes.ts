import type { WordNotes } from '../../core/records/word';

/**
 * The entries that have these texts. The server sends null for an empty list, and the language model that writes the
 * entries may leave a text out.
 */
export const entriesWith = <Entry extends object>(
  list: Entry[] | null | undefined,
  ...texts: (keyof Entry)[]
): Entry[] => (list ?? []).filter((entry) => texts.every((text) => typeof entry?.[text] === 'string'));

/** What plans and the dictionary tell in the same way. */
export const wordNotes = (word: WordNotes): WordNotes => ({
  spanish: word.spanish,
  llmLectureSegments: word.llmLectureSegments,
  llmContext: word.llmContext,
  llmDerivatives: entriesWith(word.llmDerivatives, 'word'),
  llmRelatedGrammar: entriesWith(word.llmRelatedGrammar, 'title'),
  llmCollocations: entriesWith(word.llmCollocations, 'pattern'),
  inlineLookups: entriesWith(word.inlineLookups, 'sourceToken', 'lookupTerm'),
});
