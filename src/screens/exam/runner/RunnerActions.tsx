import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { GradientPill } from '../../../ui/GradientPill';
import { Grid3x3, type Icon } from '../../../ui/icons';
import { glassCircle } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  onQuestionMap(): void;
  label: string;
  icon: Icon;
  disabled?: boolean;
  loading?: boolean;
  onPress(): void;
}

/** Below the questions: the answer sheet, and the way on. */
export function RunnerActions({ onQuestionMap, icon: Mark, ...next }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View style={styles.row}>
      <Tap
        label={t('exam.answerSheet')}
        onPress={onQuestionMap}
        style={[glassCircle(colors, 48), { borderWidth: 1, borderColor: colors.line }]}
      >
        <Grid3x3 size={19} strokeWidth={2.2} color={colors.ink2} />
      </Tap>
      <GradientPill
        flex
        height={48}
        iconRight={<Mark size={17} strokeWidth={2.4} color={colors.onAccent} />}
        {...next}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
