import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { useSheetColors } from '../../../ui/sheet/sheetPalette';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { BookLine, BookName } from '../BookLine';
import { libraryStyles } from '../library/LibraryCard';
import { useLibraryDesign } from '../library/libraryDesign';
import { percentOf } from '../library/libraryRules';
import { useLibraryBookDetail } from '../library/useLibrary';
import { InUseChip } from './InUseChip';
import { MasterySection } from './MasterySection';
import { WordOrderSection } from './WordOrderSection';

interface Props {
  bookId: string;
  name: string;
  total: number;
  learned: number;
  dailyNewWords?: number;
  cover: ReactNode;
  /** Whether to show how well the words are remembered, and their order: only for a signed-in learner. */
  showsSections: boolean;
}

/** The book being studied. */
export function KoreanBookCard({ bookId, name, total, learned, dailyNewWords, cover, showsSections }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { lineSoft, ring } = useSheetColors();
  const design = useLibraryDesign();
  const detail = useLibraryBookDetail(showsSections ? bookId : '').data;
  const counts = detail?.book.counts;
  const mastered = counts ? (counts.mastered ?? 0) + (counts.permanent ?? 0) : null;
  const daily = dailyNewWords ?? detail?.dailyNewWords ?? 0;
  const stats = { total: total.toLocaleString(), percent: percentOf(learned, total), daily };

  return (
    <AppSheetCardGroup style={styles.card}>
      <BookLine
        cover={cover}
        end={
          showsSections && (
            <View style={styles.mastered}>
              <Text style={[styles.percent, libraryStyles.number, { color: design.mastered }]}>
                {`${percentOf(mastered ?? 0, total)}%`}
              </Text>
              <Text style={[styles.caption, { color: design.mastered }]}>
                {t('study.books.masteredShort')}
              </Text>
            </View>
          )
        }
      >
        <View style={styles.head}>
          <InUseChip />
          <BookName large>{name}</BookName>
        </View>
        <Text numberOfLines={2} style={[styles.small, { color: colors.ink3 }]}>
          {t(daily > 0 ? 'study.books.krStats' : 'study.books.krStatsNoDaily', stats)}
        </Text>
      </BookLine>
      {showsSections && (
        <>
          <MasterySection
            total={total}
            learned={learned}
            mastered={mastered}
            fuzzy={counts ? (counts.fuzzy ?? 0) : null}
            forgotten={counts ? (counts.forgotten ?? 0) : null}
            lineColor={ring}
          />
          <View style={{ height: hairline, backgroundColor: lineSoft }} />
          <WordOrderSection />
        </>
      )}
    </AppSheetCardGroup>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 13 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  small: { fontSize: 11.5, lineHeight: 16 },
  mastered: { alignItems: 'flex-end' },
  percent: { fontSize: 18, lineHeight: 22 },
  caption: { fontSize: 10, lineHeight: 14 },
});
