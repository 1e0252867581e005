import { useNavigation } from '@react-navigation/native';
import { memo, useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGuestLogin } from '../../auth/guestLogin';
import { useLearner } from '../../core/learner';
import { useLearningLanguage } from '../../core/learningLanguage';
import { useUiLocale } from '../../i18n/uiLocale';
import { focusAfterKey } from '../../platform/keyboardFocus';
import { AppSheet } from '../../ui/AppSheet';
import { glassControlStyle } from '../../ui/glassControlStyle';
import { BookOpen, X } from '../../ui/icons';
import { LiveView } from '../../ui/LiveView';
import { usePageName } from '../../ui/pageName';
import { READABLE_COLUMN } from '../../ui/responsive';
import { SearchField } from '../../ui/SearchField';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { useGoBack } from '../../ui/useGoBack';
import { WordDetailContent } from '../../words/WordDetailContent';
import { DictionaryIdle } from './dictionary/DictionaryIdle';
import { DictionaryResults } from './dictionary/DictionaryResults';
import { ScopeChips } from './dictionary/ScopeChips';
import {
  capped,
  DICTIONARY_SCOPES,
  type DictionaryScope,
  useDictionarySearch,
} from './dictionary/useDictionarySearch';
import { useDictionaryTaps } from './dictionary/useDictionaryTaps';
import { SectionHead } from './rows/ResultList';
import { ResultsSkeleton } from './rows/Skeletons';
import { useFromTop } from './useFromTop';
import { useRecentSearches } from './useRecentSearches';

/** Every word of the language, whichever books the learner has. A guest is asked to sign in. */
export function DictionaryScreen() {
  const navigation = useNavigation();
  const isGuest = useLearner(({ status }) => status === 'guest');
  const { presentGuestLogin } = useGuestLogin();
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once each time the session becomes a guest's
  useEffect(() => {
    if (!isGuest) return;
    presentGuestLogin();
    if (navigation.canGoBack()) navigation.goBack();
  }, [isGuest]);
  return isGuest ? null : <Dictionary />;
}

function Dictionary() {
  const { t } = useUiLocale();
  const isKorean = useLearningLanguage() === 'kr';
  const { top, bottom } = useSafeAreaInsets();
  const [text, setText] = useState('');
  /** The text at the learner's last pause, which is what is searched. */
  const [searched, setSearched] = useState('');
  const [scope, setScope] = useState<DictionaryScope>('all');
  const query = text.trim();
  const search = useDictionarySearch(searched, scope);
  const { recent, remember, clearRecent } = useRecentSearches();
  const taps = useDictionaryTaps(query, remember);
  const results = useFromTop(searched, scope);
  const found = useRef<View>(null);
  const isSettled = query === searched.trim() && !search.isLoading;

  const pickTerm = useCallback((term: string) => {
    setText(term);
    Keyboard.dismiss();
  }, []);
  const { words, examples, academy } = search.counts;
  // After a failed search, the number of results is unknown, not 0.
  const counts: Partial<Record<DictionaryScope, number | string>> = search.error
    ? { academy: academy || undefined }
    : { words: capped(words), examples: capped(examples), academy };

  return (
    <View style={[styles.page, { paddingTop: top + 8 }]}>
      <View style={styles.top}>
        <Masthead />
        <SearchField
          value={text}
          onChangeText={setText}
          onRest={setSearched}
          onSubmit={() => {
            remember(query);
            // The field gives up the focus, so that the phone's keyboard closes.
            focusAfterKey(found.current);
          }}
          icon={BookOpen}
          placeholder={t(isKorean ? 'study.dictionary.kr.placeholder' : 'study.dictionary.placeholder')}
          clearLabel={t('search.clear')}
        />
        {query !== '' && (
          <ScopeChips<DictionaryScope>
            scopes={DICTIONARY_SCOPES.map((key) => ({
              key,
              label: t(`study.dictionary.scope.${key}`),
              count: isSettled ? counts[key] : undefined,
            }))}
            selected={scope}
            onSelect={setScope}
          />
        )}
      </View>
      <ScrollView
        ref={results}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 28 }]}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
      >
        <View ref={found}>
          {query === '' && (
            <DictionaryIdle
              recent={recent}
              onClearRecent={clearRecent}
              onSearch={pickTerm}
              onOpenWord={taps.openWord}
            />
          )}
          {query !== '' && !isSettled && <Searching />}
          {query !== '' && isSettled && (
            <DictionaryResults
              search={search}
              scope={scope}
              isKorean={isKorean}
              taps={taps}
              onScope={setScope}
            />
          )}
        </View>
      </ScrollView>
      <AppSheet
        open={taps.detail.isOpen}
        onClose={taps.closeDetail}
        heightPercent={92}
        title={t('study.word')}
        closeAccessibilityLabel={t('common.close')}
      >
        {taps.detail.target && (
          <WordDetailContent
            key={taps.detail.target.wordId}
            wordId={taps.detail.target.wordId}
            headerTitle={taps.detail.target.title ?? ''}
            inSheet
          />
        )}
      </AppSheet>
    </View>
  );
}

// Memoised, because these two do not change while the learner types.
const Masthead = memo(() => {
  const { t } = useUiLocale();
  const { colors, isDark } = useAppTheme();
  const goBack = useGoBack();
  usePageName(t('study.dictionary.title'));
  return (
    <View style={styles.masthead}>
      <View style={styles.titles}>
        <Text role="heading" style={[styles.title, { color: colors.ink }]}>
          {t('study.dictionary.title')}
        </Text>
        <Text numberOfLines={2} style={[styles.subtitle, { color: colors.ink2 }]}>
          {t('study.dictionary.subtitle')}
        </Text>
      </View>
      <Tap
        label={t('study.dictionary.close')}
        onPress={() => {
          Keyboard.dismiss();
          goBack();
        }}
        style={styles.close}
      >
        <View style={[styles.circle, glassControlStyle(isDark)]}>
          <X color={colors.ink2} size={17} strokeWidth={2.4} />
        </View>
      </Tap>
    </View>
  );
});

const Searching = memo(() => {
  const { t } = useUiLocale();
  return (
    <LiveView live="status" accessible aria-label={t('search.searching')} style={styles.searching}>
      <SectionHead title={t('study.dictionary.scope.words')} />
      <ResultsSkeleton />
    </LiveView>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { ...READABLE_COLUMN, gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  masthead: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  titles: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 26, lineHeight: 34, fontWeight: '900' },
  subtitle: { fontSize: 12, lineHeight: 18 },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  circle: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  content: { ...READABLE_COLUMN, paddingHorizontal: 16, paddingTop: 6 },
  searching: { gap: 8 },
});
