import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUnifiedSearch } from '../../core/queries/useSearch';
import type { AcademyRoutes } from '../../core/routes';
import { useUiLocale } from '../../i18n/uiLocale';
import { focusAfterKey } from '../../platform/keyboardFocus';
import { usePageName } from '../../ui/pageName';
import { READABLE_COLUMN } from '../../ui/responsive';
import { SearchField } from '../../ui/SearchField';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { useGoBack } from '../../ui/useGoBack';
import { ScopeChips } from './dictionary/ScopeChips';
import { BeforeSearch, SearchAnswer } from './global/SearchAnswer';
import { GLOBAL_SEARCH_SCOPES, type GlobalSearchScope, scopeOf, typesOf } from './global/scopes';
import { useFromTop } from './useFromTop';
import { useRecentSearches } from './useRecentSearches';

const HITS_A_TYPE = 20;

/** A search that another page asks for. A new request replaces the typed text. */
function useSearchRequest() {
  const { params } = useRoute<RouteProp<AcademyRoutes, 'GlobalSearch'>>();
  const [text, setText] = useState(params?.q ?? '');
  const [scope, setScope] = useState<GlobalSearchScope>(scopeOf(params?.scope) ?? 'all');
  const [taken, setTaken] = useState(params);
  if (params !== taken) {
    setTaken(params);
    if (params?.q) setText(params.q);
    if (params?.scope) setScope(scopeOf(params.scope) ?? 'all');
  }
  return { text, setText, scope, setScope };
}

/** The academy's search over words, grammar and example sentences, for guests too. */
export function GlobalSearchScreen() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack();
  usePageName(t('common.search'));
  const { text, setText, scope, setScope } = useSearchRequest();
  const [debouncedText, setDebouncedText] = useState('');
  const { recent, remember, clearRecent } = useRecentSearches();
  const search = useUnifiedSearch(debouncedText, typesOf(scope), HITS_A_TYPE);
  const query = text.trim();
  const isSettling = query !== debouncedText.trim();
  const counts = isSettling || search.isFetching ? undefined : search.data?.counts;

  const results = useFromTop(debouncedText, scope);
  const found = useRef<View>(null);

  return (
    <View style={[styles.page, { paddingTop: top + 10 }]}>
      <View style={styles.top}>
        <View style={styles.bar}>
          <SearchField
            value={text}
            onChangeText={setText}
            onRest={setDebouncedText}
            onSubmit={() => {
              remember(query);
              // The field gives up the focus, so that the phone's keyboard closes.
              focusAfterKey(found.current);
            }}
            placeholder={t(scope === 'word' ? 'search.wordPlaceholder' : 'search.placeholder')}
            label={t('search.placeholder')}
            clearLabel={t('search.clear')}
            autoFocus
            style={styles.field}
          />
          <Tap
            room={10}
            onPress={() => {
              Keyboard.dismiss();
              goBack();
            }}
          >
            <Text style={[styles.cancel, { color: colors.accentInk }]}>{t('common.cancel')}</Text>
          </Tap>
        </View>
        <ScopeChips<GlobalSearchScope>
          scopes={GLOBAL_SEARCH_SCOPES.map(({ key, label, count }) => ({
            key,
            label: t(label),
            count: count && (scope === 'all' || scope === key) ? counts?.[count] : undefined,
          }))}
          selected={scope}
          onSelect={setScope}
        />
        <Text style={[styles.hint, { color: colors.ink2 }]}>
          {t(scope === 'word' ? 'search.wordHint' : 'search.emptyBody')}
        </Text>
      </View>
      <ScrollView
        ref={results}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 28 }]}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
      >
        <View ref={found}>
          {query === '' ? (
            <BeforeSearch
              recent={recent}
              scope={scope}
              onClear={clearRecent}
              onPick={(term) => {
                setText(term);
                Keyboard.dismiss();
              }}
            />
          ) : (
            <SearchAnswer
              search={search}
              isSettling={isSettling}
              query={query}
              scope={scope}
              onAll={() => setScope('all')}
              onOpen={() => remember(query)}
            />
          )}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { ...READABLE_COLUMN, gap: 10, paddingHorizontal: 16, paddingBottom: 10 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  field: { flex: 1 },
  cancel: { fontSize: 14.5, lineHeight: 21, fontWeight: '700' },
  hint: { fontSize: 12, lineHeight: 18, paddingHorizontal: 4 },
  content: { ...READABLE_COLUMN, paddingHorizontal: 16, paddingTop: 4 },
});
