import type { UiLocale } from '../language';
import type { InlineLookup, PlanWord } from './word';

/** What a learner prepares for, as the server names it. */
export interface ExamScope {
  examFamily: string;
  examLevel: string;
}

export interface ExamSection {
  id: string;
  title: string;
  instructions?: string;
  skill?: string;
  itemType?: string;
  sectionKey?: string;
}

export interface ExamPaper {
  id: string;
  title: string;
  year?: number;
  session?: string;
  languageCode: string;
  examFamily: string;
  examLevel: string;
  sourceType: 'official_past_paper' | 'llm_original' | 'norvaword_original';
  contentKind?: 'full_mock' | 'section_test' | 'skill_drill' | '';
  /** The interface language in which its texts are. */
  contentLocale?: UiLocale;
  totalQuestions: number;
  durationMinutes: number;
  /** The audio of the whole paper. */
  audioPath?: string;
  mockSetCount?: number;
  variationQuestionCount?: number;
  sections?: ExamSection[];
  /** Only when asked for. */
  questionIndex?: { id: string; skill: string }[];
}

export interface ExamOption {
  key?: string;
  value?: string;
  label?: string;
  text?: string;
  imageUrl?: string;
  altText?: string;
  /** Only where the option speaks the interface's language: the others are in the learning language. */
  contentLocale?: UiLocale;
}

export interface ExamVocabularyItem {
  id: string;
  surfaceText: string;
  baseForm?: string;
  reading?: string;
  meaning?: string;
  role?: string;
  systemWordId?: string;
  /** "linked" where a word book has the word. */
  linkStatus?: string;
  /** The word as the word book has it. */
  word?: Partial<PlanWord>;
}

/** A word of questions that went wrong. */
export interface ExamWeakWord extends Omit<ExamVocabularyItem, 'id' | 'systemWordId' | 'linkStatus'> {
  id?: string;
}

type InsightEntry =
  | string
  | { label?: string; option?: string; title?: string; text?: string; reason?: string; explanation?: string };

/** A text, a list, or a map from label to text. A server may write a number or a yes without quotes. */
export type ExamInsight = string | number | boolean | InsightEntry[] | Record<string, unknown>;

export interface ExamTeaching {
  answerExplanation?: string;
  distractorAnalysis?: ExamInsight;
  readingEvidence?: ExamInsight;
  listeningKeywords?: ExamInsight;
  knowledgePoints?: ExamInsight;
  commonMistakes?: ExamInsight;
  recommendedReviews?: ExamInsight;
}

export interface ExamQuestion {
  id: string;
  sectionId?: string;
  orderNum?: number;
  questionNumber?: number | string;
  skill?: string;
  itemType?: string;
  promptText?: string;
  passageText?: string;
  /** A list, whose texts take the keys A, B, C …, or a map by key. */
  options?: (string | ExamOption)[] | Record<string, string | ExamOption>;
  /** A key, a letter A to H, or a digit 1 to 8 for the same places. */
  correctAnswer?: string;
  audioUrl?: string;
  vocabulary?: ExamVocabularyItem[];
  /** Prepared answers for words of the prompt and the passage. */
  inlineLookups?: Partial<InlineLookup>[];
  teaching?: ExamTeaching;
  /** Stands in when `teaching` explains nothing. */
  generatedTeaching?:
    | string
    | number
    | boolean
    | Pick<ExamTeaching, 'answerExplanation' | 'distractorAnalysis' | 'commonMistakes'>;
  visualSpec?: {
    /** The same in Simplified characters, for Cantonese papers. */
    promptHans?: string;
    passageHans?: string;
    optionsHans?: string[];
    audio?: { status?: string; required?: boolean };
  };
  sourceQuestionId?: string;
  paperId?: string;
  paperTitle?: string;
  contentLocale?: UiLocale;
}

export interface ExamMockSet {
  id: string;
  title: string;
  setNumber?: number;
  totalQuestions: number;
  durationMinutes: number;
  difficultyLevel?: string;
  /** Only when it is read by itself. */
  questions?: ExamQuestion[];
}

/** Kept for offline use; nobody reads more than its id. */
export interface ExamPack {
  id: string;
}

/** The server answers one run with one attempt, however often it is handed in. */
export interface ExamSubmission {
  runId?: string;
  mode: 'practice' | 'exam';
  /** Questions of one skill out of a paper, which may be all that there is to read in it. */
  isDrill?: boolean;
  /** One for each question; the empty text where none was chosen. */
  answers: { questionId: string; selectedAnswer: string; timeSpentSec: number }[];
}

