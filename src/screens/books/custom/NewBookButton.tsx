import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Plus } from '../../../ui/icons';
import { controlPressed } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

export function NewBookButton({ onPress }: { onPress(): void }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <Tap
      label={t('profile.cb.new')}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: colors.accentInk }]}
      pressedStyle={controlPressed}
    >
      <Plus color={colors.onAccent} size={15} strokeWidth={2.6} />
      <Text style={[styles.label, { color: colors.onAccent }]}>{t('profile.cb.new')}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    borderRadius: 18,
    paddingLeft: 11,
    paddingRight: 14,
  },
  label: { fontSize: 13, lineHeight: 18, fontWeight: '700' },
});
