import { StyleSheet, View } from 'react-native';
import type { LibraryBookDetail, LibraryState } from '../../../../core/records/library';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { ChevronRight } from '../../../../ui/icons';
import { Tap } from '../../../../ui/Tap';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { LibraryCard, libraryStyles } from '../LibraryCard';
import { LibraryStateBar } from '../LibraryMeters';
import { useLibraryDesign } from '../libraryDesign';
import { fmtNumber, LIBRARY_STATES, percentOf, stateCount } from '../libraryRules';

interface Props {
  book: LibraryBookDetail['book'];
  onOpenState(state: LibraryState): void;
}

/** The book's words by how well they are remembered; each state opens its words. */
export function MasteryCard({ book: { counts, masteryPercent }, onOpenState }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { mastered, stateColor } = useLibraryDesign();
  return (
    <LibraryCard>
      <View style={styles.head}>
        <Text style={[libraryStyles.cardTitle, { color: colors.ink }]}>{t('library.masteryLevel')}</Text>
        <Text
          style={[styles.percent, libraryStyles.number, { color: mastered }]}
        >{`${masteryPercent}%`}</Text>
      </View>
      <LibraryStateBar counts={counts} />
      <View>
        {LIBRARY_STATES.map((state) => {
          const count = stateCount(counts, state);
          return (
            <Tap
              key={state}
              label={t(`library.state.${state}`)}
              onPress={() => onOpenState(state)}
              style={styles.row}
              pressedStyle={{ opacity: 0.6 }}
            >
              <View style={[styles.mark, { backgroundColor: stateColor[state] }]} />
              <View style={styles.texts}>
                <Text style={[styles.label, { color: colors.ink }]}>{t(`library.state.${state}`)}</Text>
                <Text numberOfLines={1} style={[styles.small, { color: colors.ink3 }]}>
                  {t(`library.stateHint.${state}`)}
                </Text>
              </View>
              <Text style={[styles.count, libraryStyles.number, { color: colors.ink }]}>
                {fmtNumber(count)}
              </Text>
              <Text style={[styles.small, styles.part, { color: colors.ink3 }]}>
                {`${percentOf(count, counts.learned)}%`}
              </Text>
              <ChevronRight color={colors.inkFaint} size={14} strokeWidth={2.4} />
            </Tap>
          );
        })}
      </View>
    </LibraryCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  percent: { fontSize: 17, lineHeight: 23 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
  mark: { width: 4, height: 26, borderRadius: 2 },
  texts: { flex: 1, minWidth: 0 },
  label: { fontSize: 13.5, lineHeight: 19, fontWeight: '700' },
  small: { fontSize: 11, lineHeight: 16 },
  count: { fontSize: 15, lineHeight: 20 },
  part: { width: 36, textAlign: 'right', fontVariant: ['tabular-nums'] },
});
