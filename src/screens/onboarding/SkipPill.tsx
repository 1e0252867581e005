import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { fonts } from '../../ui/theme/fonts';
import { useAppTheme } from '../../ui/theme/useAppTheme';

/** Has a background of its own, because a branch of the wallpaper would seem to strike the word out. */
export function SkipPill({ onPress }: { onPress: () => void }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <Tap onPress={onPress} room={5} style={[styles.pill, { backgroundColor: colors.glassBtn }]}>
      <Text style={[styles.label, { color: colors.ink2 }]}>{t('onboarding.tour.skip')}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  pill: { height: 34, borderRadius: 17, paddingHorizontal: 14, justifyContent: 'center' },
  label: { fontSize: 14, fontFamily: fonts.uiMedium },
});
