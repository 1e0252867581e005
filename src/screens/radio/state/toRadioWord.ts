import type { UiLocale } from '../../../core/language';
import type { DailyPlanWord } from '../../../core/records/study';
import { meaningsOf } from '../../../learning/forms/meaningsOf';
import type { RadioWord } from '../../../platform/radioMedia';

type Studied = Pick<DailyPlanWord, 'wordId' | 'word' | 'reading' | 'classes'>;

/** A word of the plan or of a book, with the first example that it has. */
export function toRadioWord(
  { wordId, word, reading, classes }: Studied,
  source: RadioWord['source'],
  contentLocale?: UiLocale,
): RadioWord {
  const shown = classes?.find(({ example }) => example);
  return {
    id: wordId,
    term: word,
    reading: reading ?? '',
    meaning: meaningsOf(classes),
    example: shown?.example,
    exampleTranslation: shown?.exampleCn,
    contentLocale,
    source,
  };
}
