import { Fragment } from 'react';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { EmptyState } from '../../../../ui/EmptyState';
import { ErrorState } from '../../../../ui/ErrorState';
import { Loading } from '../../../../ui/Loading';
import { AppSettingDivider } from '../../../../ui/settings/AppSettingDivider';
import { AppSettingGroup } from '../../../../ui/settings/AppSettingGroup';
import type { Selection } from './useSelection';
import type { useWordDeletion } from './useWordDeletion';
import type { WordPages } from './useWordPages';
import { WordRow } from './WordRow';

interface Props {
  pages: WordPages;
  selection: Selection;
  onDelete: ReturnType<typeof useWordDeletion>['askToDelete'];
  /** Only given while the book is empty and can be filled. */
  onAdd?: () => void;
}

/** One page of the book's words. */
export function WordList({ pages: { query, words }, selection, onDelete, onAdd }: Props) {
  const { t } = useUiLocale();
  const { isSelecting, selected, toggle } = selection;
  if (!words && query.error) {
    return <ErrorState message={query.error.message} onRetry={() => void query.refetch()} />;
  }
  // A word that was just added to an empty book may be on the way.
  if (!words || (words.length === 0 && query.isFetching)) {
    return <Loading label={t('profile.cb.loadingWords')} />;
  }
  if (words.length === 0) {
    return (
      <EmptyState
        title={t('profile.cb.noWords')}
        body={t('profile.cb.noWordsMsg')}
        actionLabel={t('profile.cb.addFromLexicon')}
        onAction={onAdd}
      />
    );
  }
  return (
    <AppSettingGroup>
      {words.map((word, at) => (
        <Fragment key={word.id}>
          {at > 0 && <AppSettingDivider inset={false} />}
          <WordRow
            word={word}
            isSelected={isSelecting ? selected.has(word.id) : undefined}
            onToggle={toggle}
            onDelete={onDelete}
          />
        </Fragment>
      ))}
    </AppSettingGroup>
  );
}
