import type { LanguageCode, UiLocale } from '../../core/language';
import type { InlineLookup } from '../../core/records/word';
import type { GrammarPointFile } from '../../data/grammarFile';
import { turnedContent } from '../../i18n/turnedContent';
import { displayReading } from '../starter/skinLines';
import { pointLookups, readingOf } from './pointRows';

export interface GrammarCourseExample {
  text: string;
  reading?: string;
  cn: string;
  /** Word for word. */
  literal?: string;
  detail?: string;
}

export interface GrammarCourseQuiz {
  question: string;
  options: string[];
  answerIndex: number;
  /** Shown after the answer. */
  hint: string;
}

/** What a card tells of a point, in the interface language. */
export interface GrammarPointDetails {
  explain: string;
  tip: string;
  mistake: string;
  examples: GrammarCourseExample[];
  quiz?: GrammarCourseQuiz;
  inlineLookups: InlineLookup[];
}

/** When one says it, then how it is built. */
export const explanationOf = ({ use, form }: { use: string; form: string }, locale: UiLocale): string =>
  [use, form].join(locale === 'en' ? ' ' : '');

export function pointDetails(
  file: GrammarPointFile,
  language: LanguageCode,
  locale: UiLocale,
): GrammarPointDetails {
  const point = turnedContent(file, locale);
  const [question] = point.quiz;
  return {
    explain: explanationOf(point, locale),
    tip: point.tip,
    mistake: point.mistake,
    examples: point.examples.map(({ text, reading, meaning, literal, note }) => ({
      text,
      reading: displayReading(text, readingOf(language, text, reading)),
      cn: meaning,
      literal,
      detail: note,
    })),
    quiz: question && {
      question: question.question,
      options: question.options,
      answerIndex: question.answer,
      hint: question.explanation,
    },
    inlineLookups: pointLookups(file, language, locale),
  };
}