export interface ExamKnowledgePointRef {
  id: string;
  canonicalName: string;
  category: string;
  minLevel?: string;
  questionCount?: number;
  contentLocale?: UiLocale;
}

export interface ExamReviewAnswer {
  question: ExamQuestion;
  selectedAnswer?: string;
  isCorrect: boolean;
  timeSpentSec?: number;
  /** The primary one is what the question is mainly about. */
  knowledgePoints?: (ExamKnowledgePointRef & { isPrimary?: boolean })[];
}

export interface ExamAttemptReview {
  paper: ExamPaper;
  answers: ExamReviewAnswer[];
  correctCount: number;
  score: number;
  /** What everything right would have brought; 0 where there was nothing to score. */
  maximumScore?: number;
  totalQuestions: number;
  scoredQuestions?: number;
  /** Written answers that nobody has scored yet. */
  writingPendingCount?: number;
  isSimulatedEstimate?: boolean;
  estimatedLevel?: string;
  listeningScore?: number;
  readingScore?: number;
}

export interface ExamAttemptSummary {
  attemptId: string;
  paperId: string;
  title: string;
  score: number;
  maximumScore?: number;
  correctCount: number;
  totalQuestions: number;
  contentKind?: string;
  sourceType?: string;
  targetType?: string;
  submittedAt: string;
  languageCode?: string;
  examFamily?: string;
  examLevel?: string;
}

export interface ExamAttemptPage {
  list: ExamAttemptSummary[];
  total: number;
}

export interface ExamDashboard {
  stats?: { totalPoints: number; rememberedPoints: number };
  continuePoint?: { id: string; canonicalName: string };
  /** Only when the overview was asked for. */
  overviewAttempts?: ExamAttemptPage;
  reviewSummary?: { dueCount: number };
  dueReviewCount?: number;
  attemptCount?: number;
  avgRecentScore?: number;
  recommended?: ExamKnowledgePointRef[];
}

export interface ExamDraftTarget {
  targetType: string;
  targetId: string;
  mode?: string;
}

/** The answers of an unfinished exam. */
export interface ExamAttemptDraft extends ExamDraftTarget {
  /** Everything that is answered until the exam is handed in is one run. */
  runId?: string;
  answers: { questionId: string; selectedAnswer: string }[];
  questionIndex: number;
  /** Null in a run without a time limit. */
  remainingSeconds: number | null;
  startedAt: string;
}

/** What the server says of a run that was handed in: it has no draft any more. */
export interface ExamRunEnd {
  attemptId: string;
}

export interface ExamKnowledgeNode extends ExamKnowledgePointRef {
  /** "point" for a knowledge point, anything else is a group. */
  nodeKind: string;
  parentId?: string;
  /** Empty for every level. */
  levels?: string[];
  progress?: { status?: 'remembered' | 'forgotten' | 'learning'; nextReviewAt?: string };
}

export interface ExamKnowledgeStats {
  totalPoints: number;
  rememberedPoints: number;
  learningPoints: number;
  dueReviews: number;
}

export interface ExamKnowledgeTree {
  nodes: ExamKnowledgeNode[];
  stats: ExamKnowledgeStats;
}

export interface ExamKnowledgePointStudy {
  canonicalName: string;
  descriptionZh?: string;
  formationText?: string;
  content?: Record<string, unknown>;
  examples?: unknown[];
  questions?: ExamQuestion[];
  variations?: ExamQuestion[];
  progress?: KnowledgePointProgress;
  contentLocale?: UiLocale;
}

export interface KnowledgePointProgress {
  correctCount: number;
  wrongCount: number;
  status?: string;
  exposureCount?: number;
  nextReviewAt?: string;
}

export interface KnowledgeAnswerItem {
  questionId: string;
  source: 'official' | 'variation';
  selectedAnswer: string;
}

/** The answers to the questions of an exam point, which count once however often they are sent. */
export interface ExamRound {
  runId?: string;
  items: KnowledgeAnswerItem[];
}

export interface KnowledgePracticeResult {
  /** The point counts as remembered from now on. */
  lighted: boolean;
  results: { questionId: string; isCorrect: boolean; correctAnswer?: string }[];
  progress?: KnowledgePointProgress;
}

export interface KnowledgeReviewResult {
  /** Whether the point stays remembered. */
  passed: boolean;
  intervalDays: number;
}

export interface ExamReviewItem {
  knowledgePoint: ExamKnowledgePointRef;
  questions: ExamQuestion[];
}

export interface ExamReviewQueue {
  items: ExamReviewItem[];
  dueCount: number;
}

export interface ExamReviewSummary {
  dueCount?: number;
  byCategory: Record<string, number>;
}
