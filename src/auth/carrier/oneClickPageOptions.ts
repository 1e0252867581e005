import { processColor } from 'react-native';
import { currentUiLocale } from '../../core/currentUiLocale';
import { getAppConfig } from '../../core/edition';
import { editionName } from '../../i18n/editionName';
import type { Translate } from '../../i18n/uiLocale';
import { CONTENT_WIDTH } from '../../ui/responsive';
import { type GuestLoginReason, guestLoginSubtitleKey } from '../guest/guestSheet';
import type { AuthBrandMark } from '../kit/authBrand';
import { authLayout } from '../kit/authMetrics';
import type { AuthTheme } from '../kit/useAuthTheme';
import { isWeChatLoginAvailable } from '../weChat';
import { carrierAuthLayout, carrierGuestAuthLayout } from './carrierSlots';

interface Place {
  theme: AuthTheme;
  t: Translate;
  mark: AuthBrandMark;
  guest: boolean;
  reason: GuestLoginReason;
}

/** Dresses the carrier's own page like ours: the host draws it from these values alone. */
export function oneClickPageOptions({ theme, t, mark, guest, reason }: Place) {
  const { isDark, colors, fonts, surface } = theme;
  const { variant, languageCode } = getAppConfig();
  const name = editionName(currentUiLocale());
  return {
    isDark,
    metrics: authLayout,
    slots: guest ? carrierGuestAuthLayout : carrierAuthLayout,
    panelMaxWidth: CONTENT_WIDTH.prose,
    contentFont: fonts.contentBlack,
    palette: {
      ink: processColor(colors.ink),
      ink2: processColor(colors.ink2),
      ink3: processColor(colors.ink3),
      inkFaint: processColor(surface.inkFaint),
      line: processColor(surface.line),
      muted: processColor(surface.muted),
      chipFill: processColor(surface.chipFill),
      fieldFill: processColor(surface.fieldFill),
      wechat: processColor('#07C160'),
    },
    isGuestSheet: guest,
    variant,
    wallpaper: isDark ? 'moon-lake' : 'meadow-morning',
    brandName: name,
    greeting: mark.greetLogin,
    subtitle: t('auth.login.habit', { language: t(`language.${languageCode}`) }),
    guestTitle: t('auth.guest'),
    closeTitle: t('common.close'),
    title: guest ? t('auth.panel.guestTitle') : t('auth.panel.loginTitle', { name }),
    hint: t(guest ? guestLoginSubtitleKey(reason) : 'auth.panel.firstAccount'),
    agreePrefix: t('auth.login.agreePrefix'),
    loginTitle: t('auth.oneClick'),
    smsTitle: t(guest ? 'auth.panel.guestOtherPhone' : 'auth.panel.useOtherPhone'),
    smsIconTitle: t('auth.panel.smsLogin'),
    guestReason: reason,
    localNumber: t('auth.panel.localNumber'),
    otherMethodsTitle: t('auth.login.otherMethods'),
    passwordTitle: t('auth.login.switchPassword'),
    wechatTitle: t('auth.wechat'),
    wechatAvailable: isWeChatLoginAvailable(),
    appleTitle: t('auth.apple'),
    appleAvailable: false,
    accent: colors.accent,
    onAccent: colors.onAccent,
    link: colors.accentInk,
  };
}
