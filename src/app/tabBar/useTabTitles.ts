import { useUiLocale } from '../../i18n/uiLocale';
import type { TabName } from './tabOrder';

export function useTabTitles(): Record<TabName, string> {
  const { t } = useUiLocale();
  return {
    Study: t('nav.study'),
    Radio: t('nav.radio'),
    Academy: t('nav.academy'),
    Profile: t('nav.profile'),
  };
}
