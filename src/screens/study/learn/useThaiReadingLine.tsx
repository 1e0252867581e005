import { getLearningLanguage } from '../../../core/learningLanguage';
import type { ClassroomWord } from '../../../core/records/word';
import { useWord } from '../../../learning/forms/useWord';
import { ThaiReadingLine } from '../../../words/detail/thai/ThaiReadingLine';

/** A Thai word is learned with its sound, whatever else is shown. */
export function useThaiReadingLine({ id, wordType }: ClassroomWord) {
  const { detail } = useWord(getLearningLanguage() === 'th' ? id : undefined);
  return detail?.thai && <ThaiReadingLine thai={detail.thai} partOfSpeech={wordType} />;
}
