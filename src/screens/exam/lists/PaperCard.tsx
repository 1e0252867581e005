import type { ExamPaper } from '../../../core/records/exam';
import { labelExam, labelLevel } from '../../../courses/examTargets';
import { useUiLocale } from '../../../i18n/uiLocale';
import { paperListTitle } from '../rules/paperNames';
import { ListRow } from './ListRow';

interface Props {
  paper: ExamPaper;
  /** The number of an English paper among those of its kind. */
  englishSequence?: number;
  onPress(): void;
}

/** One paper of a list. */
export function PaperCard({ paper, englishSequence, onPress }: Props) {
  const { t } = useUiLocale();
  const { session, year, totalQuestions, mockSetCount = 0, variationQuestionCount = 0 } = paper;
  const exam = labelExam(paper.examFamily, paper.examLevel);
  return (
    <ListRow
      mark={session || (year ? String(year) : labelLevel(paper.examLevel))}
      eyebrow={session ? `${exam} · ${session}` : exam}
      title={paperListTitle(paper, englishSequence, t)}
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
