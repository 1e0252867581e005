/*
 * Shortens full grammar courses into data that a client can fall back on, and writes that data out
 * as source text. standbyGrammar turns one language's course into points and course advice;
 * standbyModule takes these results by language code and prints them as one JavaScript module,
 * while standbyDeclaration holds the matching types. LANGUAGES drives both texts, so a language
 * added there appears in the module and in its declaration.
 */
import { pointsInUnit } from '../../src/courses/grammar/unitOfBlock';
import type { GrammarCourseFile, GrammarPointFile } from '../../src/data/grammarFile';
import { koreanReading } from '../../src/lang/korean/koreanReading';
import type { AnyCourse } from './kind';
import { sentenceInRomaji } from './romaji';

/** The languages whose grammar course has a stand-by. */
const LANGUAGES = ['en', 'ja', 'kr'];

const LEVELS = {
  beginner: { zh: '初级', en: 'Beginner' },
  intermediate: { zh: '中级', en: 'Intermediate' },
  advanced: { zh: '高级', en: 'Advanced' },
};

/** English alone tells how hard its units are. */
function levelOf(unit: number) {
  // Units count from 1: 4 is still beginner, 5 to 7 are intermediate, and 8 onwards is advanced.
  const level: keyof typeof LEVELS = unit <= 4 ? 'beginner' : unit <= 7 ? 'intermediate' : 'advanced';
  return { level, levelLabel: LEVELS[level] };
}

/**
 * Japanese readings are built from the word rows even where one is written; elsewhere a written
 * reading wins, and koreanReading fills in when there is none.
 */
function readingOf(text: string, written: string | undefined, { words }: GrammarPointFile, language: string) {
  if (language === 'ja') return sentenceInRomaji(text, words);
  return written ?? koreanReading(text);
}

function pointOf(point: GrammarPointFile, unitId: string, language: string) {
  const { id, name, title: nameCn, category, summary, pattern, use, form, examples, quiz } = point;
  // Only the first question is kept. A point without any gets quiz undefined, a key that
  // JSON.stringify leaves out of the module.
  const [question] = quiz;
  return {
    ...{ id, unitId, name, nameCn, category, summary, pattern },
    explain: { zh: use.zh + form.zh, en: `${use.en} ${form.en}` },
    examples: examples.slice(0, 2).map(({ text, reading, meaning }) => ({
      text,
      reading: readingOf(text, reading, point, language),
      cn: meaning,
    })),
    quiz: question && {
      question: question.question,
      options: question.options,
      answerIndex: question.answer,
      hint: question.explanation,
    },
  };
}

/** What stands in for the grammar course of a language: the same points in short, and advice on the whole. */
export function standbyGrammar({ files, lessons, language }: AnyCourse<GrammarPointFile>) {
  // Without a course file the units default to an empty list, so points and units come out empty
  // instead of failing.
  const { units = [], blocks, tips = [], mistakes = [] } = (files.course ?? {}) as Partial<GrammarCourseFile>;
  // Units lead to points by id; an id that has no lesson here is dropped without a complaint.
  const known = new Map(lessons.map((point) => [point.id, point]));
  return {
    points: units.flatMap((unit) =>
      pointsInUnit(unit, blocks)
        .flatMap((id) => known.get(id) ?? [])
        .map((point) => pointOf(point, unit.id, language)),
    ),
    course: {
      units: units.map(({ id, name, title: nameCn, about: desc, category }, i) => ({
        ...{ id, badge: String(i + 1), name, nameCn, desc, category },
        ...(language === 'en' && levelOf(i + 1)),
      })),
      tips,
      mistakes,
    },
  };
}

export type StandbyGrammar = ReturnType<typeof standbyGrammar>;

/**
 * The module and its declaration both take the export name from here, so the two stay in step: kr
 * gives KR_GENERATED_POINTS.
 */
const pointsName = (language: string) => `${language.toUpperCase()}_GENERATED_POINTS`;

/** All of them in one module, which the client loads when it needs one. */
export const standbyModule = (courses: ReadonlyMap<string, StandbyGrammar>): string =>
  LANGUAGES.map(
    (code) => `export const ${pointsName(code)} = ${JSON.stringify(courses.get(code)?.points)};\n`,
  )
    .concat(
      'export const generatedCourses = {\n',
      LANGUAGES.map((code) => `  ${code}: ${JSON.stringify(courses.get(code)?.course)},\n`),
      '};\n',
    )
    .join('');

/**
 * The import path in this text counts from the folder of the written declaration, three levels
 * below the one that holds tools.
 */
export const standbyDeclaration = `import type { StandbyGrammar } from '../../../tools/content/standbyGrammar';

${LANGUAGES.map((code) => `export declare const ${pointsName(code)}: StandbyGrammar['points'];\n`).join('')}
export declare const generatedCourses: Readonly<
  Record<${LANGUAGES.map((code) => `'${code}'`).join(' | ')}, StandbyGrammar['course']>
>;
`;
