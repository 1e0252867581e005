import type {
  ContentGrammarPoint,
  LetterRule,
  LettersOverview,
  LetterWords,
} from '../../../data/lettersFile';
import { koreanReading } from '../../../lang/korean/koreanReading';
import type { LetterLessonSource } from './letterRecords';

interface Parts {
  lessons: readonly LetterLessonSource[];
  rules: readonly LetterRule[];
  vocabPacks: readonly LetterWords[];
  grammar: readonly ContentGrammarPoint[];
}

/** Where each stage leads, and the kind of mark under which its progress is kept. */
const STAGES = [
  { ctaRoute: 'StarterLessons', progKey: 'letter' },
  { ctaRoute: 'StarterPronunciation', progKey: 'rule' },
  { ctaRoute: 'StarterVocabulary', progKey: 'vocab' },
  { ctaRoute: 'StarterGrammar', progKey: 'grammar' },
] as const;

const SHOWN_LETTERS = 3;

/** The Korean course at one glance: four stages with what is in them, and phrases by scene. */
export function koreanOverview(file: LettersOverview, { lessons, rules, vocabPacks, grammar }: Parts) {
  const contents = [
    lessons.map(({ id, title, letters }) => {
      const first = letters.slice(0, SHOWN_LETTERS).map(({ main }) => main);
      return { id, title, text: `${first.join(' ')} …` };
    }),
    rules.map(({ id, title, demoFrom }) => ({ id, title, text: demoFrom })),
    vocabPacks.map(({ id, title, words }) => ({ id, title, text: words[0]?.text ?? '' })),
    grammar.map(({ id, title, nameKo = '' }) => ({ id, title, text: nameKo })),
  ];
  const stateOf = (i: number) => (i === 0 ? 'active' : 'next');
  return {
    ...file,
    pathNodes: file.stages.map(({ name, volume }, i) => ({
      tag: `STAGE ${i}`,
      name,
      meta: volume,
      state: stateOf(i),
    })),
    stages: file.stages.map((stage, i) => ({
      ...stage,
      ...STAGES[i],
      badge: `${i}`,
      statusKind: stateOf(i),
      /** Learners may begin with any of them. */
      unlocked: true,
      interactions: stage.interactions ?? file.loopSteps.map(({ mark }) => mark),
      contents: contents[i] ?? [],
    })),
    phraseScenes: file.phraseScenes.map((scene) => ({
      ...scene,
      phrases: scene.phrases.map((phrase) => ({ ...phrase, romaja: koreanReading(phrase.hangul) })),
    })),
  };
}

export type KoreanOverview = ReturnType<typeof koreanOverview>;
