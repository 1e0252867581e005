import { useUserId } from '../../../core/queries/useUserId';
import { useUiLocale } from '../../../i18n/uiLocale';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { Bookmark, SearchX } from '../../../ui/icons';
import { Loading } from '../../../ui/Loading';
import type { useNotebookPage } from './useNotebook';

interface Props {
  list: ReturnType<typeof useNotebookPage>;
  /** Whether all entries are listed, without a filter or a search. */
  isWhole: boolean;
  onClearFilters(): void;
}

/** Why the notebook shows no entry. */
export function NoEntries({ list, isWhole, onClearFilters }: Props) {
  const { t } = useUiLocale();
  const isLearner = useUserId() !== '';
  if (!isLearner) return <ErrorState message={t('profile.notesExpired')} />;
  if (list.isLoading) return <Loading label={t('profile.nb.loading')} />;
  if (list.isError) {
    return (
      <ErrorState
        message={list.error.message || t('profile.notesLoadFailed')}
        onRetry={() => void list.refetch()}
      />
    );
  }
  return <NotebookEmpty isWhole={isWhole} onClearFilters={onClearFilters} />;
}

function NotebookEmpty({ isWhole, onClearFilters }: Omit<Props, 'list'>) {
  const { t } = useUiLocale();
  if (isWhole)
    return <EmptyState icon={Bookmark} title={t('profile.nb.empty')} body={t('profile.nb.emptyMsg')} />;
  return (
    <EmptyState
      icon={SearchX}
      title={t('profile.nb.noMatch')}
      body={t('profile.nb.noMatchMsg')}
      actionLabel={t('profile.clearFilters')}
      onAction={onClearFilters}
    />
  );
}
