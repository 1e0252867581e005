import type { LanguageCode } from '../../src/core/language';
import { EN_CONTENT } from '../../src/courses/starter/letters/englishLetters';
import { DAKUON, GOJUON, lettersOf, YOON } from '../../src/courses/starter/letters/kana';
import type { ContentGrammarPoint, LetterRule, LetterWords } from '../../src/data/lettersFile';
import type { StarterCourseFile, StarterLessonFile } from '../../src/data/starterFile';
import { readData as read } from './readData';

const ALPHABETS: Partial<Record<LanguageCode, string[]>> = {
  en: EN_CONTENT.allLetters.map(({ main }) => main),
  ja: [...GOJUON, ...DAKUON, ...YOON].flatMap(lettersOf).map(({ main }) => main),
};

/** The letters that learners can hear, and the words and sentences beside them. */
export function letterTexts(language: LanguageCode): string[] {
  const rules = read<LetterRule[]>(language, 'letters/rules') ?? [];
  const packs = read<LetterWords[]>(language, 'letters/words') ?? [];
  const notes = read<ContentGrammarPoint[]>(language, 'letters/notes') ?? [];
  return [
    ...(ALPHABETS[language] ?? []),
    ...rules.flatMap(({ examples }) => examples.map(({ text }) => text)),
    ...packs.flatMap(({ words }) => words.map(({ text }) => text)),
    ...notes.flatMap(({ examples }) => examples.map(({ target }) => target)),
  ];
}

function textsOfLesson({ studyItems, grammarExamples = [], skins = {} }: StarterLessonFile): string[] {
  const scenes = Object.values(skins).flatMap(({ vocabExtra, dialogue }) => {
    const lines = dialogue.map(({ target }) => target);
    // The whole conversation is played in one go.
    return [...vocabExtra.map(({ target }) => target), ...lines, lines.join(' ')];
  });
  return [
    ...studyItems.map(({ speakText }) => speakText),
    ...grammarExamples.map(({ text }) => text),
    ...scenes,
  ];
}

/** Whatever the starter course of a language lets its learners hear. */
export function starterTexts(language: LanguageCode): string[] {
  const { units = [] } = read<StarterCourseFile>(language, 'starter/course') ?? {};
  const lessons = units.flatMap((unit) => unit.lessons);
  return lessons.flatMap((id) => {
    const lesson = read<StarterLessonFile>(language, `starter/${id}`);
    return lesson ? textsOfLesson(lesson) : [];
  });
}
