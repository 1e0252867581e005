import { useUiLocale } from '../../../i18n/uiLocale';
import { ICP_FILING, OPERATOR_NAME, SUPPORT_EMAIL, WEB_ORIGIN } from '../../../platform/buildSettings';

/**
 * The operator of the service. A build without a filing number has none, and says so instead of naming an operator, an
 * address and a website that do not exist.
 */
export function useOperator() {
  const { t } = useUiLocale();
  const isReal = ICP_FILING !== '';
  const shown = (text: string) => (isReal ? text : t('profile.devBuild'));
  return {
    isReal,
    name: shown(OPERATOR_NAME),
    email: shown(SUPPORT_EMAIL),
    website: shown(new URL(WEB_ORIGIN).host),
    filing: isReal ? ICP_FILING : t('profile.devNotFiled'),
    footnote: isReal ? `${OPERATOR_NAME} · ${ICP_FILING}` : t('profile.devNotFiled'),
  };
}
