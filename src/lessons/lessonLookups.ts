import type { UiLocale } from '../core/language';
import type { InlineLookup } from '../core/records/word';
import type { CourseLesson, LessonSkin } from '../courses/starter/courseRecords';
import { targetReading, targetText } from '../courses/starter/skinLines';

// What a lesson knows of its own words, so that a tap on one needs no connection.

interface Entry {
  token: string;
  meaning: string;
  reading?: string;
  detail?: string;
}

/** The first meaning of a word wins. Capitals and blanks around it make no difference. */
export function appendLookup(
  list: InlineLookup[],
  seen: Set<string>,
  entry: Entry,
  contentLocale?: UiLocale,
): void {
  const { token, meaning, reading, detail } = entry;
  const key = token.trim().toLowerCase();
  if (!key || seen.has(key) || !meaning.trim()) return;
  seen.add(key);
  list.push({ sourceToken: token, lookupTerm: token, meaning, reading, detail, contentLocale });
}

function toLookups(entries: readonly Entry[], contentLocale?: UiLocale): InlineLookup[] {
  const list: InlineLookup[] = [];
  const seen = new Set<string>();
  for (const entry of entries) appendLookup(list, seen, entry, contentLocale);
  return list;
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
      ...(skin?.vocabExtra ?? []).map((line) => ({
        token: targetText(line),
        reading: targetReading(line),
        meaning: line.meaning,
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

/** @public */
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
