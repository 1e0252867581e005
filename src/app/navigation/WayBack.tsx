import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { useUiLocale } from '../../i18n/uiLocale';
import { Button } from '../../ui/Button';

/** The header with the way back belongs to the screen that is missing: without a connection nothing else leads away. */
export function WayBack() {
  const { t } = useUiLocale();
  const navigation = use(NavigationContext);
  return navigation?.canGoBack() ? (
    <Button tone="neutral" label={t('common.back')} onPress={navigation.goBack} />
  ) : null;
}
