import type { ReactNode } from 'react';
import { useUiLocale } from '../i18n/uiLocale';
import { appAlert } from './alerts';
import { LayerBoundary } from './layers/LayerBoundary';

interface Props {
  /** Takes the sheet away, so that it can be asked for again. */
  onClose: () => void;
  children: ReactNode;
}

/** Around a sheet that stands above all screens: without a connection the browser may not get its code. */
export function SheetBoundary({ onClose, children }: Props) {
  const { t } = useUiLocale();
  function fail(): void {
    onClose();
    appAlert(t('common.loadFailed'));
  }
  return <LayerBoundary onError={fail}>{children}</LayerBoundary>;
}
