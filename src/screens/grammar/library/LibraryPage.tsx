import type { ReactNode } from 'react';
import type { GrammarCategory } from '../../../core/records/grammar';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { Loading } from '../../../ui/Loading';
import { Screen } from '../../../ui/Screen';

interface Props<Item> {
  title: string;
  meta: string;
  right?: ReactNode;
  answer: { data?: readonly Item[]; error: Error | null; isPending: boolean; refetch(): unknown };
  loading: string;
  empty: string;
  children(items: readonly Item[]): ReactNode;
}

/** One level of the grammar library: a list, or why there is none. */
export function LibraryPage<Item extends Pick<GrammarCategory, 'contentLocale'>>(props: Props<Item>) {
  const { title, meta, right, answer, loading, empty, children } = props;
  const { data = [], error, isPending, refetch } = answer;
  return (
    <ContentLocaleContext value={data[0]?.contentLocale}>
      <Screen header={<AcademySubpageHeader title={title} meta={meta} right={right} />}>
        {data.length > 0 ? (
          children(data)
        ) : isPending ? (
          <Loading label={loading} />
        ) : error ? (
          <ErrorState message={error.message} onRetry={() => void refetch()} />
        ) : (
          <EmptyState title={empty} />
        )}
      </Screen>
    </ContentLocaleContext>
  );
}
