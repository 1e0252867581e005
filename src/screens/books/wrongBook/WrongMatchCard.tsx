import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { BookListRecord } from '../../../core/records/practice';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Button } from '../../../ui/Button';
import { LiveView } from '../../../ui/LiveView';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { useSheetColors } from '../../../ui/sheet/sheetPalette';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { useWrongMatches } from './useWrongMatches';

interface Props {
  matches: ReturnType<typeof useWrongMatches>;
  roundSize: number;
}

/** What the filters let through. */
export function WrongMatchCard({ matches, roundSize }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { count, isCounting, hasFailed } = matches;
  const isEmpty = count === 0;
  const headline = isCounting
    ? t('study.wrongCounting')
    : hasFailed
      ? t('study.wrongLoadFailed')
      : t('study.wrongMatchCount', { count: count ?? 0 });
  return (
    <AppSheetCardGroup style={styles.card}>
      <LiveView live="status" style={styles.lines}>
        <Text style={[styles.headline, { color: isEmpty ? colors.red : colors.ink }]}>{headline}</Text>
        {!!count && (
          <Text style={[styles.small, { color: colors.ink2 }]}>
            {t('study.wrongRoundPlan', { count: Math.min(roundSize, count) })}
          </Text>
        )}
      </LiveView>
      {!!count && <FirstWords words={matches.words} count={count} />}
      <Text style={[styles.small, { color: isEmpty ? colors.red : colors.ink3 }]}>
        {t(isEmpty ? 'study.wrongNoMatches' : 'study.wrongBookSummaryHint')}
      </Text>
      {hasFailed && <Button tone="neutral" label={t('common.retry')} onPress={matches.retry} />}
    </AppSheetCardGroup>
  );
}

function FirstWords({ words, count }: { words: BookListRecord[]; count: number }) {
  const language = useLearningLanguage();
  const { colors, fonts } = useAppTheme();
  const { nested } = useSheetColors();
  const chip = [styles.chip, { backgroundColor: nested }];
  return (
    <View aria-hidden style={styles.chips}>
      {words.map(({ id, word }) => (
        <View key={id} style={chip}>
          <Text
            lang={language}
            numberOfLines={1}
            style={[styles.word, { color: colors.ink, fontFamily: fonts.contentMedium }]}
          >
            {word}
          </Text>
        </View>
      ))}
      {count > words.length && (
        <View style={chip}>
          <Text style={[styles.word, { color: colors.ink3 }]}>{`+${count - words.length}`}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 10 },
  lines: { gap: 2 },
  headline: { fontSize: 15, lineHeight: 21, fontWeight: '700' },
  small: { fontSize: 11.5, lineHeight: 17 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: { maxWidth: '100%', borderRadius: 8, paddingHorizontal: 8, paddingVertical: 3 },
  word: { fontSize: 13, lineHeight: 19 },
});
