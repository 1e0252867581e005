import { laterPart } from '../../ui/laterPart';

/** Loaded later, because nobody reads about a word before writing it. */
export const StudyWordDetail = laterPart(async () => {
  const [{ StudyWordDetail }, { loadCommonWords }] = await Promise.all([
    import('./StudyWordDetail'),
    import('../../dictionary/knowledge/knowledgeAtHand'),
  ]);
  // Sentences are cut by these words, and would be drawn again if they came later.
  await loadCommonWords();
  return StudyWordDetail;
});
