import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  isCorrect: boolean;
  correctKey: string;
}

/** Right or wrong, the moment an answer is chosen. */
export function VerdictBox({ isCorrect, correctKey }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const look = isCorrect
    ? { color: colors.oliveInk, backgroundColor: colors.oliveSoft }
    : { color: colors.redInk, backgroundColor: colors.redSoft };
  return (
    <AcademyText style={[styles.box, look]}>
      {isCorrect ? t('exam.answerCorrect') : t('exam.answerWrong', { key: correctKey })}
    </AcademyText>
  );
}

const styles = StyleSheet.create({
  box: {
    padding: 10,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 13,
    lineHeight: 19,
    fontWeight: '700',
  },
});
