import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { WordsLayoutFixed } from '../frame/WordsLayoutFixed';
import { BrowseDetailSheet } from './BrowseDetailSheet';
import { BrowseList } from './BrowseList';
import { BrowsePager } from './BrowsePager';
import { BrowseTools } from './BrowseTools';
import { ThaiFilters } from './ThaiFilters';
import { type QuickBrowse, useQuickBrowse } from './useQuickBrowse';

/** The words of a book as a list: to look through, to hear, and to take out of study. */
export function QuickBrowseScreen() {
  const { t } = useUiLocale();
  const browse = useQuickBrowse();
  const { isThai, isWaiting, isMissedWords, isTyping, pageCount } = browse;
  const hasTools = !isWaiting && !isMissedWords;
  return (
    <WordsLayoutFixed
      title={t(isThai ? 'study.thai.browse' : 'study.quick.title')}
      right={hasTools && <BrowseTools browse={browse} />}
    >
      <About browse={browse} />
      {isThai && hasTools && <ThaiFilters browse={browse} />}
      <BrowseList browse={browse} />
      {pageCount > 1 && !isTyping && !browse.error && <BrowsePager browse={browse} />}
      <BrowseDetailSheet browse={browse} />
    </WordsLayoutFixed>
  );
}

function About({ browse }: { browse: QuickBrowse }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { isWaiting, isMissedWords, bookName, filter, total, error } = browse;
  const book =
    isWaiting && !error ? t('study.syncingBooks') : isMissedWords ? t('study.wrongBook') : (bookName ?? '');
  const count = total !== undefined && !error && t('study.quick.count', { count: total });
  return (
    <View style={styles.about}>
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
        style={[styles.book, { color: colors.ink }]}
      >
        {book}
      </Text>
      <Text style={[styles.caption, { color: colors.ink3 }]}>
        {[!isMissedWords && t(`study.quick.${filter}`), count].filter(Boolean).join(' · ')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  about: { flexDirection: 'row', alignItems: 'baseline', gap: 10, paddingBottom: 8 },
  book: { flex: 1, minWidth: 0, fontSize: 14, lineHeight: 20, fontWeight: '700' },
  caption: { fontSize: 12, lineHeight: 18 },
});
