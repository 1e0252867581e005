import type { ExamPaper } from '../../../core/records/exam';
import { labelExam, labelLevel } from '../../../courses/examTargets';
import { useUiLocale } from '../../../i18n/uiLocale';
import { FileText } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { familyTone, paperListTitle } from '../rules/paperNames';
import { ListRow } from './ListRow';

interface Props {
  paper: ExamPaper;
  /** Begins with the paper's date, for rows of one exam; elsewhere with the color of its exam. */
  catalog?: boolean;
  /** The number of an English paper among those of its kind. */
  englishSequence?: number;
  onPress(): void;
}

/** One paper of a list. */
export function PaperCard({ paper, catalog = false, englishSequence, onPress }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { session, year, totalQuestions, mockSetCount = 0, variationQuestionCount = 0 } = paper;
  const exam = labelExam(paper.examFamily, paper.examLevel);
  const date = session || (year ? String(year) : labelLevel(paper.examLevel));
  return (
    <ListRow
      lead={catalog ? date : { icon: FileText, ...familyTone(paper.examFamily, colors) }}
      eyebrow={session ? `${exam} · ${session}` : exam}
      title={paperListTitle(paper, englishSequence, t)}
      facts={[
        t('exam.nQuestions', { n: totalQuestions }),
        mockSetCount > 0 && t('exam.nMocks', { n: mockSetCount }),
        variationQuestionCount > 0 && t('exam.nVariations', { n: variationQuestionCount }),
      ]}
      action={catalog ? t('exam.catalogStart') : undefined}
      onPress={onPress}
    />
  );
}
