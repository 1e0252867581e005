import { View } from 'react-native';
import type { ExamPaper } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { glassCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { QuestionAudio } from '../question/QuestionAudio';

/** All that is to be heard in a paper, in one piece. */
export function PaperAudio({ paper }: { paper: ExamPaper }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  if (!paper.audioPath) return null;
  return (
    <View style={[glassCard(colors), { padding: 14 }]}>
      <QuestionAudio src={paper.audioPath} label={t('exam.fullAudio')} />
    </View>
  );
}
