import { StyleSheet, View } from 'react-native';
import type { LearningReport } from '../../../core/records/progress';
import { addDays } from '../../../core/time/dates';
import { useStudyDay } from '../../../core/time/useStudyDay';
import { type Translate, useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GrowthCard } from '../kit/GrowthCard';
import { ProfileSageTrack } from '../kit/ProfileSageTrack';
import { ProfileSectionTitle } from '../kit/ProfileSectionTitle';

const SHOWN = 8;

export function RecentStudy({ reports }: { reports: LearningReport[] }) {
  const { t } = useUiLocale();
  return (
    <View style={{ gap: 10 }}>
      <ProfileSectionTitle title={t('profile.recentStudy')} meta={t('profile.recentMeta')} />
      <GrowthCard hero={false} padded={false}>
        {reports.slice(0, SHOWN).map((report, place) => (
          <ReportRow key={report.id} report={report} isFirst={place === 0} />
        ))}
      </GrowthCard>
    </View>
  );
}

function dateText(date: string, today: string, t: Translate): string {
  if (date === today) return t('profile.today');
  if (date === addDays(today, -1)) return t('profile.yesterday');
  const [, month, day] = date.split('-');
  return month && day ? t('profile.md', { month: Number(month), day: Number(day) }) : date;
}

function ReportRow({ report, isFirst }: { report: LearningReport; isFirst: boolean }) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const today = useStudyDay();
  const { masteryRate, sessionDuration, masteredCount, totalWords, bookName } = report;
  // For days that only the history knows, there is just a number of words.
  const hasProgress = masteryRate > 0 || sessionDuration > 0;
  const number = [styles.number, { fontFamily: fonts.groteskBold, color: colors.ink }];
  return (
    <View style={[styles.row, !isFirst && { borderTopWidth: hairline, borderTopColor: colors.line }]}>
      <Text numberOfLines={1} style={[styles.date, { color: colors.ink }]}>
        {dateText(report.reportDate.slice(0, 10), today, t)}
      </Text>
      <View style={styles.book}>
        <Text numberOfLines={1} style={[styles.name, { color: colors.ink2 }]}>
          {bookName || t('profile.studyRecord')}
        </Text>
        {hasProgress && <ProfileSageTrack progress={masteryRate / 100} />}
      </View>
      <View style={styles.end}>
        <Text style={number}>{hasProgress ? `${masteredCount} / ${totalWords}` : totalWords}</Text>
        {hasProgress && (
          <Text style={[styles.rate, { color: colors.ink3 }]}>{`${Math.round(masteryRate)}%`}</Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  date: { minWidth: 62, flexShrink: 0, fontSize: 12.5, lineHeight: 18, fontWeight: '700' },
  book: { flex: 1, minWidth: 0, gap: 6 },
  name: { fontSize: 12, lineHeight: 17 },
  end: { minWidth: 50, alignItems: 'flex-end' },
  number: { fontSize: 13, lineHeight: 18, fontVariant: ['tabular-nums'] },
  rate: { fontSize: 10.5, lineHeight: 14 },
});
