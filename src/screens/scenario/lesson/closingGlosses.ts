import type { LanguageCode, UiLocale } from '../../../core/language';
import type { ScenarioGloss } from '../../../courses/scenario/records';
import { wordsToKeepWhole } from '../../../dictionary/knowledge/knowledgeAtHand';
import { cutText } from '../../../lang/cutText';
import { NO_KNOWN_WORDS } from '../../../lang/knownWords';
import { analyzeTappedWord } from '../../../words/lookup/answers/dictionaryForm';
import { preparedPresentation } from '../../../words/lookup/answers/lookupPresentation';
import type { LessonWords } from './lessonWords';

const NOTHING_PREPARED = { lookups: [], glosses: [] };

/**
 * The words of a closing sentence that the lesson has no row for, each with what a press on it tells elsewhere. A phrase
 * stays whole unless the lesson explains every word in it.
 */
export function closingGlosses(
  sentence: string,
  language: LanguageCode,
  { glosses, knownTerms }: LessonWords,
  locale: UiLocale,
): ScenarioGloss[] {
  const own = new Set(glosses.map(({ lemma, form = lemma }) => form));
  const isExplained = (text: string) =>
    cutText(text, language, knownTerms, NO_KNOWN_WORDS).every(
      ({ kind, value }) => kind === 'text' || own.has(value) || own.has(value.toLowerCase()),
    );
  let end = 0;
  return cutText(sentence, language, knownTerms, wordsToKeepWhole(language)).flatMap(
    ({ kind, value: form }) => {
      const place = end;
      end += form.length;
      if (kind === 'text' || isExplained(form)) return [];
      const pressed = { token: form, contextSentence: sentence, place };
      const analysis = analyzeTappedWord(form, language, sentence, place);
      const answer = preparedPresentation(pressed, analysis, language, NOTHING_PREPARED, locale);
      if (!answer?.meaning) return [];
      const { term: lemma, meaning, partOfSpeech } = answer;
      return { lemma, form, meaning, partOfSpeech, contextSentence: sentence };
    },
  );
}
