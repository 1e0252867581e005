import { I18nManager } from 'react-native';

/** Android writes "zh_TW_#Hant". Asking the engine instead would take longer than loading all of our modules. */
export const deviceLocale = (): string =>
  (I18nManager.getConstants().localeIdentifier ?? '').replace('#', '');
