import type { UiLocale } from '../../../core/language';
import type { DailyPlanWord } from '../../../core/records/study';
import { meaningsOf } from '../../../learning/forms/meaningsOf';
import { type Spelled, soundBeside } from '../../../learning/forms/readingBeside';
import type { RadioWord } from '../../../platform/radioMedia';

type Studied = Pick<DailyPlanWord, 'wordId' | 'word' | 'reading' | 'kanaReading' | 'classes'>;

export function radioSound(word: Spelled): Pick<RadioWord, 'reading' | 'latin'> {
  const { reading = '', latin } = soundBeside(word);
  return { reading, latin };
}

/** A word of the plan or of a book, with the first example that it has. */
export function toRadioWord(
  { wordId, word, reading, kanaReading, classes }: Studied,
  source: RadioWord['source'],
  contentLocale?: UiLocale,
): RadioWord {
  const shown = classes?.find(({ example }) => example);
  return {
    id: wordId,
    term: word,
    ...radioSound({ word, reading: kanaReading || reading, romajiReading: reading }),
    meaning: meaningsOf(classes),
    example: shown?.example,
    exampleTranslation: shown?.exampleCn,
    contentLocale,
    source,
  };
}
