import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { AcademyResultRow } from '../academy/academyRows';
import { ResultRow, RowBadge } from './ResultList';

/** Something of the academy: grammar, an exam or a lesson. */
export function AcademyRow({ row, onPress }: { row: AcademyResultRow; onPress(): void }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <ResultRow label={row.title} onPress={onPress}>
      <View aria-hidden style={styles.line}>
        <RowBadge>{t(row.badgeKey)}</RowBadge>
        <Text numberOfLines={1} style={[styles.title, { color: colors.ink }]}>
          {row.title}
        </Text>
      </View>
      {row.subtitle ? (
        <Text numberOfLines={1} style={[styles.subtitle, { color: colors.ink3 }]}>
          {row.subtitle}
        </Text>
      ) : null}
    </ResultRow>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, fontSize: 14.5, lineHeight: 21, fontWeight: '700' },
  subtitle: { fontSize: 12, lineHeight: 18 },
});
