import type { ExamInsight, ExamQuestion, ExamTeaching } from '../../../core/records/exam';
import type { MessageKey } from '../../../i18n/messages';
import type { Translate } from '../../../i18n/uiLocale';

type TeachingInsight = [titleKey: MessageKey, field: keyof ExamTeaching];

/** What is told about a question, in the order in which it is shown. */
export const TEACHING_INSIGHTS = [
  ['exam.insight.distractors', 'distractorAnalysis'],
  ['exam.insight.reading', 'readingEvidence'],
  ['exam.insight.listening', 'listeningKeywords'],
  ['exam.insight.knowledge', 'knowledgePoints'],
  ['exam.insight.mistakes', 'commonMistakes'],
  ['exam.insight.review', 'recommendedReviews'],
] as const satisfies TeachingInsight[];

const safeStringify = (value: unknown): string => (typeof value === 'string' ? value : JSON.stringify(value));
const firstText = (...values: unknown[]): string =>
  values.map((value) => (typeof value === 'string' ? value.trim() : '')).find(Boolean) ?? '';

function entryLine(entry: unknown): string {
  if (typeof entry !== 'object' || entry === null) return safeStringify(entry);
  const { label, option, title, text, reason, explanation } = entry as Record<string, unknown>;
  const head = firstText(label, option, title);
  const body = firstText(text, reason, explanation);
  if (!body) return safeStringify(entry);
  return head ? `${head}: ${body}` : body;
}

/** The lines of a text, of a list, or of a table from label to text. */
export function normalizeInsight(value?: ExamInsight): string[] {
  if (!value) return [];
  if (typeof value === 'string') return value.trim() ? [value] : [];
  if (typeof value !== 'object') return [String(value)];
  if (Array.isArray(value)) return value.map(entryLine).filter(Boolean);
  return Object.entries(value)
    .filter(([, text]) => Boolean(text))
    .map(
      ([label, text]) =>
        `${label}: ${Array.isArray(text) ? text.map(safeStringify).join('；') : safeStringify(text)}`,
    );
}

/** All that is taught about a question, as one text. */
export function stringifyTeaching(teaching: ExamQuestion['generatedTeaching'], t: Translate): string {
  if (typeof teaching !== 'object') return teaching ? String(teaching) : '';
  const { answerExplanation, distractorAnalysis, commonMistakes } = teaching ?? {};
  return [
    firstText(answerExplanation),
    ...normalizeInsight(distractorAnalysis).map((item) => t('exam.distractorPrefix', { item })),
    ...normalizeInsight(commonMistakes).map((item) => t('exam.mistakePrefix', { item })),
  ]
    .filter(Boolean)
    .join('\n');
}

export const extractAnswerExplanation = ({ teaching, generatedTeaching }: ExamQuestion): string =>
  teaching?.answerExplanation ||
  (typeof generatedTeaching === 'object' && generatedTeaching.answerExplanation) ||
  '';
