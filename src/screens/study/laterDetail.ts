import { laterPart } from '../../ui/laterPart';

/** Nobody reads about a word before writing it. */
export const StudyWordDetail = laterPart(async () => {
  const [{ StudyWordDetail }, { loadCommonWords }] = await Promise.all([
    import('./StudyWordDetail'),
    import('../../guest/knowledge/knowledgeAtHand'),
  ]);
  // Its sentences are cut by them, and would be drawn anew once they came.
  await loadCommonWords();
  return StudyWordDetail;
});
