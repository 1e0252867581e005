import { StyleSheet, View } from 'react-native';
import type { CustomBook } from '../../../../core/records/customBook';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { TrendingUp } from '../../../../ui/icons';
import { Num } from '../../../../ui/Num';
import { AppSettingGroup } from '../../../../ui/settings/AppSettingGroup';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { LibraryProgress } from '../../library/LibraryMeters';
import { STATUS_LABELS, WORD_STATUSES, wordCounts } from '../bookRules';
import { CountColumns } from '../CountColumns';
import { progressPercent } from './estimates';

/** How much of a book is mastered, and where its words stand. */
export function ProgressStrip({ book }: { book: CustomBook }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const counts = wordCounts(book);
  const percent = progressPercent(book);
  const progress = `${percent}%`;
  return (
    <AppSettingGroup style={styles.card}>
      <View style={styles.line}>
        <TrendingUp color={colors.accentInk} size={16} strokeWidth={2.2} />
        <Text style={[styles.title, { color: colors.ink }]}>{t('profile.progress')}</Text>
        <Num style={[styles.percent, { color: colors.accentInk }]}>{progress}</Num>
      </View>
      <LibraryProgress percent={percent} color={colors.accent} />
      <CountColumns
        counts={WORD_STATUSES.map((status) => ({
          label: STATUS_LABELS[status],
          value: counts[status],
          accent: status === 'mastered',
        }))}
      />
    </AppSettingGroup>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: 13.5, lineHeight: 19, fontWeight: '700' },
  percent: { fontSize: 15, lineHeight: 20, fontWeight: '800' },
});
