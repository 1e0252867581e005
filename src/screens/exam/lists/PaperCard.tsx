import type { ExamPaper } from '../../../core/records/exam';
import { labelExam, labelLevel } from '../../../courses/examTargets';
import type { MessageKey } from '../../../i18n/messages';
import { type Translate, useUiLocale } from '../../../i18n/uiLocale';
import { isOriginalContent } from '../rules/paperNames';
import { ListRow } from './ListRow';

interface Props {
  paper: ExamPaper;
  /** The number of an English paper among those of its kind. */
  sequence?: number;
  onPress(): void;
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

function titleOf(paper: ExamPaper, sequence: number | undefined, t: Translate): string {
  const { title, contentKind, languageCode, sourceType } = paper;
  const name = title || `${labelExam(paper.examFamily, paper.examLevel)} ${t(kindLabel(paper))}`;
  if (languageCode !== 'en' || !isOriginalContent(sourceType)) return name;
  if (sequence && contentKind === 'full_mock') return t('exam.englishSeq', { n: sequence });
  if (sequence && contentKind === 'skill_drill') return t('exam.readingSeq', { n: sequence });
  const set = t('exam.englishSet');
  return name.replaceAll('阅读综合模拟', set).replaceAll('综合模拟', set);
}

/** One paper of a list. */
export function PaperCard({ paper, sequence, onPress }: Props) {
  const { t } = useUiLocale();
  const { session, year, totalQuestions, mockSetCount = 0, variationQuestionCount = 0 } = paper;
  const exam = labelExam(paper.examFamily, paper.examLevel);
  return (
    <ListRow
      mark={session || (year ? String(year) : labelLevel(paper.examLevel))}
      eyebrow={session ? `${exam} · ${session}` : exam}
      title={titleOf(paper, sequence, t)}
      facts={[
        t('exam.nQuestions', { n: totalQuestions }),
        mockSetCount > 0 && t('exam.nMocks', { n: mockSetCount }),
        variationQuestionCount > 0 && t('exam.nVariations', { n: variationQuestionCount }),
      ]}
      action={t('exam.catalogStart')}
      onPress={onPress}
    />
  );
}
