import { getCantoneseContentPreference } from '../../core/cantonesePreference';
import { currentUiLocale } from '../../core/currentUiLocale';
import type { LanguageCode, UiLocale } from '../../core/language';
import type { ScenarioLessonFile } from '../../data/scenarioFile';
import { bilingualText } from '../../i18n/bilingualText';
import { simplifyCantoneseText } from '../../i18n/simplifyCantonese';
import { messageText } from '../../i18n/translate';
import { type Turned, turnedContent } from '../../i18n/turnedContent';
import { koreanReading } from '../../lang/korean/koreanReading';
import { classOf, lookupOf } from '../../lang/wordRows';
import { inCantoneseForm } from '../starter/cantoneseForms';
import {
  getPracticalCourseCatalog,
  lessonsOfTheme,
  loadPracticalCourse,
  scenarioCourse,
  scenarioLanguage,
} from './catalog';
import { loadScenarioClips } from './clips';
import { quotedAsWritten } from './quotedCantonese';
import type {
  LoadedPracticalLesson,
  PracticalLesson,
  PracticalLessonBody,
  PracticalLessonOutline,
  PracticalTheme,
  ScenarioGloss,
} from './records';

type Shown = Turned<ScenarioLessonFile>;

/** Korean readings follow from the spelling; the others are written by hand. */
const readingOf = (language: LanguageCode, word: string, reading = ''): string =>
  language === 'kr' ? koreanReading(word) : reading;

/** Rows are written in Traditional characters, and so are the forms of the vocabulary. */
const writtenForm = (language: LanguageCode, text: string): string =>
  language === 'yue' && getCantoneseContentPreference().script === 'hans'
    ? simplifyCantoneseText(text)
    : text;

function bodyFromFile({ id, scenario, turns, items, passage }: Shown, locale: UiLocale): PracticalLessonBody {
  if (turns) {
    return {
      context: scenario,
      turns: turns.map(({ speaker, text, meaning, casual, note }, i) => ({
        id: `${id}-turn-${i + 1}`,
        speaker: speaker ?? messageText('scenario.lesson.me', locale),
        isLearner: !speaker,
        target: text,
        translation: meaning,
        politeTarget: casual && text,
        casualTarget: casual,
        speechLevelNote: note,
      })),
    };
  }
  if (items) {
    return {
      context: scenario,
      items: items.map(({ heading, text, meaning }, i) => ({
        id: `${id}-item-${i + 1}`,
        heading,
        target: text,
        translation: meaning,
      })),
    };
  }
  return { title: passage?.title, target: passage?.text, translation: passage?.meaning };
}

function lessonFromFile(
  language: LanguageCode,
  file: ScenarioLessonFile,
  themeID: string,
  locale: UiLocale,
): LoadedPracticalLesson {
  const turned = turnedContent(file, locale);
  const shown =
    language === 'yue'
      ? quotedAsWritten(inCantoneseForm(turned, getCantoneseContentPreference()), locale)
      : turned;
  const { id, coaching } = shown;
  const kind = file.turns ? 'dialogue' : file.items ? 'practicalText' : 'shortReading';
  const say = (text: Parameters<typeof bilingualText>[0]) => bilingualText(text, locale);
  return {
    id,
    themeID,
    title: shown.title,
    objective: shown.objective,
    scenario: shown.scenario,
    difficulty: shown.level,
    contentType: kind,
    older: shown.older,
    intro: shown.intro,
    contentLocale: locale,
    vocabulary: shown.vocabulary.map(({ word, form, reading, meaning, detail, example, ...rest }, i) => ({
      id: `${id}-v${i + 1}`,
      term: word,
      reading: readingOf(language, word, reading),
      meaning,
      passageCue: form && writtenForm(language, form),
      dictionary: {
        partOfSpeech: say(classOf(rest.class)),
        detail,
        exampleTarget: example.text,
        exampleTranslation: example.meaning,
      },
    })),
    expressions: shown.expressions.map(({ text, meaning }, i) => ({
      id: `${id}-e${i + 1}`,
      target: text,
      translation: meaning,
    })),
    body: bodyFromFile(shown, locale),
    questions: shown.questions.map(({ question, options, answer, explanation }, i) => ({
      id: `${id}-q${i + 1}`,
      wordID: `${id}-v${file.vocabulary.findIndex(({ word }) => word === file.questions[i]?.word) + 1}`,
      prompt: question,
      options: options.map((option) => (typeof option === 'string' ? option : option.text)),
      answer,
      explanation,
    })),
    cultureNote: shown.culture ?? { title: '', text: '' },
    scenarioVariants: shown.variants.map(({ title, setup, text, meaning }, i) => ({
      id: `${id}-sv${i + 1}`,
      title,
      setup,
      targetPrompt: text,
      translation: meaning,
    })),
    usageTips: shown.tips.map(({ title, explanation, example }, i) => ({
      id: `${id}-tip${i + 1}`,
      title,
      explanation,
      exampleTarget: example.text,
      exampleTranslation: example.meaning,
    })),
    productionChallenge: { prompt: '', checklist: coaching?.checklist ?? [] },
    coaching,
    lookups: file.words.map((row): ScenarioGloss => {
      const { lookupTerm, meaning, partOfSpeech, detail, reading } = lookupOf(row, say);
      return {
        lemma: writtenForm(language, lookupTerm),
        form: writtenForm(language, row.token),
        meaning,
        partOfSpeech,
        detail,
        reading: readingOf(language, lookupTerm, reading),
        contentLocale: locale,
      };
    }),
  };
}

/** The whole lesson, in the interface language. A failure is not kept: the next call tries again. */
export async function loadPracticalLesson(
  language: string,
  id: string,
  locale: UiLocale,
): Promise<LoadedPracticalLesson> {
  await loadPracticalCourse(language);
  const code = scenarioLanguage(language);
  const lessons = scenarioCourse(language)?.lessons ?? {};
  const file = Object.hasOwn(lessons, id) ? await lessons[id]?.() : undefined;
  await loadScenarioClips(language);
  const themes = getPracticalCourseCatalog(language, locale)?.themes ?? [];
  const theme = themes.find((one) => lessonsOfTheme(one).some((lesson) => lesson.id === id));
  if (!code || !file || !theme) throw new Error(`The ${language} scenarios have no lesson ${id}`);
  return lessonFromFile(code, file.default, theme.id, locale);
}

/** What its words mean, apart from the vocabulary; nothing for a lesson that only the academy has. @public */
export async function getPracticalLessonLookups(
  language: string,
  lessonId: string,
  locale: UiLocale = currentUiLocale(),
): Promise<ScenarioGloss[]> {
  await loadPracticalCourse(language);
  if (!Object.hasOwn(scenarioCourse(language)?.lessons ?? {}, lessonId)) return [];
  return (await loadPracticalLesson(language, lessonId, locale)).lookups;
}

/** What a lesson shows until its file is loaded. */
export const lessonFromOutline = (
  theme: PracticalTheme,
  { id, title, objective, scenario, difficulty, contentType }: PracticalLessonOutline,
  contentLocale: UiLocale,
): PracticalLesson => ({
  id,
  themeID: theme.id,
  title,
  objective,
  scenario,
  difficulty,
  contentType,
  intro: [objective, scenario].filter(Boolean).join('\n\n'),
  vocabulary: [],
  expressions: [],
  body: { title, target: objective, translation: '' },
  questions: [],
  cultureNote: { title: theme.badge || messageText('scenario.sceneTip', contentLocale), text: objective },
  scenarioVariants: [],
  usageTips: [],
  productionChallenge: { prompt: objective, checklist: [] },
  contentLocale,
});
