import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { Chip } from './Chip';

/** Which of the two pages of a chapter this is. */
export function StepBanner({ current, caption }: { current: 1 | 2; caption: string }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <View style={styles.row}>
      <Chip label={t('grammar.page', { current, total: 2 })} color={colors.accentInk} />
      <AcademyText style={[styles.caption, { color: colors.ink3 }]}>{caption}</AcademyText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 2 },
  caption: { fontSize: 13, lineHeight: 18 },
});
