import type { LanguageCode } from '../../src/core/language';
import { EN_CONTENT } from '../../src/courses/starter/letters/englishLetters';
import { DAKUON, GOJUON, lettersOf, YOON } from '../../src/courses/starter/letters/kana';
import type { ContentGrammarPoint, LetterRule, LetterWords } from '../../src/data/lettersFile';
import type { StarterCourseFile, StarterGoalsFile, StarterLessonFile } from '../../src/data/starterFile';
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

/** The written answers of a Korean lesson, and the words that it lists, which have a speaker each. */
function textsAsked({ skins, words = [] }: StarterLessonFile, goals: StarterGoalsFile): string[] {
  const heard = goals.exercises.core?.heard ?? [];
  const scene = (skins?.core?.dialogue ?? []).map(({ target }) => target);
  const lines = [...scene, ...heard.flatMap(({ options }) => options)];
  const listed = [...words, ...goals.words].map(({ token }) => token);
  return [
    ...heard.flatMap(({ options, answer }) => options[answer] ?? []),
    ...listed.filter((word) => lines.some((line) => line.includes(word))),
  ];
}

/** Whatever the starter course of a language lets its learners hear. */
export function starterTexts(language: LanguageCode): string[] {
  const { units = [] } = read<StarterCourseFile>(language, 'starter/course') ?? {};
  const lessons = units.flatMap((unit) => unit.lessons);
  return lessons.flatMap((id) => {
    const lesson = read<StarterLessonFile>(language, `starter/${id}`);
    const goals = read<StarterGoalsFile>(language, `starter/${id}/goals`);
    return lesson ? [...textsOfLesson(lesson), ...(goals ? textsAsked(lesson, goals) : [])] : [];
  });
}
