import type { ExamPaper } from '../../../core/records/exam';
import { labelExam } from '../../../courses/examTargets';
import type { MessageKey } from '../../../i18n/messages';
import type { Translate } from '../../../i18n/uiLocale';
import type { ThemeColors } from '../../../ui/theme/colors';

/** Whether we have written the content ourselves; it is then no paper of a real exam. */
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

interface Kind {
  sourceType?: string;
  contentKind?: string;
  languageCode?: string;
}

/** What a paper is called by its kind; only papers of the real exam are 真题. */
export function kindLabel({ sourceType, contentKind, languageCode }: Kind): MessageKey {
  if (!isOriginalContent(sourceType)) return 'exam.papers';
  if (contentKind === 'skill_drill') return 'exam.drills';
  if (contentKind === 'section_test') return 'exam.sectionTest';
  return languageCode === 'en' ? 'exam.englishSet' : 'exam.originalMock';
}

/** The name of a paper in a list. `sequence` is the number of an English paper among those of its kind. */
export function paperListTitle(paper: ExamPaper, sequence: number | undefined, t: Translate): string {
  const { title, contentKind, languageCode, sourceType } = paper;
  const name = title || `${labelExam(paper.examFamily, paper.examLevel)} ${t(kindLabel(paper))}`;
  if (languageCode !== 'en' || !isOriginalContent(sourceType)) return name;
  if (sequence && contentKind === 'full_mock') return t('exam.englishSeq', { n: sequence });
  if (sequence && contentKind === 'skill_drill') return t('exam.readingSeq', { n: sequence });
  const set = t('exam.englishSet');
  return name.replaceAll('阅读综合模拟', set).replaceAll('综合模拟', set);
}
