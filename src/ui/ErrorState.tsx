import { useUiLocale } from '../i18n/uiLocale';
import { Button } from './Button';
import { StateAction, StateFrame, StateWords } from './StateFrame';

export interface ErrorStateProps {
  message?: string;
  onRetry?: () => void;
}

/** A failed load, with the way to try again. */
export function ErrorState({ message, onRetry }: ErrorStateProps) {
  const { t } = useUiLocale();
  return (
    <StateFrame>
      <StateWords title={t('common.errorTitle')} note={message || t('common.loadFailed')} />
      {onRetry && (
        <StateAction>
          <Button label={t('common.retry')} onPress={onRetry} />
        </StateAction>
      )}
    </StateFrame>
  );
}
