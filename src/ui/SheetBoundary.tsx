import type { ReactNode } from 'react';
import { useUiLocale } from '../i18n/uiLocale';
import { appAlert } from './alerts';
import { LayerBoundary } from './layers/LayerBoundary';

interface Props {
  /** Closes the sheet, so that it can be opened again. */
  onClose: () => void;
  children: ReactNode;
}

/** Around a sheet above all screens, whose code may not load without a connection. */
export function SheetBoundary({ onClose, children }: Props) {
  const { t } = useUiLocale();
  function fail(): void {
    onClose();
    appAlert(t('common.loadFailed'));
  }
  return <LayerBoundary onError={fail}>{children}</LayerBoundary>;
}
