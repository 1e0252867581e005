import type { UiLocale } from '../language';

/** A prepared answer for one word of an example sentence, so that a tap on it needs no server. */
export interface InlineLookup {
  /** The form that stands in the sentence. */
  sourceToken: string;
  /** Its dictionary form. */
  lookupTerm: string;
  contextSentence?: string;
  contextTranslation?: string;
  meaning: string;
  meaningEn?: string;
  reading?: string;
  partOfSpeech?: string;
  detail?: string;
  inflection?: string;
  /** The pieces that the form in the sentence is built of. */
  parts?: { part: string; label?: string }[];
  contentLocale?: UiLocale;
}

/** An entry of a lesson's glossary. */
export interface LessonGloss {
  lemma: string;
  meaning: string;
  meaningEn?: string;
  reading?: string;
  partOfSpeech?: string;
  detail?: string;
  contextSentence?: string;
  contextTranslation?: string;
  contentLocale?: UiLocale;
}

export interface GrammarPattern {
  pattern: string;
  meaning: string;
  example?: string;
  exampleTranslation?: string;
  /** The built-in books write it this way. */
  example_translation?: string;
  note?: string;
}

export interface ConfusionPoint {
  confusedWith: string;
  reading?: string;
  difference?: string;
  usageA?: string;
  usageB?: string;
  exampleThisTranslation?: string | null;
  exampleOtherTranslation?: string | null;
}

export interface Etymology {
  origin?: string | null;
  loanSource?: string | null;
  evolution?: string | null;
  components?: { part: string; type?: string; meaning?: string }[];
  culturalNote?: string | null;
}

export interface SemanticNetwork {
  synonyms?: { word: string; reading?: string; nuance?: string; example?: string; similarity?: number }[];
  antonyms?: { word: string; reading?: string; example?: string }[];
  hypernym?: string | null;
  hyponyms?: string[];
  relatedWords?: { word: string; reading?: string; relation?: string }[];
}

export interface UsageDetails {
  genderUsage?: string | null;
  registerLevel?: string | null;
  commonMistakes?: { mistake: string; correction: string; explanation?: string }[];
  honorificForms?: { humble?: string | null; polite?: string | null; respectful?: string | null };
  commonParticles?: { particle: string; usage?: string; example?: string; exampleTranslation?: string }[];
  spokenVsWritten?: { spoken?: string | null; written?: string | null; difference?: string | null };
  regionVariants?: { region: string; variant: string; note?: string }[];
}

export type PronunciationTip =
  | {
      tip?: string;
      point?: string;
      commonError?: string;
      /** How it is written, and how it sounds. */
      from?: string;
      to?: string;
    }
  | string;

export interface LearningAids {
  jlptLevel?: string | null;
  examLevel?: string | null;
  examFrequency?: string | null;
  frequencyRank?: number | null;
  difficultyScore?: number | null;
  mnemonicImage?: string | null;
  glyphHint?: string | null;
  strokeOrderNote?: string | null;
  usageScenarios?: string[];
  pronunciationTips?: PronunciationTip[];
  examTips?: { point: string; explanation?: string; example?: string }[];
}

export interface WordContext {
  title?: string;
  scenarios?: {
    id?: string | number;
    scenarioLabel?: string;
    scenarioType?: string;
    sentence: string;
    translation?: string;
    explanation?: string;
    difficulty?: string;
  }[];
}

export interface Derivative {
  word: string;
  partOfSpeech?: string;
  meaning?: string;
  relation?: string;
  example?: string;
  exampleTranslation?: string;
}

export interface RelatedGrammar {
  title: string;
  /** The interface language in which the title is written. Without it, it is a pattern of the learning language. */
  titleLocale?: UiLocale;
  explanation?: string;
  structure?: string;
  examples?: { sentence: string; translation?: string }[];
}

export interface Collocation {
  type?: 'collocation' | 'synonym' | 'antonym' | 'homophone' | 'similar' | (string & {});
  pattern: string;
  meaning?: string;
  example?: string;
  exampleTranslation?: string;
  frequency?: number;
}

