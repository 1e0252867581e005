import type { UiLocale } from '../core/language';
import type { InlineLookup } from '../core/records/word';
import type { CourseLesson, LessonSkin } from '../courses/starter/courseRecords';

// What a lesson knows of its own words, so that a tap on one needs no connection.

interface Entry {
  token: string;
  meaning: string;
  reading?: string;
  detail?: string;
}

/** The first meaning of a word wins. Capitals and blanks around it make no difference. */
function toLookups(entries: readonly Entry[], contentLocale?: UiLocale): InlineLookup[] {
  const known = new Map<string, InlineLookup>();
  for (const { token, meaning, reading, detail } of entries) {
    const key = token.trim().toLowerCase();
    if (!key || known.has(key) || !meaning.trim()) continue;
    known.set(key, { sourceToken: token, lookupTerm: token, meaning, reading, detail, contentLocale });
  }
  return [...known.values()];
}

export const starterLessonLookups = (
  { wordGlossary, studyItems, contentLocale }: CourseLesson,
  skin?: LessonSkin,
): InlineLookup[] =>
  toLookups(
    [
      ...wordGlossary.map(({ target, ...entry }) => ({ token: target, ...entry })),
      ...studyItems.map(({ front, reading, meaning, detail }) => ({
        token: front,
        reading,
        meaning,
        detail,
      })),
      ...(skin?.vocabExtra ?? []).map(({ target, reading, meaning }) => ({
        token: target,
        reading,
        meaning,
      })),
    ],
    contentLocale,
  );

interface LetterExample {
  hangul?: string;
  text?: string;
  romaja?: string;
  roman?: string;
  meaning: string;
  note?: string;
}

export const letterExampleLookups = (examples: readonly LetterExample[]): InlineLookup[] =>
  toLookups(
    examples.map(({ hangul, text, romaja, roman, meaning, note }) => ({
      token: (hangul ?? text ?? '').trim(),
      reading: romaja ?? roman,
      meaning,
      detail: note,
    })),
  );

interface Explained {
  target: string;
  reading?: string;
  meaning: string;
  detail?: string;
}

export const koreanGrammarLookups = ({
  wordGlossary = [],
  keyExpressions = [],
  contentLocale,
}: {
  contentLocale?: UiLocale;
  wordGlossary?: readonly Explained[];
  keyExpressions?: readonly Explained[];
}): InlineLookup[] =>
  toLookups(
    [...wordGlossary, ...keyExpressions].map(({ target, ...entry }) => ({ token: target, ...entry })),
    contentLocale,
  );
