import type { UiLocale } from '../../core/language';
import type { Translate } from '../../i18n/uiLocale';
import { getStarterGrammarCourse, loadGrammarPoints } from '../grammarPoints';
import { getStarterCourse, loadCourseLesson, loadStarterCourse } from './course';
import type { CourseLesson } from './courseRecords';
import { getStarterContent } from './letters/letterContent';
import type { ReviewItemKey } from './reviewKeys';

export interface ReviewQuiz {
  question: string;
  options: string[];
  answerIndex: number;
  /** Shown after the answer, right or wrong. */
  hint: string;
}

export interface ReviewExample {
  text: string;
  reading?: string;
  meaning: string;
}

/** What the review shows of an item, in the interface language. */
export interface StarterReviewCard {
  itemKey: ReviewItemKey;
  front: string;
  frontSub?: string;
  /** Shown with the answer. */
  reading?: string;
  back: string;
  example?: ReviewExample;
  speakText?: string;
  ttsLang?: string;
  /** Without a quiz, learners judge themselves. */
  quiz?: ReviewQuiz;
}

type Card = Omit<StarterReviewCard, 'itemKey'>;

interface Source {
  language: string;
  locale: UiLocale;
  t: Translate;
  /** The loaded lessons, by id. */
  lessons: ReadonlyMap<string, CourseLesson>;
}

function letterCard(letter: string, { language, locale, t }: Source): Card | null {
  const content = getStarterContent(language, locale);
  const found = content?.allLetters.find(({ main }) => main === letter);
  if (!content || !found) return null;
  const { main, sub, r, soundDesc, examples = [], speakText, quiz } = found;
  const [example] = examples;
  return {
    front: main,
    frontSub: sub,
    reading: r,
    back: soundDesc || t('review.readsAs', { reading: r }),
    example: example && { text: example.hangul, reading: example.romaja, meaning: example.meaning },
    speakText: speakText || main,
    ttsLang: content.ttsLang,
    quiz:
      quiz && quiz.options.length > 1
        ? {
            question: t('review.readsAsQuestion', { letter: main }),
            options: quiz.options.map(({ roman }) => roman),
            answerIndex: quiz.answer,
            hint: quiz.okHint,
          }
        : undefined,
  };
}

/** The id ends at the first colon; the word may have some of its own. */
function wordOf(key: string): [id: string, word: string] | null {
  const end = key.indexOf(':');
  return end < 0 ? null : [key.slice(0, end), key.slice(end + 1)];
}

function wordCard(key: string, { language, locale, lessons }: Source): Card | null {
  const [id, word] = wordOf(key) ?? [];
  const content = getStarterContent(language, locale);
  const inPack = content?.vocabPacks.find((pack) => pack.id === id)?.words.find(({ text }) => text === word);
  if (inPack) {
    const { text, roman, meaning } = inPack;
    return { front: text, reading: roman, back: meaning, speakText: text, ttsLang: content?.ttsLang };
  }
  const item = lessons.get(id ?? '')?.studyItems.find(({ keyFront }) => keyFront === word);
  if (!item) return null;
  const { front, reading, meaning, speakText, detail } = item;
  return {
    front,
    reading: reading === front ? undefined : reading,
    back: meaning,
    example: detail ? { text: speakText, meaning: detail } : undefined,
    speakText,
    ttsLang: getStarterCourse(language)?.ttsLang,
  };
}

function noteCard(id: string, { language, locale, lessons }: Source): Card | null {
  const content = getStarterContent(language, locale);
  const note = content?.grammar.find((point) => point.id === id);
  if (note) {
    const [example] = note.examples;
    return {
      front: note.title,
      frontSub: note.pattern,
      back: note.explanation,
      example: example && { text: example.target, reading: example.roman, meaning: example.meaning },
      speakText: example?.target,
      ttsLang: content?.ttsLang,
      quiz: note.quiz && { ...note.quiz, answerIndex: note.quiz.answer },
    };
  }
  const lesson = lessons.get(id);
  if (!lesson?.grammarPoint) return null;
  const [example] = lesson.grammarExamples;
  return {
    front: lesson.title,
    frontSub: lesson.grammarPoint.pattern,
    back: lesson.explanation ?? '',
    example,
    speakText: example?.text,
    ttsLang: getStarterCourse(language)?.ttsLang,
  };
}

function pointCard(id: string, { language, locale }: Source): Card | null {
  const course = getStarterGrammarCourse(language, locale);
  const point = course?.points.find((one) => one.id === id);
  if (!course || !point) return null;
  const [example] = point.examples ?? [];
  return {
    front: point.name,
    frontSub: point.nameCn,
    back: point.explain || point.summary,
    example: example && { text: example.text, reading: example.reading, meaning: example.cn },
    speakText: example?.text,
    ttsLang: course.ttsLang,
    quiz: point.quiz,
  };
}

const CARDS: Record<string, (rest: string, source: Source) => Card | null> = {
  letter: letterCard,
  vocab: wordCard,
  grammar: noteCard,
  gpoint: pointCard,
};

/** The card of an item, or null when this edition does not hold it. */
export function resolveReviewCard(
  language: string,
  itemKey: ReviewItemKey,
  t: Translate,
  locale: UiLocale = 'zh-CN',
  lessons: Source['lessons'] = new Map(),
): StarterReviewCard | null {
  const [kind = '', rest = ''] = wordOf(itemKey) ?? [];
  const card = Object.hasOwn(CARDS, kind) ? CARDS[kind]?.(rest, { language, locale, t, lessons }) : null;
  return card ? { itemKey, ...card } : null;
}

/** The lessons that keys name. Words and notes beside the letters are at hand already. */
const lessonIdsOf = (language: string, keys: readonly ReviewItemKey[]): string[] => {
  const known = new Set(getStarterCourse(language)?.lessons.map(({ id }) => id));
  return [...new Set(keys.map((key) => key.split(':')[1] ?? ''))].filter((id) => known.has(id));
};

/** Loads what the cards show and makes them. Fails when nothing could be loaded. */
export async function loadReviewCards(
  language: string,
  keys: readonly ReviewItemKey[],
  t: Translate,
  locale: UiLocale,
): Promise<StarterReviewCard[]> {
  await loadStarterCourse(language);
  const points = keys.flatMap((key) => (key.startsWith('gpoint:') ? key.slice('gpoint:'.length) : []));
  const [grammar, ...loads] = await Promise.allSettled([
    loadGrammarPoints(language, points, locale),
    ...lessonIdsOf(language, keys).map((id) => loadCourseLesson(language, id, locale)),
  ]);
  const lessons = new Map(
    loads.flatMap((load) => (load.status === 'fulfilled' ? [[load.value.id, load.value]] : [])),
  );
  const cards = keys.flatMap((key) => resolveReviewCard(language, key, t, locale, lessons) ?? []);
  const failed = [grammar, ...loads].find((load) => load.status === 'rejected');
  if (cards.length === 0 && failed) throw failed.reason;
  return cards;
}
