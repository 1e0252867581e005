import { getLearningLanguage } from '../../../core/learningLanguage';
import type { ClassroomWord } from '../../../core/records/word';
import { useWordDetail } from '../../../learning/forms/useWordDetail';
import { ThaiReadingLine } from '../../../words/detail/thai/ThaiReadingLine';

/** A Thai word is learned with its sound, whatever else is shown. */
export function useThaiReadingLine({ id, wordType }: ClassroomWord) {
  const { data } = useWordDetail(getLearningLanguage() === 'th' ? id : undefined);
  return data?.thai && <ThaiReadingLine thai={data.thai} partOfSpeech={wordType} />;
}
