import type {
  ConfusionPoint,
  Etymology,
  GrammarPattern,
  LearningAids,
  SemanticNetwork,
  SpokenForm,
  UsageDetails,
  WordContext,
  WordNotes,
} from './word';

export interface WordSearchHit {
  id: string;
  word: string;
  reading?: string;
  pronunciation?: string;
  hinshi?: string;
  translation?: string;
  /** "translation" when the query was found in a meaning. */
  matchedOn?: string;
  /** Some of the word books that hold the word; `bookCount` counts them all. */
  books?: { name: string }[];
  bookCount?: number;
  userState?: { status?: string; handwriteCount?: number };
}

export interface SearchWordPage {
  records: WordSearchHit[];
}

export interface SearchExample {
  id?: string;
  wordId: string;
  word?: string;
  reading?: string;
  sentence: string;
  translationCn?: string;
  translationEn?: string;
}

/** An entry of the grammar library: a chapter, a "subcategory" or a category. */
export interface GrammarHit {
  id: string;
  kind?: string;
  title?: string;
  titleAlt?: string;
  /** Where it stands. */
  breadcrumb?: string;
  categoryName?: string;
  subcategoryName?: string;
  summary?: string;
}

export interface ExamHit {
  id: string;
  title?: string;
  examFamily?: string;
  examLevel?: string;
  year?: number;
  session?: string;
}

export type SearchType = 'word' | 'example' | 'grammar' | 'exam' | 'book';

export interface UnifiedSearchResult {
  words?: WordSearchHit[];
  examples?: SearchExample[];
  grammar?: GrammarHit[];
  exams?: ExamHit[];
  books?: { id: string; name?: string }[];
  counts?: Partial<Record<string, number>>;
  /** A part of the search failed, so that something may be missing. */
  partial?: boolean;
}

export interface TrendingTerm {
  rank: number;
  term: string;
  wordId?: string;
  word?: string;
  translation?: string;
  /** "hits" for terms that learners really looked up. */
  source?: string;
  hits?: number;
}

export interface TrendingTerms {
  items: TrendingTerm[];
  source?: string;
}

export interface DailyPick {
  date: string;
  word: WordSearchHit;
  example?: { sentence: string; translationCn?: string; translationEn?: string };
}

export interface ResolveMeaningRequest {
  /** As it stands in the text. */
  sourceToken: string;
  lookupTerm: string;
  language: string;
  contextSentence: string;
  contextTranslation: string;
}

export interface MeaningReply {
  meaning?: string;
  source?: string;
  detail?: string;
  reading?: string;
  partOfSpeech?: string;
  inflection?: string;
}

export interface WordDetailExample {
  id: string;
  sentence: string;
  translationCn?: string;
  translationEn?: string;
  audioUrl?: string;
  createdAt?: string;
  updatedAt?: string;
  exampleMeta?: {
    difficulty?: string;
    focus?: string;
    grammarSteps?: string[];
    pronunciation?: SpokenForm;
    analysisStatus?: string;
    /** Thai: the words of the sentence, each as written and romanised. */
    tokens?: { t: string; r?: string }[];
    /** Japanese: the phrases of the sentence. */
    ja?: { bunsetsu?: string[] };
  };
}

/** What a phrase of a Japanese sentence is built of. */
export interface JapaneseChunkDetail {
  reading?: string;
  /** Each piece with the name of its role. */
  parts?: [text: string, tag?: string][];
  lemma?: string;
  meaning?: string;
}

export interface JapaneseDetail {
  pitch?: { accent?: number[]; moras?: string[] };
  conjugation?: { group?: string };
  /** By phrase, without readings and punctuation. */
  lookup?: Record<string, JapaneseChunkDetail>;
}

export interface ThaiDetailSyllable {
  thai?: string;
  romanization?: string;
  tone?: string;
}

export interface ThaiDetail {
  romanization?: string;
  syllables?: ThaiDetailSyllable[];
  tonePattern?: string[];
}

export interface ThaiClassifier {
  word: string;
  romanization?: string;
  translation?: string;
}

export interface WordDetailClass {
  id: string;
  classInfo: {
    id?: string;
    classCode?: string;
    /** The class's name in the learning language, whichever that is. */
    classNameJp?: string;
    classNameCn?: string;
    classNameEn?: string;
    classAbbr?: string;
    description?: string;
  };
  explanation?: string;
  translation?: string;
  translationLong?: string;
  grammarPatterns?: GrammarPattern[];
  confusionPoints?: ConfusionPoint[];
  llmEtymology?: Etymology;
  llmSemanticNetwork?: SemanticNetwork;
  llmUsageDetails?: UsageDetails;
  llmLearningAids?: LearningAids;
  llmContext?: WordContext;
  examples: WordDetailExample[];
}

/** The dictionary's full word. */
export interface WordDetail extends WordNotes {
  id: string;
  word: string;
  reading?: string;
  phonetic?: string;
  romanization?: string;
  kanaReading?: string;
  romajiReading?: string;
  tone?: number;
  wordType?: string;
  translation?: string;
  translationLong?: string;
  explanation?: string;
  memoryTip?: string;
  title?: string;
  languageCode?: string;
  contentLocale?: string;
  audioUrl?: string;
  audio?: string;
  createdAt?: string;
  updatedAt?: string;
  classes?: WordDetailClass[];
  books?: { id: string; name?: string }[];
  japaneseDetail?: JapaneseDetail;
  thai?: ThaiDetail;
  thaiClassifiers?: ThaiClassifier[];
}
