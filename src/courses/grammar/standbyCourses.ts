import { OTHER_CODES, type UiLocale } from '../../core/language';
import {
  EN_GENERATED_POINTS,
  generatedCourses,
  JA_GENERATED_POINTS,
  KR_GENERATED_POINTS,
} from '../../data/outlines/standbyGrammar';
import { turnedContent } from '../../i18n/turnedContent';
import type { GrammarCoursePoint, StarterGrammarCourse } from './courseRecords';

// Stand-by courses, for when a built-in one cannot be loaded. This file holds all their texts, so it is loaded only
// when one is needed.

/** Moves the options on by the place of their point, so that the right one does not always stand first. */
export const balanceGrammarQuizOptions = (points: readonly GrammarCoursePoint[]): GrammarCoursePoint[] =>
  points.map((point, i) => {
    const { quiz } = point;
    const count = quiz?.options.length ?? 0;
    const first = count > 0 ? i % count : 0;
    if (!quiz || first === 0) return point;
    const options = [...quiz.options.slice(first), ...quiz.options.slice(0, first)];
    const answerIndex = (quiz.answerIndex - first + count) % count;
    return { ...point, quiz: { ...quiz, options, answerIndex } };
  });

const POINTS = { en: EN_GENERATED_POINTS, ja: JA_GENERATED_POINTS, kr: KR_GENERATED_POINTS };

type Code = keyof typeof POINTS;

function build(code: Code, locale: UiLocale): StarterGrammarCourse {
  const source = { ...generatedCourses[code], points: POINTS[code] };
  const { units, points, tips, mistakes } = turnedContent(source, locale);
  return { lang: code, ttsLang: code, units, points: balanceGrammarQuizOptions(points), tips, mistakes };
}

export const EN_COURSE = build('en', 'zh-CN');
export const JA_COURSE = build('ja', 'zh-CN');
export const KR_COURSE = build('kr', 'zh-CN');
export const GRAMMAR_COURSES = { kr: KR_COURSE, ja: JA_COURSE, en: EN_COURSE };

const isCode = (code: string): code is Code => Object.hasOwn(GRAMMAR_COURSES, code);
const turned = new Map<string, StarterGrammarCourse>();

/** Null when the language has none. Always returns the same object. */
export function getGrammarCourse(language: string, locale: UiLocale = 'zh-CN'): StarterGrammarCourse | null {
  const name = language.toLowerCase();
  const code = OTHER_CODES[name] ?? name;
  if (!isCode(code)) return null;
  if (locale === 'zh-CN') return GRAMMAR_COURSES[code];
  const place = `${code} ${locale}`;
  const course = turned.get(place) ?? build(code, locale);
  turned.set(place, course);
  return course;
}