export interface SpanishFacts {
  ipa?: string;
  gender?: string;
  lemma?: string;
}

export interface LectureSegment {
  highlightCard?: string;
  transcript?: string;
}

export type LearningType = 'new' | 'review';

export interface ExampleSentence {
  id?: string;
  sentence: string;
  translationCn?: string;
  translationEn?: string;
  audioUrl?: string;
  exampleMeta?: {
    difficulty?: string;
    focus?: string;
    analysisStatus?: string;
    grammarSteps?: string[];
    pronunciation?: SpokenForm;
  };
}

export interface SpokenForm {
  written?: string;
  spoken?: string;
  rule?: string;
}

export interface PlanWordClass {
  id?: string;
  classId?: string;
  classInfo?: {
    id?: string;
    classCode?: string;
    classNameCn?: string;
    classNameNative?: string;
    classNameEn?: string;
    classAbbr?: string;
  };
  translation?: string;
  translationLong?: string;
  explanation?: string;
  examples?: ExampleSentence[];
  grammarPatterns?: GrammarPattern[];
  confusionPoints?: ConfusionPoint[];
  llmEtymology?: Etymology;
  llmSemanticNetwork?: SemanticNetwork;
  llmUsageDetails?: UsageDetails;
  llmLearningAids?: LearningAids;
}

/** What is told about a word beyond its senses. */
export interface WordNotes {
  spanish?: SpanishFacts;
  llmLectureSegments?: LectureSegment[];
  llmContext?: WordContext;
  llmDerivatives?: Derivative[];
  llmRelatedGrammar?: RelatedGrammar[];
  llmCollocations?: Collocation[];
  inlineLookups?: InlineLookup[];
}

/** A word as the server's plan and the built-in books deliver it. */
export interface PlanWord extends WordNotes {
  id: string;
  word: string;
  reading?: string;
  kanaReading?: string;
  contentLocale?: UiLocale;
  /** The form in which a Cantonese word is written, such as "hans:gz". */
  cantoneseForm?: string;
  romanization?: string;
  phonetic?: string;
  tone?: number;
  wordType?: string;
  hinshi?: string;
  learningType?: LearningType;
  translation?: string;
  translationLong?: string;
  explanation?: string;
  memoryTip?: string;
  audioUrl?: string;
  audio?: string;
  classes?: PlanWordClass[];
}

export interface ClassroomExample {
  /** The sentence in the learning language, whichever that is. */
  jp: string;
  cn?: string;
  audioUrl?: string;
  difficulty?: string;
  focus?: string;
  grammarSteps?: string[];
  pronunciation?: SpokenForm;
  analysisStatus?: 'approved' | 'draft';
}

/** One sense of a word. */
export interface ClassroomWordClass {
  id?: string;
  className?: string;
  classCode?: string;
  translation: string;
  translationLong?: string;
  explanation?: string;
  examples: ClassroomExample[];
  grammarPatterns: GrammarPattern[];
  confusionPoints: ConfusionPoint[];
  etymology?: Etymology;
  semanticNetwork?: SemanticNetwork;
  usageDetails?: UsageDetails;
  learningAids?: LearningAids;
}

/** The word under study: every study, lookup, handwriting and game screen works on this record. */
export interface ClassroomWord extends WordNotes {
  id: string;
  word: string;
  reading?: string;
  /** The same in Latin letters, for typing: `reading` may be kana. */
  romajiReading?: string;
  /** The interface language that its explanations are already written in. */
  contentLocale?: UiLocale;
  /** The form in which a Cantonese word is written, such as "hans:gz". */
  cantoneseForm?: string;
  romanization?: string;
  tone?: number;
  wordType?: string;
  learningType?: LearningType;
  translation: string;
  translationLong?: string;
  explanation?: string;
  memoryTip?: string;
  classes: ClassroomWordClass[];
  audioUrl?: string;
}
