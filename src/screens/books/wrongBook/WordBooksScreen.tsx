import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { markStale } from '../../../core/queries/markStale';
import { useUserId } from '../../../core/queries/useUserId';
import type { BookListRecord } from '../../../core/records/practice';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useSetWordPracticeSource, useWordPracticeSource } from '../../../learning/practice/useWrongPractice';
import { PullArea } from '../../../platform/PullArea';
import { EmptyState } from '../../../ui/EmptyState';
import { GlassCircleBtn } from '../../../ui/glass/StudyGlassControls';
import { BookX, Search, Settings, SlidersHorizontal } from '../../../ui/icons';
import { ProfileSubpageHeader } from '../../../ui/ProfileSubpageHeader';
import { SearchField } from '../../../ui/SearchField';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { PractiseButton } from './PractiseButton';
import { usePullToSearch } from './usePullToSearch';
import { isUsualFilter, useWrongWords, type WrongWords } from './useWrongWords';
import { WrongBookSettingsSheet } from './WrongBookSettingsSheet';
import { WrongDetailSheet } from './WrongDetailSheet';
import { WrongFiltersSheet } from './WrongFiltersSheet';
import { WrongWordList } from './WrongWordList';
import { CATEGORY_LABELS } from './wrongTexts';

type OpenSheet = 'filters' | 'settings';

/** Every word that the learner has missed, in whatever book. */
export function WordBooksScreen() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { top, bottom } = useSafeAreaInsets();
  const userId = useUserId();
  const client = useQueryClient();
  const words = useWrongWords();
  const [text, setText] = useState('');
  const [isSearchOpen, setSearchOpen] = useState(false);
  const [record, setRecord] = useState<BookListRecord>();
  const [sheet, setSheet] = useState<OpenSheet>();
  const saved = useWordPracticeSource();
  const save = useSetWordPracticeSource();
  const pull = usePullToSearch(isSearchOpen, () => setSearchOpen(true));
  const list = useRef<{ toTop(): void }>(null);

  useFocusEffect(
    useCallback(() => {
      if (userId) markStale(client, ['wb']);
    }, [client, userId]),
  );

  function scrolled(offset: number): void {
    pull.onScrolled(offset);
    if (!isSearchOpen || text.trim() !== '' || offset <= 28) return;
    setSearchOpen(false);
    // The field may be unmounted before it reports that it is empty.
    words.changeSearch('');
  }

  return (
    <PullArea {...pull.area} style={[styles.page, { paddingTop: top }]}>
      <ProfileSubpageHeader
        title={t('profile.wrongBook')}
        right={
          <View style={styles.buttons}>
            <GlassCircleBtn
              accessibilityLabel={t('profile.wrongFilters')}
              onPress={() => setSheet('filters')}
            >
              <SlidersHorizontal
                color={isUsualFilter(words.filter) ? colors.ink2 : colors.accent}
                size={16}
                strokeWidth={2.2}
              />
            </GlassCircleBtn>
            <GlassCircleBtn
              accessibilityLabel={t('study.wrongSettings')}
              disabled={userId === ''}
              onPress={() => {
                save.reset();
                setSheet('settings');
              }}
            >
              <Settings color={colors.ink2} size={16} strokeWidth={2.2} />
            </GlassCircleBtn>
          </View>
        }
      />
      <View style={styles.line}>
        <Caption words={words} />
        {!isSearchOpen && userId !== '' && (
          // For those who cannot pull: with a keyboard, a mouse or a screen reader.
          <Tap label={t('profile.wrongSearch')} room={12} onPress={() => setSearchOpen(true)}>
            <Search color={colors.ink3} size={16} strokeWidth={2.2} />
          </Tap>
        )}
      </View>
      {isSearchOpen && (
        <SearchField
          value={text}
          onChangeText={setText}
          onRest={words.changeSearch}
          rest={300}
          placeholder={t('profile.wrongSearch')}
          clearLabel={t('search.clear')}
          autoFocus
          style={styles.search}
        />
      )}
      {!isSearchOpen && pull.distance > 8 && (
        <View style={[styles.pull, { height: Math.min(36, 0.65 * pull.distance) }]}>
          <Text style={[styles.small, { color: colors.ink2 }]}>
            {t(pull.isArmed ? 'profile.wrongPullReady' : 'profile.wrongPullSearch')}
          </Text>
        </View>
      )}
      {userId === '' ? (
        <EmptyState icon={BookX} title={t('profile.wrongLogin')} />
      ) : (
        <WrongWordList
          ref={list}
          words={words}
          bottomSpace={bottom + 88}
          canRefresh={isSearchOpen}
          onOpen={setRecord}
          onScrolled={scrolled}
        />
      )}
      <View style={[styles.floating, { bottom: bottom + 12 }]}>
        {saved.isError && (
          <Tap onPress={() => void saved.refetch()}>
            <Text style={[styles.small, { color: colors.red }]}>{t('study.wrongLoadFailed')}</Text>
          </Tap>
        )}
        <PractiseButton
          color={colors.accent}
          ink={colors.onAccent}
          disabled={userId === ''}
          onLeave={() => setRecord(undefined)}
          style={styles.practise}
        />
      </View>
      <WrongFiltersSheet
        open={sheet === 'filters'}
        onClose={() => setSheet(undefined)}
        filter={words.filter}
        onChange={(changes) => {
          words.changeFilter(changes);
          list.current?.toTop();
        }}
      />
      <WrongDetailSheet record={record} onClose={() => setRecord(undefined)} />
      <WrongBookSettingsSheet
        open={sheet === 'settings'}
        source={saved.data}
        loading={saved.data === undefined}
        loadError={saved.isError}
        onRetry={() => void saved.refetch()}
        saving={save.isPending}
        saveError={save.isError}
        onClose={() => setSheet(undefined)}
        onSave={(settings) =>
          save.mutate(
            { ...settings, source: saved.data?.source ?? 'active_book' },
            { onSuccess: () => setSheet(undefined) },
          )
        }
      />
    </PullArea>
  );
}

/** Which words are listed, and how many they are. */
function Caption({ words: { filter, query } }: { words: WrongWords }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const parts = [
    t(CATEGORY_LABELS[filter.category]),
    query.data?.total ?? 0,
    filter.highFrequency && t('profile.highFreqShort'),
    filter.dueOnly && t('profile.wrongDue'),
  ];
  return (
    <Text style={[styles.caption, { color: colors.ink2 }]}>
      {parts.filter((part) => part !== false).join(' · ')}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20, paddingBottom: 8 },
  caption: { flex: 1, fontSize: 12, lineHeight: 18 },
  search: { marginHorizontal: 16, marginBottom: 8 },
  pull: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  small: { fontSize: 12, lineHeight: 18, textAlign: 'center' },
  floating: { position: 'absolute', left: 16, right: 16, alignItems: 'center', gap: 6 },
  practise: { width: '100%', maxWidth: 720, boxShadow: '0px 6px 18px rgba(29,26,21,0.18)' },
});
