import { boolean, type InferOutput, optional, strictObject } from 'valibot';
import { bilingual, list, matching, number, text } from './schema';

const id = matching(/^[a-z0-9]+(-[a-z0-9]+)*$/, 'small letters, its words joined by "-"');
const shown = strictObject({ text, roman: text, meaning: bilingual });

/** A Korean letter. Kana and English letters are made by rule. */
export const letterCard = strictObject({
  /** Its sound in Latin letters. */
  r: text,
  main: text,
  sub: text,
  speakText: optional(text),
  soundDesc: bilingual,
  tags: optional(list(text, 1)),
  strokes: optional(text),
  strokeHint: optional(bilingual),
  soundLead: optional(bilingual),
  canFinal: optional(text),
  lecture: optional(list(strictObject({ label: bilingual, text: bilingual }), 1)),
  examples: list(
    strictObject({ hangul: text, romaja: text, meaning: bilingual, note: optional(bilingual) }),
    1,
  ),
  contrast: optional(
    list(
      strictObject({
        char: text,
        kindKo: text,
        kind: bilingual,
        roman: text,
        desc: bilingual,
        active: optional(boolean()),
      }),
      2,
    ),
  ),
  quiz: optional(
    strictObject({
      options: list(strictObject({ char: text, roman: text }), 2),
      answer: number,
      okHint: bilingual,
      failHint: bilingual,
    }),
  ),
});

/** src/data/kr/letters/cards.json */
export const letterCardsFile = strictObject({
  vowel: list(letterCard, 1),
  consonant: list(letterCard, 1),
  compound: list(letterCard, 1),
  double: list(letterCard, 1),
  final: list(letterCard, 1),
});

/** src/data/<language>/letters/rules.json: how letters sound together. */
export const letterRulesFile = list(
  strictObject({
    id,
    title: bilingual,
    category: optional(bilingual),
    summary: optional(bilingual),
    when: bilingual,
    formula: optional(text),
    demoFrom: text,
    demoTo: text,
    steps: optional(
      list(strictObject({ before: text, after: text, romaja: text, note: optional(bilingual) }), 1),
    ),
    examples: list(shown, 1),
    tip: bilingual,
  }),
  1,
);

/** src/data/<language>/letters/words.json: the first words, by theme. */
export const letterWordsFile = list(strictObject({ id, title: bilingual, words: list(shown, 1) }), 1);

/** src/data/<language>/letters/notes.json: the first notes on grammar. */
export const letterNotesFile = list(
  strictObject({
    id,
    nameKo: optional(text),
    title: bilingual,
    category: optional(bilingual),
    summary: optional(bilingual),
    pattern: bilingual,
    explanation: bilingual,
    examples: list(strictObject({ target: text, roman: optional(text), meaning: bilingual }), 1),
    quiz: optional(
      strictObject({ question: bilingual, options: list(text, 2), answer: number, hint: bilingual }),
    ),
  }),
  1,
);

const told = { about: bilingual };

/** src/data/kr/letters/overview.json: the way from the first letter to the first conversation, and phrases for it. */
export const lettersOverviewFile = strictObject({
  heroBadge: bilingual,
  /** The middle one stands out. */
  heroSubtitle: strictObject({ pre: bilingual, accent: bilingual, post: bilingual }),
  loopSteps: list(strictObject({ mark: bilingual, ...told }), 7),
  /** Letters, rules, words and notes. */
  stages: list(
    strictObject({
      name: bilingual,
      status: bilingual,
      ...told,
      volume: bilingual,
      /** Above the letter lessons of the first stage, and above what is in the others. */
      rowsTitle: optional(bilingual),
      chipsTitle: optional(bilingual),
      /** The first stage has the whole loop. */
      interactions: optional(list(bilingual, 2)),
      ctaLabel: bilingual,
      ctaHint: bilingual,
    }),
    4,
  ),
  guide: strictObject({
    intro: bilingual,
    routeSteps: list(bilingual, 6),
    routeHint: bilingual,
    tipsTitle: bilingual,
    tips: list(strictObject({ ko: text, ...told }), 3),
  }),
  phraseScenes: list(
    strictObject({
      id,
      name: bilingual,
      phrases: list(strictObject({ hangul: text, meaning: bilingual }), 10),
    }),
    1,
  ),
});

export type LettersOverview = InferOutput<typeof lettersOverviewFile>;
export type LetterCard = InferOutput<typeof letterCard>;
export type LetterCardsFile = InferOutput<typeof letterCardsFile>;
export type LetterRule = InferOutput<typeof letterRulesFile>[number];
export type LetterWords = InferOutput<typeof letterWordsFile>[number];
export type ContentGrammarPoint = InferOutput<typeof letterNotesFile>[number];
