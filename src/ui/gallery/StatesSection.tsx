import { useUiLocale } from '../../i18n/uiLocale';
import { EmptyState } from '../EmptyState';
import { ErrorState } from '../ErrorState';
import { Inbox } from '../icons';
import { Loading } from '../Loading';

export function StatesSection() {
  const { t } = useUiLocale();
  return (
    <>
      <Loading />
      <Loading label={t('common.loading')} />
      <EmptyState title={t('common.empty')} />
      <EmptyState
        icon={Inbox}
        title={t('common.empty')}
        body={t('settings.themeMeta')}
        actionLabel={t('common.reload')}
        onAction={() => {}}
      />
      <ErrorState onRetry={() => {}} />
    </>
  );
}
