/** A text for the learner, written by hand in both languages; Traditional Chinese is derived. */
export interface Bilingual {
  zh: string;
  en: string;
}

/** A word of an example sentence, so that a tap on it needs no server. */
export interface ExampleWord {
  /** Exactly as it stands in the sentence, particle or ending included. */
  token: string;
  /** Its dictionary form. */
  term: string;
  meaning: Bilingual;
  reading?: string;
  class?: string;
  /** What the form says: tense, politeness, particle. */
  note?: Bilingual;
}

export interface Example {
  text: string;
  meaning: Bilingual;
  words?: ExampleWord[];
  cantonese?: CantoneseForms<{ hant: string; hans: string }>;
}

/** Cantonese: the text beside it is Hong Kong's in Traditional characters; without `gz` Guangzhou says the same. */
export interface CantoneseForms<Guangzhou> {
  hans: string;
  gz?: Guangzhou;
}

export interface Sense {
  /** A key of src/data/wordClasses.json. */
  class: string;
  /** Short; several meanings are joined by "；" in Chinese and "; " in English. */
  meaning: Bilingual;
  /** When and how it is used, in one or two sentences. */
  note?: Bilingual;
  /** A definition in the learning language. */
  definition?: string;
  examples: Example[];
  patterns?: { pattern: string; meaning: Bilingual; example: string; exampleMeaning: Bilingual }[];
  confusions?: { word: string; reading?: string; difference: Bilingual; here?: string; there?: string }[];
  etymology?: {
    origin?: Bilingual;
    evolution?: Bilingual;
    parts?: { part: string; type: string; meaning: Bilingual }[];
    culture?: Bilingual;
  };
  related?: {
    synonyms?: { word: string; reading?: string; nuance: Bilingual; example?: string; similarity?: number }[];
    antonyms?: { word: string; reading?: string; example?: string }[];
    hypernym?: string;
    hyponyms?: string[];
    others?: { word: string; reading?: string; relation: Bilingual }[];
  };
  usage?: {
    register?: string;
    gender?: string;
    mistakes?: { mistake: string; correction: string; explanation: Bilingual }[];
    honorific?: { humble?: string; polite?: string; respectful?: string };
    particles?: { particle: string; usage: Bilingual; example?: string; exampleMeaning?: Bilingual }[];
    spokenWritten?: { spoken?: string; written?: string; difference: Bilingual };
  };
  aids?: {
    level?: string;
    rank?: number;
    difficulty?: number;
    image?: Bilingual;
    scenes?: Bilingual[];
    /** `from` and `to`: as it is written, and as it sounds. */
    pronunciation?: { tip: Bilingual; point?: string; error?: Bilingual; from?: string; to?: string }[];
  };
}

export interface WordEntry {
  /** Ten letters and digits. Progress is stored under it: never change one. */
  id: string;
  word: string;
  reading: string;
  /** Japanese: the kana reading. */
  kana?: string;
  /** A transcription where `reading` is not one. */
  phonetic?: string;
  cantonese?: CantoneseForms<{ hant: string; hans: string; jyutping: string }>;
  /** The gender is m, f, mf or none. */
  spanish?: { ipa: string; gender?: string; lemma?: string };
  /** Japanese: the beat after which the voice falls, the usual one first; 0 where it stays up. */
  accent?: number[];
  /** Japanese: how a verb or an adjective changes. */
  conjugation?: string;
  /** Thai: each syllable of a longer word. */
  syllables?: { text: string; reading: string; tone: string }[];
  /** Thai: the words with which it is counted. */
  classifiers?: { word: string; reading: string; meaning: Bilingual }[];
  /** A memory aid. */
  tip: Bilingual;
  senses: Sense[];
  /** What else stands in patterns, collocations and polite forms, as far as no example explains it. */
  words?: ExampleWord[];
  collocations?: {
    pattern: string;
    meaning: Bilingual;
    example?: string;
    exampleMeaning?: Bilingual;
    type?: string;
  }[];
  derivatives?: {
    word: string;
    class: string;
    meaning: Bilingual;
    example?: string;
    exampleMeaning?: Bilingual;
  }[];
  grammar?: {
    title: Bilingual;
    explanation: Bilingual;
    structure?: string;
    examples: { text: string; meaning: Bilingual }[];
  }[];
  scenes?: { label: Bilingual; type: string; text: string; meaning: Bilingual; explanation?: Bilingual }[];
}

/** One theme of a word book: a file of its own. */
export interface ThemeFile {
  id: string;
  title: Bilingual;
  words: WordEntry[];
}

/** src/data/<language>/words/book.json */
export interface BookFile {
  bookId: string;
  contentVersion: string;
  name: Bilingual;
  description: Bilingual;
  /** The theme files in book order, without ".json". */
  themes: string[];
}
