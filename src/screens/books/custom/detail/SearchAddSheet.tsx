import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { EmptyState } from '../../../../ui/EmptyState';
import { ErrorState } from '../../../../ui/ErrorState';
import { Search, SearchX } from '../../../../ui/icons';
import { Loading } from '../../../../ui/Loading';
import { SearchField } from '../../../../ui/SearchField';
import { AppNoticeStrip } from '../../../../ui/settings/AppNoticeStrip';
import { AppSheetCardGroup } from '../../../../ui/sheet/AppSheetCardGroup';
import { AppSheetFooter } from '../../../../ui/sheet/AppSheetFooter';
import { AppSheetRowDivider } from '../../../../ui/sheet/AppSheetRowDivider';
import { TypingSheet } from '../../../../ui/TypingSheet';
import { useDictionarySearch } from '../customBooks';
import { HitRow } from './HitRow';
import { useCollecting } from './useCollecting';

interface Props {
  open: boolean;
  bookId: string;
  onClose(): void;
}

/** Finds words in the dictionary and puts several into the book at once. */
export function SearchAddSheet({ open, bookId, onClose }: Props) {
  const { t } = useUiLocale();
  return (
    <TypingSheet
      open={open}
      onClose={onClose}
      title={t('profile.cb.addFromLexicon')}
      subtitle={t('profile.cb.searchHint')}
      closeAccessibilityLabel={t('profile.cb.closeSearch')}
      heightPercent={72}
      deferContent={false}
    >
      <SearchPage bookId={bookId} />
    </TypingSheet>
  );
}

/** Gone with the sheet, and so begun anew at each opening. */
function SearchPage({ bookId }: { bookId: string }) {
  const { t } = useUiLocale();
  const [text, setText] = useState('');
  const [keyword, setKeyword] = useState('');
  const collecting = useCollecting(bookId);
  const { chosen, isBusy, result } = collecting;

  function runSearch(): void {
    if (text.trim()) setKeyword(text.trim());
  }

  return (
    <>
      <View style={styles.top}>
        <SearchField
          autoFocus
          value={text}
          onChangeText={setText}
          onSubmit={runSearch}
          placeholder={t('profile.cb.searchFields')}
          clearLabel={t('search.clear')}
        />
        {result && (
          <AppNoticeStrip isError={result.fail > 0} message={t('profile.cb.importResult', result)} />
        )}
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.results}
      >
        <Results keyword={keyword} bookId={bookId} collecting={collecting} />
      </ScrollView>
      {chosen.size > 0 && (
        <AppSheetFooter
          title={t('profile.cb.addSelected', { count: chosen.size })}
          busy={isBusy}
          onPress={() => void collecting.addSelected()}
        />
      )}
    </>
  );
}

interface ResultsProps {
  keyword: string;
  bookId: string;
  collecting: ReturnType<typeof useCollecting>;
}

function Results({ keyword, bookId, collecting }: ResultsProps) {
  const { t } = useUiLocale();
  const { data: hits, error, isFetching, refetch } = useDictionarySearch(keyword, bookId);
  const { added, chosen, isBusy, toggle } = collecting;
  if (!keyword) {
    return (
      <EmptyState icon={Search} title={t('profile.cb.typeToSearch')} body={t('profile.cb.searchExample')} />
    );
  }
  if (!hits && error && !isFetching) {
    return <ErrorState message={error.message} onRetry={() => void refetch()} />;
  }
  if (!hits) return <Loading label={t('profile.cb.searching')} />;
  if (hits.length === 0) {
    return <EmptyState icon={SearchX} title={t('profile.cb.noMatch')} body={t('profile.cb.shorterQuery')} />;
  }
  return (
    <AppSheetCardGroup>
      {hits.map((hit, at) => (
        <Fragment key={hit.id}>
          {at > 0 && <AppSheetRowDivider leading={47} />}
          <HitRow
            hit={hit}
            isInBook={hit.isInBook || added.has(hit.id)}
            isChosen={chosen.has(hit.id)}
            disabled={isBusy}
            onToggle={toggle}
          />
        </Fragment>
      ))}
    </AppSheetCardGroup>
  );
}

const styles = StyleSheet.create({
  top: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 10, gap: 10 },
  results: { paddingHorizontal: 20, paddingBottom: 20 },
});
