import { View } from 'react-native';
import type { useUnifiedSearch } from '../../../core/queries/useSearch';
import { useUiLocale } from '../../../i18n/uiLocale';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { CircleAlert, Search, SearchX } from '../../../ui/icons';
import { Loading } from '../../../ui/Loading';
import { SearchNotice } from '../dictionary/SearchNotice';
import { GlobalResults } from './GlobalResults';
import { RecentQueries } from './RecentQueries';
import type { GlobalSearchScope } from './scopes';

interface BeforeProps {
  recent: string[];
  scope: GlobalSearchScope;
  onPick(query: string): void;
  onClear(): void;
}

/** What was searched last, or how to begin. */
export function BeforeSearch({ recent, scope, onPick, onClear }: BeforeProps) {
  const { t } = useUiLocale();
  if (recent.length > 0) return <RecentQueries queries={recent} onPick={onPick} onClear={onClear} />;
  const title = t(scope === 'word' ? 'study.lookupAction' : 'search.emptyTitle');
  return <EmptyState icon={Search} title={title} body={t('search.startHint')} />;
}

interface AnswerProps {
  search: ReturnType<typeof useUnifiedSearch>;
  /** The learner is still typing. */
  isSettling: boolean;
  query: string;
  scope: GlobalSearchScope;
  onAll(): void;
  onOpen(): void;
}

/** The answer to a search: hits, no hits, or the reason for a failure. */
export function SearchAnswer({ search, isSettling, query, scope, onAll, onOpen }: AnswerProps) {
  const { t } = useUiLocale();
  const { data, error, isLoading, refetch } = search;
  const retry = () => void refetch();
  if (isSettling || isLoading) return <Loading label={t('search.searching')} />;
  // Loaded hits stay when a repeated request fails.
  if (!data) return <ErrorState message={error?.message} onRetry={retry} />;

  const { words = [], grammar = [], examples = [], partial } = data;
  const hasHits = words.length + grammar.length + examples.length > 0;
  if (hasHits) {
    return (
      <View style={{ gap: 14 }}>
        {partial && (
          <SearchNotice
            isWarning
            icon={CircleAlert}
            text={t('search.partialFailed') + t('search.partialShown')}
            action={{ label: t('common.retry'), onPress: retry }}
          />
        )}
        <GlobalResults result={data} scope={scope} onOpen={onOpen} />
      </View>
    );
  }
  if (partial) {
    return (
      <EmptyState
        icon={CircleAlert}
        title={t('search.temporarilyUnavailable')}
        body={t('search.partialUnavailable')}
        actionLabel={t('common.retry')}
        onAction={retry}
      />
    );
  }
  return (
    <EmptyState
      icon={SearchX}
      title={t('search.noResults')}
      body={t('search.noMatch', { query })}
      actionLabel={scope === 'all' ? undefined : t('search.searchAll')}
      onAction={onAll}
    />
  );
}
