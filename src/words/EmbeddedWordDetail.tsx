import { useClassroomWordDetail } from '../learning/forms/useClassroomWordDetail';
import { InlineWordDetail } from './InlineWordDetail';
import { StudyWordScope } from './lookup/StudyWordScope';
import { WordState } from './WordState';

/** A word's detail alone, for a place that has a frame of its own. */
export function EmbeddedWordDetail({
  wordId,
  fallbackMeaning,
}: {
  wordId: string;
  fallbackMeaning?: string;
}) {
  const load = useClassroomWordDetail(wordId, fallbackMeaning);
  return (
    <WordState load={load} missing={fallbackMeaning}>
      {(word) => (
        <StudyWordScope word={word}>
          <InlineWordDetail word={word} />
        </StudyWordScope>
      )}
    </WordState>
  );
}
