import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useTransformInfinite } from '../../../core/queries/useTransform';
import { languageLabel } from '../../../i18n/languageLabel';
import { useUiLocale } from '../../../i18n/uiLocale';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { Eye, EyeOff } from '../../../ui/icons';
import { Loading } from '../../../ui/Loading';
import { LongList } from '../../../ui/LongList';
import { growList, NextPage } from '../../../ui/NextPage';
import { READABLE_COLUMN } from '../../../ui/responsive';
import { SearchField } from '../../../ui/SearchField';
import { SegmentedTabs } from '../../../ui/SegmentedTabs';
import { SubpageHeader } from '../../../ui/SubpageHeader';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { formTableOf } from './formTables';
import { TransformCard } from './TransformCard';

/** The forms of verbs and adjectives, to look up and to test oneself with. */
export function TransformScreen() {
  const { t } = useUiLocale();
  const { top } = useSafeAreaInsets();
  const language = useLearningLanguage();
  const table = formTableOf(language);
  const [wordClass, setWordClass] = useState('0');
  const [text, setText] = useState('');
  const [search, setSearch] = useState('');
  const [masked, setMasked] = useState(false);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <SubpageHeader
        title={t('study.transformTitle', { language: languageLabel(language) })}
        meta={t('study.transformMeta')}
        right={<MaskButton masked={masked} onPress={() => setMasked(!masked)} />}
      />
      <View style={styles.filters}>
        <SearchField
          value={text}
          onChangeText={setText}
          onRest={setSearch}
          rest={250}
          label={t('common.search')}
          placeholder={t(table.search)}
          clearLabel={t('study.quick.clear')}
        />
        <SegmentedTabs
          tabs={table.classes.map(({ key, label }) => ({ key, label: t(label) }))}
          active={wordClass}
          onChange={setWordClass}
        />
      </View>
      <Cards wordClass={Number(wordClass)} search={search} masked={masked} />
    </View>
  );
}

function MaskButton({ masked, onPress }: { masked: boolean; onPress(): void }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const Sign = masked ? EyeOff : Eye;
  return (
    <Tap
      label={t(masked ? 'study.showAnswers' : 'study.hideAnswers')}
      haptic="selection"
      onPress={onPress}
      style={[styles.mask, masked && { backgroundColor: colors.accentSoft }]}
    >
      <Sign color={masked ? colors.accentInk : colors.ink2} size={18} strokeWidth={2.2} />
    </Tap>
  );
}

interface CardsProps {
  wordClass: number;
  search: string;
  masked: boolean;
}

function Cards({ wordClass, search, masked }: CardsProps) {
  const { t } = useUiLocale();
  const { bottom } = useSafeAreaInsets();
  const language = useLearningLanguage();
  const query = useTransformInfinite(language, wordClass, search);
  // Stored here, because a card that is scrolled far away is unmounted.
  const [revealed, setRevealed] = useState<ReadonlySet<string>>(new Set());
  const toggle = useCallback(
    (id: string) =>
      setRevealed((now) => {
        const next = new Set(now);
        if (!next.delete(id)) next.add(id);
        return next;
      }),
    [],
  );
  if (query.isLoading) {
    return (
      <View style={styles.standIn}>
        <Loading label={t('study.loadingTransform')} />
      </View>
    );
  }
  if (query.isError && !query.data) {
    return (
      <View style={styles.standIn}>
        <ErrorState message={query.error.message} onRetry={() => void query.refetch()} />
      </View>
    );
  }
  return (
    <LongList
      // A new selection begins at its top.
      key={`${wordClass} ${search}`}
      data={query.data?.pages.flatMap(({ list }) => list)}
      extraData={[masked, revealed]}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <TransformCard entry={item} masked={masked} isRevealed={revealed.has(item.id)} onToggle={toggle} />
      )}
      initialNumToRender={6}
      maxToRenderPerBatch={6}
      updateCellsBatchingPeriod={40}
      windowSize={7}
      removeClippedSubviews
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      ListEmptyComponent={<EmptyState title={t('study.noResults')} body={t('study.noResultsBody')} />}
      ListFooterComponent={<NextPage pages={query} />}
      onEndReachedThreshold={0.4}
      onEndReached={() => growList(query)}
      contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  mask: { width: 38, height: 38, borderRadius: 19, alignItems: 'center', justifyContent: 'center' },
  filters: { ...READABLE_COLUMN, gap: 10, paddingHorizontal: 16, paddingBottom: 10 },
  standIn: { ...READABLE_COLUMN, padding: 16 },
  list: { ...READABLE_COLUMN, gap: 10, paddingHorizontal: 16 },
});
