import type { ExamHit, GrammarHit } from '../../../core/records/search';
import type { AcademyLocalHit } from '../../../courses/lessonSearch';
import type { MessageKey } from '../../../i18n/messages';

export interface AcademyResultRow {
  key: string;
  badgeKey: MessageKey;
  title: string;
  subtitle?: string;
  /** What a tap opens. For every exam that is the list of papers. */
  target: { grammar: GrammarHit } | { lesson: AcademyLocalHit } | 'papers';
}

const examSubtitle = ({ examFamily, examLevel, year, session }: ExamHit): string =>
  [examFamily?.toUpperCase(), examLevel?.toUpperCase(), year, session].filter(Boolean).join(' · ');

/** Grammar, exams and lessons in one list. */
export const academyRows = (
  grammar: GrammarHit[],
  exams: ExamHit[],
  lessons: AcademyLocalHit[],
): AcademyResultRow[] => [
  ...grammar.map((hit) => ({
    key: `grammar:${hit.kind}:${hit.id}`,
    badgeKey: 'study.dictionary.academyKind.grammar' as const,
    title: hit.title ?? '',
    subtitle: hit.breadcrumb || hit.subcategoryName || hit.categoryName || hit.summary,
    target: { grammar: hit },
  })),
  ...exams.map((hit) => ({
    key: `exam:${hit.id}`,
    badgeKey: 'study.dictionary.academyKind.exam' as const,
    title: hit.title ?? '',
    subtitle: examSubtitle(hit),
    target: 'papers' as const,
  })),
  ...lessons.map((hit) => ({
    key: `local:${hit.id}`,
    badgeKey: `study.dictionary.academyKind.${hit.kind}` as const,
    title: hit.title,
    subtitle: hit.subtitle,
    target: { lesson: hit },
  })),
];
