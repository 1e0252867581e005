import {
  type CantoneseContentPreference,
  getCantoneseContentPreference,
} from '../../core/cantonesePreference';
import type { UiLocale } from '../../core/language';
import { inCantoneseForm, inCharacters } from '../starter/cantoneseForms';
import type { GrammarLessonV2 } from './lessonV2';
import { grammarOutline } from './outline';

/** What authors have written, in the script and the wording that a learner of Cantonese has chosen. */
export function inChosenForm<Content>(content: Content, language: string): Content {
  if (language !== 'yue') return content;
  const preference = getCantoneseContentPreference();
  const spelt = inCantoneseForm(content, preference);
  const { simplified = {} } = grammarOutline(language)?.about ?? {};
  return preference.script === 'hans' ? inCharacters(spelt, simplified) : spelt;
}

/** The same for a lesson that the server has made, in its interface language. */
export function lessonInChosenForm(
  { simplified = {}, ...lesson }: GrammarLessonV2,
  preference: CantoneseContentPreference,
  locale?: UiLocale,
): GrammarLessonV2 {
  const shown = { ...lesson, examples: inCantoneseForm(lesson.examples, preference) };
  if (preference.script === 'hant') return shown;
  const write = <Content>(content: Content) => inCharacters(content, simplified);
  if (locale !== 'zh-TW') return write(shown);
  // The explanations stay Traditional.
  return {
    ...shown,
    pattern: write(shown.pattern),
    examples: shown.examples.map((example) => ({ ...example, highlight: write(example.highlight) })),
    quizzes: shown.quizzes.map((quiz) => ({ ...quiz, options: write(quiz.options) })),
    inlineLookups: shown.inlineLookups?.map((lookup) => ({
      ...lookup,
      sourceToken: write(lookup.sourceToken),
      lookupTerm: write(lookup.lookupTerm),
      contextSentence: write(lookup.contextSentence),
    })),
  };
}
