import { getCantoneseContentPreference } from '../../core/cantonesePreference';
import type { UiLocale } from '../../core/language';
import type { InlineLookup } from '../../core/records/word';
import type { ChoiceQuestion } from '../../data/sentence';
import type { SpecialtyLessonFile } from '../../data/specialtyFile';
import { bilingualText } from '../../i18n/bilingualText';
import { simplifyCantoneseText } from '../../i18n/simplifyCantonese';
import { type Turned, turnedContent } from '../../i18n/turnedContent';
import { lookupOf } from '../../lang/wordRows';
import { cardReading } from '../grammar/pointRows';
import { inCantoneseForm } from '../starter/cantoneseForms';
import { koreanSpecialtyCourse, loadSpecialtyFile, type SpecialtyLessonRef } from './course';
import { type SpecialtyKind, specialtyLanguage } from './kinds';

export interface SpecialtyExample {
  id: string;
  /** As written in the learning language, whichever it is. */
  korean: string;
  reading?: string;
  translation: string;
  note?: string;
}

export interface SpecialtyQuiz {
  question: string;
  choices: readonly string[];
  answerIndex: number;
  explanation: string;
}

/** A whole lesson in the interface language. */
export interface SpecialtyLesson extends SpecialtyLessonRef {
  summary: string;
  objectives: readonly string[];
  rule: string;
  steps: readonly string[];
  examples: readonly SpecialtyExample[];
  tips: readonly string[];
  pitfall: string;
  quiz: SpecialtyQuiz;
  drills: readonly SpecialtyQuiz[];
  guide?: Turned<NonNullable<SpecialtyLessonFile['guide']>>;
  lookups: readonly InlineLookup[];
  contentLocale: UiLocale;
}

const quizOf = ({ question, options, answer, explanation }: Turned<ChoiceQuestion>): SpecialtyQuiz => ({
  question,
  choices: options,
  answerIndex: answer,
  explanation,
});

/** An answer for each word of each example: there it means just this. */
function lookupsOf(file: SpecialtyLessonFile, kind: SpecialtyKind, locale: UiLocale): InlineLookup[] {
  const language = specialtyLanguage(kind) ?? 'kr';
  const isSimplified = language === 'yue' && getCantoneseContentPreference().script === 'hans';
  const write = (token: string) => (isSimplified ? simplifyCantoneseText(token) : token);
  const say = (text?: { zh: string; en: string }) => bilingualText(text, locale);
  return file.examples.flatMap(({ text, reading, meaning, words }) =>
    // An example of one word explains itself.
    (words ?? [{ token: text, term: text, reading, meaning }]).map((row) => ({
      ...lookupOf(
        {
          ...row,
          token: write(row.token),
          term: write(row.term),
          reading: cardReading(language, row),
        },
        say,
      ),
      contextSentence: text,
      contextTranslation: say(meaning),
      contentLocale: locale,
    })),
  );
}

/** The lesson that a learner takes, or null when the course has no such lesson. */
export async function loadSpecialtyLesson(
  kind: SpecialtyKind,
  lessonId: string,
  locale: UiLocale,
): Promise<SpecialtyLesson | null> {
  const written = await loadSpecialtyFile(kind, lessonId);
  const ref = koreanSpecialtyCourse(kind, locale).lessons.find(({ id }) => id === lessonId);
  if (!written || !ref) return null;
  const file = inCantoneseForm(written, getCantoneseContentPreference());
  const lesson = turnedContent(file, locale);
  return {
    ...ref,
    summary: lesson.summary,
    objectives: lesson.objectives,
    rule: lesson.rule,
    steps: lesson.steps ?? [],
    examples: lesson.examples.map(({ text, reading, meaning, note }, i) => ({
      id: `${lessonId.replace('-', '')}-${i + 1}`,
      korean: text,
      reading,
      translation: meaning,
      note,
    })),
    tips: lesson.tips,
    pitfall: lesson.pitfall ?? '',
    quiz: quizOf(lesson.quiz),
    drills: (lesson.drills ?? []).map(quizOf),
    guide: lesson.guide,
    lookups: lookupsOf(file, kind, locale),
    contentLocale: locale,
  };
}
