import type { ExamPaper } from '../../../core/records/exam';
import type { Translate } from '../../../i18n/uiLocale';
import type { ThemeColors } from '../../../ui/theme/colors';

/** Written by ourselves, and no paper of a real exam. */
export const isOriginalContent = (sourceType?: string): boolean =>
  sourceType === 'llm_original' || sourceType === 'norvaword_original';

/** The colors of an exam's family: one for what is drawn, one for its ground. */
export function familyTone(examFamily: string, colors: ThemeColors): { fg: string; soft: string } {
  if (examFamily === 'jlpt') return { fg: colors.blue, soft: colors.blueSoft };
  if (examFamily === 'cet') return { fg: colors.green, soft: colors.greenSoft };
  if (examFamily === 'topik') return { fg: colors.accent, soft: colors.accentSoft };
  return { fg: colors.amber, soft: colors.amberSoft };
}

/** The name of a paper in the route. English papers are numbered by their kind. */
export function paperDisplayTitle(
  paper: ExamPaper,
  papers: ExamPaper[],
  isEnglish: boolean,
  t: Translate,
): string {
  const { contentKind, year } = paper;
  if (isEnglish && (contentKind === 'full_mock' || contentKind === 'skill_drill')) {
    const kin = papers.filter((other) => other.contentKind === contentKind);
    const n =
      Math.max(
        0,
        kin.findIndex(({ id }) => id === paper.id),
      ) + 1;
    return t(contentKind === 'full_mock' ? 'exam.pane.englishSeqTitle' : 'exam.pane.readingSeqTitle', { n });
  }
  const title = paper.title?.trim();
  if (title) return title;
  if (!year || year <= 0) return t(isEnglish ? 'exam.pane.readingSet' : 'exam.pane.topikSetPlain');
  const session = paper.session?.trim();
  return session ? t('exam.pane.yearSession', { year, session }) : t('exam.pane.yearSet', { year });
}
