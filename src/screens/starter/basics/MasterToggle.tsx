import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Check } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  isDone: boolean;
  onPress(): void;
}

/** Says whether the learner knows something, and lets them say so. */
export function MasterToggle({ isDone, onPress }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const ink = isDone ? colors.greenInk : colors.ink2;
  return (
    <Tap
      on={isDone}
      haptic="selection"
      room={6}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: isDone ? colors.greenSoft : colors.academySurface }]}
    >
      <Check size={13} strokeWidth={2.6} color={ink} />
      <Text style={[styles.text, { color: ink }]}>
        {t(isDone ? 'starter.masteredToggle' : 'starter.markMastered')}
      </Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    minHeight: 32,
    borderRadius: 16,
    paddingHorizontal: 12,
    alignSelf: 'flex-start',
  },
  text: { fontSize: 12.5, lineHeight: 18, fontWeight: '700' },
});
