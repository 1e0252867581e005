import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ErrorState } from '../../../ui/ErrorState';
import { CircleAlert } from '../../../ui/icons';
import { KoreanBestMatchCard } from '../korean/KoreanBestMatchCard';
import { KoreanConjugationCard } from '../korean/KoreanConjugationCard';
import { KoreanNotFound } from '../korean/KoreanNotFound';
import { AcademyRow } from '../rows/AcademyRow';
import { EntryRow } from '../rows/EntryRow';
import { ExampleRow } from '../rows/ExampleRow';
import { NotFound } from '../rows/NotFound';
import { ResultList, SectionHead } from '../rows/ResultList';
import { LoadMoreButton, ViewAllButton } from './SearchButtons';
import { SearchNotice } from './SearchNotice';
import { lacksPage, useAcademyPage } from './useAcademyPage';
import { capped, type DictionaryScope, type DictionarySearch } from './useDictionarySearch';
import type { DictionaryTaps } from './useDictionaryTaps';

interface Props {
  search: DictionarySearch;
  scope: DictionaryScope;
  isKorean: boolean;
  taps: DictionaryTaps;
  onScope(scope: DictionaryScope): void;
}

const FEW = 5;

/** What was found, a few of each kind or all of one. */
export function DictionaryResults({ search, scope, isKorean, taps, onScope }: Props) {
  const { t } = useUiLocale();
  const academy = useAcademyPage(search);
  const { text, bestMatch, counts, pages, error } = search;
  const inAll = scope === 'all';
  const few = <Row,>(rows: Row[], from = 0) => (inAll ? rows.slice(from, from + FEW) : rows);
  const words = few(search.words, bestMatch ? 1 : 0);
  const examples = few(search.examples);
  const academyRows = inAll ? search.academy.slice(0, FEW) : academy.rows;
  const shown = { words, examples, academy: academyRows };

  if (error && !search.hasLessons) {
    return <ErrorState message={error.message || t('search.partialUnavailable')} onRetry={search.retry} />;
  }
  if (!bestMatch && Object.values(shown).every((rows) => rows.length === 0)) {
    const query = text.trim();
    return isKorean ? (
      <KoreanNotFound query={query} scopedToAll={inAll} />
    ) : (
      <NotFound
        title={t('study.dictionary.emptyTitle')}
        lines={[t('study.dictionary.noneQuery', { query }), t('study.dictionary.tryShorter')]}
      />
    );
  }

  const shows = (section: keyof typeof shown) => (inAll || scope === section) && shown[section].length > 0;
  const viewAll = (section: keyof typeof shown) =>
    inAll &&
    counts[section] > FEW && (
      <ViewAllButton
        count={section === 'academy' ? counts.academy : capped(counts[section])}
        onPress={() => onScope(section)}
      />
    );
  return (
    <View style={styles.results}>
      {error && <SearchNotice isWarning text={t('study.dictionary.networkUnavailable')} />}
      {search.isPartial && (
        <SearchNotice
          isWarning
          icon={CircleAlert}
          text={t('search.partialFailed') + t('search.partialShown')}
          action={{ label: t('common.retry'), onPress: search.retry }}
        />
      )}
      {!inAll && shown[scope].length === 0 && (
        <SearchNotice
          text={t('study.dictionary.emptyScope')}
          action={{ label: t('search.searchAll'), onPress: () => onScope('all') }}
        />
      )}
      {bestMatch && bestMatch.morphemes.length > 0 && (
        <KoreanConjugationCard
          surface={text.trim()}
          lemma={bestMatch.word.word}
          morphemes={bestMatch.morphemes}
        />
      )}
      {bestMatch && (
        <KoreanBestMatchCard
          word={bestMatch.word}
          example={bestMatch.example}
          query={text}
          onOpen={() => taps.openEntry(bestMatch.word)}
        />
      )}
      {shows('words') && (
        <Section
          title={t(bestMatch ? 'study.dictionary.kr.related' : 'study.dictionary.scope.words')}
          detail={bestMatch ? undefined : entryCount(search.wordTotal ?? words.length, t)}
        >
          <ResultList>
            {words.map((word) => (
              <EntryRow key={word.id} word={word} onPress={taps.openEntry} />
            ))}
          </ResultList>
          {inAll ? (
            viewAll('words')
          ) : (
            <MorePages pages={pages.words} shown={words.length} total={counts.words} />
          )}
        </Section>
      )}
      {shows('examples') && (
        <Section title={t('study.dictionary.scope.examples')} detail={String(capped(counts.examples))}>
          <ResultList>
            {examples.map((example) => (
              <ExampleRow
                key={example.id ?? example.sentence}
                example={example}
                query={text}
                onPress={taps.openExample}
              />
            ))}
          </ResultList>
          {inAll ? (
            viewAll('examples')
          ) : (
            <MorePages pages={pages.examples} shown={examples.length} total={counts.examples} />
          )}
        </Section>
      )}
      {shows('academy') && (
        <Section title={t('study.dictionary.scope.academy')} detail={String(counts.academy)}>
          <ResultList>
            {academyRows.map((row) => (
              <AcademyRow key={row.key} row={row} onPress={() => taps.openAcademy(row)} />
            ))}
          </ResultList>
          {viewAll('academy')}
          {!inAll && academy.hasMore && <LoadMoreButton {...academy} onPress={academy.showMore} />}
        </Section>
      )}
    </View>
  );
}

const entryCount = (count: number, t: ReturnType<typeof useUiLocale>['t']) =>
  count > 200 ? t('study.dictionary.entriesMore') : t('study.dictionary.entries', { count });

function Section({ title, detail, children }: { title: string; detail?: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <SectionHead title={title} detail={detail} />
      {children}
    </View>
  );
}

interface MoreProps {
  pages: DictionarySearch['pages']['words'];
  shown: number;
  total: number;
}

function MorePages({ pages, shown, total }: MoreProps) {
  const { hasNextPage, isFetchingNextPage } = pages;
  const hasFailed = lacksPage(pages, shown, total);
  return (
    (hasNextPage || isFetchingNextPage || hasFailed) && (
      <LoadMoreButton
        isFetching={isFetchingNextPage}
        hasFailed={hasFailed}
        onPress={() => void pages.fetchNextPage()}
      />
    )
  );
}

const styles = StyleSheet.create({
  results: { gap: 18 },
  section: { gap: 8 },
});
