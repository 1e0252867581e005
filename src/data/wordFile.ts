import { type InferOutput, optional, strictObject } from 'valibot';
import { bilingual, list, matching, number, oneOf, text } from './schema';
import { exampleWord, sentence, wordClass } from './sentence';

export type { Bilingual } from './schema';

const sense = strictObject({
  class: wordClass,
  /** Short; several meanings are joined by "；" in Chinese and "; " in English. */
  meaning: bilingual,
  /** When and how it is used, in one or two sentences. */
  note: optional(bilingual),
  /** A definition in the learning language. */
  definition: optional(text),
  examples: list(sentence, 1),
  patterns: optional(
    list(
      strictObject({
        pattern: text,
        meaning: bilingual,
        example: text,
        exampleMeaning: bilingual,
        /** What means something else here than in the examples. */
        words: optional(list(exampleWord, 1)),
      }),
    ),
  ),
  confusions: optional(
    list(
      strictObject({
        word: text,
        reading: optional(text),
        difference: bilingual,
        /** 本词: a sentence with this word. */
        here: optional(text),
        /** 对比: a sentence with the other one. */
        there: optional(text),
        /** What the two sentences say; Thai shows it below them. */
        hereMeaning: optional(bilingual),
        thereMeaning: optional(bilingual),
      }),
    ),
  ),
  etymology: optional(
    strictObject({
      origin: optional(bilingual),
      evolution: optional(bilingual),
      parts: optional(list(strictObject({ part: text, type: text, meaning: bilingual }))),
      culture: optional(bilingual),
    }),
  ),
  related: optional(
    strictObject({
      /** 近义词: what fits into the word's own example. */
      synonyms: optional(
        list(
          strictObject({
            word: text,
            reading: optional(text),
            nuance: bilingual,
            example: optional(text),
            similarity: optional(number),
          }),
        ),
      ),
      antonyms: optional(
        list(strictObject({ word: text, reading: optional(text), example: optional(text) })),
      ),
      hypernym: optional(text),
      /** 下位词: kinds of the thing. Its parts and neighbours are others. */
      hyponyms: optional(list(text)),
      others: optional(list(strictObject({ word: text, reading: optional(text), relation: bilingual }))),
    }),
  ),
  usage: optional(
    strictObject({
      register: optional(text),
      gender: optional(text),
      mistakes: optional(list(strictObject({ mistake: text, correction: text, explanation: bilingual }))),
      honorific: optional(
        strictObject({
          /** 谦让 · 说自己时: a form of the same word, no particle. */
          humble: optional(text),
          /** 礼貌 · 日常对话: what one says in everyday talk, also of oneself. */
          polite: optional(text),
          /** 尊敬 · 说长辈或客人时: a form of the same word, no particle. */
          respectful: optional(text),
        }),
      ),
      /** 常用助词: particles only. Verbs are collocations. */
      particles: optional(
        list(
          strictObject({
            particle: text,
            usage: bilingual,
            example: optional(text),
            exampleMeaning: optional(bilingual),
          }),
        ),
      ),
      /** 口语 and 书面: one phrase, equally polite, for the ear and for the page. */
      spokenWritten: optional(
        strictObject({ spoken: optional(text), written: optional(text), difference: bilingual }),
      ),
    }),
  ),
  aids: optional(
    strictObject({
      level: optional(text),
      rank: optional(number),
      difficulty: optional(number),
      image: optional(bilingual),
      scenes: optional(list(bilingual)),
      /** `from` and `to`: as it is written, and as it sounds. */
      pronunciation: optional(
        list(
          strictObject({
            tip: bilingual,
            point: optional(text),
            error: optional(bilingual),
            from: optional(text),
            to: optional(text),
          }),
        ),
      ),
    }),
  ),
});

const word = strictObject({
  /** Progress is stored under it: never change one. */
  id: matching(/^[a-z0-9]{10}$/i, 'ten letters and digits'),
  word: text,
  /** How it sounds. Phonetic script stands between slashes. */
  reading: text,
  /** Japanese: the kana reading. */
  kana: optional(text),
  /** A transcription where `reading` is not one. */
  phonetic: optional(text),
  /** Like that of a sentence, always with its sound. */
  cantonese: optional(
    strictObject({ hans: text, gz: optional(strictObject({ hant: text, hans: text, jyutping: text })) }),
  ),
  spanish: optional(
    strictObject({
      ipa: text,
      gender: optional(oneOf('m', 'f', 'mf', 'none')),
      lemma: optional(text),
    }),
  ),
  /** Japanese: the beat after which the voice falls, the usual one first; 0 where it stays up. */
  accent: optional(list(number, 1)),
  /** How a verb or an adjective changes: its group in Japanese, and in Korean what its stem alone does not tell. */
  conjugation: optional(oneOf('godan', 'ichidan', 'suru', 'kuru', 'i-adj', 'na-adj', 'regular', 'irregular')),
  /** Thai: each syllable of a longer word. */
  syllables: optional(
    list(
      strictObject({
        text,
        reading: text,
        tone: oneOf('mid', 'low', 'falling', 'high', 'rising'),
      }),
      2,
    ),
  ),
  /** Thai: the words with which it is counted. */
  classifiers: optional(list(strictObject({ word: text, reading: text, meaning: bilingual }), 1)),
  /** A memory aid. */
  tip: bilingual,
  senses: list(sense, 1),
  /** What else stands in patterns, collocations and polite forms, as far as no example explains it. */
  words: optional(list(exampleWord, 1)),
  collocations: optional(
    list(
      strictObject({
        pattern: text,
        meaning: bilingual,
        example: optional(text),
        exampleMeaning: optional(bilingual),
        type: optional(text),
        /** What means something else here than in the examples. */
        words: optional(list(exampleWord, 1)),
      }),
    ),
  ),
  /** 同族词: the whole family, also the word that this one comes from. */
  derivatives: optional(
    list(
      strictObject({
        word: text,
        class: wordClass,
        meaning: bilingual,
        example: optional(text),
        exampleMeaning: optional(bilingual),
      }),
    ),
  ),
  grammar: optional(
    list(
      strictObject({
        title: bilingual,
        explanation: bilingual,
        structure: optional(text),
        examples: list(strictObject({ text, meaning: bilingual })),
      }),
    ),
  ),
  scenes: optional(
    list(
      strictObject({
        label: bilingual,
        type: text,
        text,
        meaning: bilingual,
        explanation: optional(bilingual),
      }),
    ),
  ),
});

/** One theme of a word book: src/data/<language>/words/<id>.json */
export const themeFile = strictObject({
  id: matching(/^[a-z0-9]+(_[a-z0-9]+)*$/, 'small letters, its words joined by "_"'),
  title: bilingual,
  words: list(word, 1),
});

/** src/data/<language>/words/book.json */
export const bookFile = strictObject({
  bookId: matching(/^[a-z0-9]+$/i, 'letters and digits'),
  contentVersion: matching(/^\d{4}-\d\d-\d\d\.\d+$/, 'a date with a serial number, like 2026-09-17.1'),
  name: bilingual,
  description: bilingual,
  /** The theme files in book order, without ".json". */
  themes: list(text, 1),
});

export type ExampleWord = InferOutput<typeof exampleWord>;
export type Example = InferOutput<typeof sentence>;
export type Sense = InferOutput<typeof sense>;
export type WordEntry = InferOutput<typeof word>;
export type ThemeFile = InferOutput<typeof themeFile>;
export type BookFile = InferOutput<typeof bookFile>;
