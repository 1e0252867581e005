import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { LibraryOverview } from '../../../core/records/library';
import { useUiLocale } from '../../../i18n/uiLocale';
import { GlassCircleBtn } from '../../../ui/glass/StudyGlassControls';
import { BookX, EyeOff, Search, ShieldCheck } from '../../../ui/icons';
import { ProfileSubpageHeader } from '../../../ui/ProfileSubpageHeader';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { BookCard } from './BookCard';
import { LibraryCard, libraryStyles } from './LibraryCard';
import { LibraryPage } from './LibraryPage';
import { LibraryRow } from './LibraryRow';
import { useLibraryDesign } from './libraryDesign';
import { SummaryCard } from './SummaryCard';
import { useLibraryOverview } from './useLibrary';

/** All that the learner has learned, book by book. */
export function LibraryScreen() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const navigation = useNavigation();
  const query = useLibraryOverview();
  // A book that was only chosen has nothing to search in yet.
  const begun = query.data?.books.filter(({ counts }) => counts.learned) ?? [];
  const target = begun.find(({ isActive }) => isActive) ?? begun[0];

  function search(): void {
    if (!target) return;
    const { id: bookId, name: bookName } = target;
    navigation.navigate('LibraryWords', { bookId, bookName, focusSearch: true });
  }

  return (
    <LibraryPage
      query={query}
      header={
        <ProfileSubpageHeader
          title={t('library.title')}
          right={
            <GlassCircleBtn
              accessibilityLabel={t('library.search')}
              size={38}
              disabled={!target}
              onPress={search}
            >
              <Search color={colors.ink2} size={17} strokeWidth={2.2} />
            </GlassCircleBtn>
          }
        />
      }
    >
      {(overview) => (
        <>
          <SummaryCard overview={overview} />
          <Text style={[libraryStyles.sectionTitle, { color: colors.ink2 }]}>{t('library.myBooks')}</Text>
          {overview.books.map((book) => (
            <BookCard
              key={book.id}
              book={book}
              dailyNewWords={overview.dailyNewWords}
              onPress={() => navigation.navigate('LibraryBook', { bookId: book.id, bookName: book.name })}
            />
          ))}
          {overview.books.length === 0 && (
            <LibraryCard>
              <Text style={[styles.empty, { color: colors.ink3 }]}>{t('library.noBooks')}</Text>
            </LibraryCard>
          )}
          <CrossBookSection overview={overview} />
        </>
      )}
    </LibraryPage>
  );
}

/** Words of all books that have something in common. */
function CrossBookSection({ overview: { wrongBookCount, counts } }: { overview: LibraryOverview }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { danger, ignoredInk, stateColor } = useLibraryDesign();
  const navigation = useNavigation();
  const words = (count = 0) => t('profile.wordCount', { count });
  const divider = <View style={[libraryStyles.divider, { backgroundColor: colors.line }]} />;
  return (
    <>
      <Text style={[libraryStyles.sectionTitle, { color: colors.ink2 }]}>{t('library.crossBook')}</Text>
      <LibraryCard style={styles.rows}>
        <LibraryRow
          icon={BookX}
          tint={danger}
          title={t('profile.wrongBook')}
          value={words(wrongBookCount)}
          onPress={() => navigation.navigate('WordBooks')}
        />
        {divider}
        <LibraryRow
          icon={ShieldCheck}
          tint={stateColor.permanent}
          title={t('library.state.permanent')}
          value={words(counts.permanent)}
          onPress={() => navigation.navigate('LibraryWords', { state: 'permanent' })}
        />
        {divider}
        <LibraryRow
          icon={EyeOff}
          tint={ignoredInk}
          title={t('library.state.ignored')}
          value={words(counts.ignored)}
          onPress={() => navigation.navigate('LibraryWords', { state: 'ignored' })}
        />
      </LibraryCard>
    </>
  );
}

const styles = StyleSheet.create({
  rows: { padding: 0, gap: 0, overflow: 'hidden' },
  empty: { fontSize: 13, lineHeight: 20 },
});
