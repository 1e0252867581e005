import { StyleSheet, View } from 'react-native';
import type { QuickBrowseItem } from '../../../core/records/study';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LiveView } from '../../../ui/LiveView';
import { LongList } from '../../../ui/LongList';
import { Spinner } from '../../../ui/Spinner';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline, radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { BrowseRow } from './BrowseRow';
import { ThaiBrowseRow } from './ThaiBrowseRow';
import type { QuickBrowse } from './useQuickBrowse';

const AT_ONCE = 16;

export function BrowseList({ browse }: { browse: QuickBrowse }) {
  const { list, items, revealed, changingId, isLocked, isThai, bookType } = browse;
  const { colors } = useAppTheme();
  const Row = isThai ? ThaiBrowseRow : BrowseRow;
  return (
    <LongList<QuickBrowseItem>
      key={list}
      data={items}
      extraData={browse}
      keyExtractor={({ id }) => id}
      initialNumToRender={AT_ONCE}
      maxToRenderPerBatch={AT_ONCE}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      style={[styles.list, { backgroundColor: colors.surface, borderColor: colors.line }]}
      contentContainerStyle={styles.rows}
      renderItem={({ item }) => (
        <Row
          item={item}
          isOpen={revealed.has(item.id)}
          isOwnText={bookType === 'custom'}
          isLocked={isLocked}
          isChanging={changingId === item.id}
          onReveal={browse.reveal}
          onDetail={browse.showDetail}
          onMastery={browse.toggleMastery}
        />
      )}
      ListEmptyComponent={<NoWords browse={browse} />}
      ListFooterComponent={<Footer browse={browse} />}
    />
  );
}

function NoWords({ browse }: { browse: QuickBrowse }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { isTyping, error, isWaiting, book, isLoadingPage, isGuest, bookId, isMissedWords } = browse;
  if (isTyping || (!error && (isWaiting || book.isLoading || isLoadingPage))) {
    return <Spinner color={colors.accent} style={styles.empty} />;
  }
  const hasNoBook = !isGuest && !isMissedWords && !bookId;
  return (
    <LiveView live="status" style={styles.empty}>
      <Text style={[styles.title, { color: colors.ink }]}>
        {error?.message || t(hasNoBook ? 'study.quick.noBook' : 'study.quick.empty')}
      </Text>
      {!error && <Text style={[styles.note, { color: colors.ink3 }]}>{t('study.quick.emptyHint')}</Text>}
    </LiveView>
  );
}

function Footer({ browse }: { browse: QuickBrowse }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <View style={styles.footer}>
      {browse.error && (
        <Tap role="link" onPress={browse.retry} style={styles.retry}>
          <Text style={[styles.title, { color: colors.accentInk }]}>{t('study.quick.retry')}</Text>
        </Tap>
      )}
      <Text style={[styles.note, { color: colors.ink3 }]}>
        {t(browse.isGuest ? 'study.quick.guestHint' : 'study.quick.hint')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, borderRadius: radius.contentCard, borderWidth: hairline },
  rows: { paddingHorizontal: 14, paddingTop: 4 },
  empty: { paddingVertical: 56, alignItems: 'center', gap: 6 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '700', textAlign: 'center' },
  note: { fontSize: 12, lineHeight: 18, textAlign: 'center' },
  footer: { alignItems: 'center', gap: 6, paddingVertical: 16 },
  retry: { minHeight: 44, paddingHorizontal: 20, justifyContent: 'center' },
});
