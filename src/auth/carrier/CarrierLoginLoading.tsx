import { StyleSheet, View } from 'react-native';
import { editionName } from '../../i18n/editionName';
import { useUiLocale } from '../../i18n/uiLocale';
import { Lock, MessageCircle } from '../../ui/icons';
import { Spinner } from '../../ui/Spinner';
import { Text } from '../../ui/Text';
import { useDeparture } from '../departure';
import {
  GuestAuthDismissContext,
  GuestAuthSheetContext,
  guestLoginSubtitleKey,
  useGuestLoginReason,
} from '../guest/guestSheet';
import { AuthAgreementRow } from '../kit/AuthAgreementRow';
import { AuthPage } from '../kit/AuthPage';
import { AuthScenicBackdrop } from '../kit/AuthScenicBackdrop';
import { authLayout } from '../kit/authMetrics';
import { AuthAltMethod } from '../kit/methodButtons';
import { PanelLink } from '../kit/PanelLink';
import { SignInMethods } from '../kit/SignInMethods';
import { useAuthTheme } from '../kit/useAuthTheme';
import type { CarrierFallback } from './carrierFallback';
import { NumberCard } from './NumberCard';

interface Props {
  guest: boolean;
  onClose: () => void;
  onFallback: (fallback: CarrierFallback) => void;
}

/** Shown while the carrier's page gets ready, and laid out like it, so that the one turns into the other. */
export function CarrierLoginLoading({ guest, onClose, onFallback }: Props) {
  const { t, locale } = useUiLocale();
  const { colors } = useAuthTheme();
  const reason = useGuestLoginReason();
  const departure = useDeparture();
  const goOn = (method: CarrierFallback['method']) => () => onFallback({ method });
  const way = { outline: true, tint: colors.ink };

  return (
    <GuestAuthSheetContext value={guest}>
      <GuestAuthDismissContext value={onClose}>
        {!guest && <AuthScenicBackdrop />}
        <AuthPage
          title={
            guest ? t('auth.panel.guestTitle') : t('auth.panel.loginTitle', { name: editionName(locale) })
          }
          subtitle={t(guest ? guestLoginSubtitleKey(reason) : 'auth.panel.preparing')}
          onGuest={onClose}
          departure={departure}
        >
          <NumberCard />
          <PreparingButton />
          <View style={styles.methods}>
            <SignInMethods onApple={goOn('apple')} onWeChat={goOn('wechat')}>
              <AuthAltMethod
                {...way}
                icon={MessageCircle}
                label={t('auth.panel.smsLogin')}
                onPress={goOn('sms')}
              />
              <AuthAltMethod
                {...way}
                icon={Lock}
                label={t('auth.login.switchPassword')}
                onPress={goOn('password')}
              />
            </SignInMethods>
          </View>
          {!guest && <PanelLink label={t('auth.panel.useOtherPhone')} onPress={goOn('sms')} />}
          {/* Only its look: the carrier's page asks for the agreement. */}
          <View aria-hidden {...{ inert: true }} style={{ pointerEvents: 'none' }}>
            <AuthAgreementRow checked={false} onToggle={() => {}} />
          </View>
        </AuthPage>
      </GuestAuthDismissContext>
    </GuestAuthSheetContext>
  );
}

function PreparingButton() {
  const { t } = useUiLocale();
  const { surface, fonts } = useAuthTheme();
  return (
    <View
      role="button"
      aria-disabled
      aria-label={t('auth.oneClick')}
      style={[styles.button, { backgroundColor: surface.disabledFill }]}
    >
      <Spinner silent size="small" color={surface.inkFaint} style={styles.smaller} />
      <Text style={[styles.buttonText, { fontFamily: fonts.uiBold, color: surface.inkFaint }]}>
        {t('auth.panel.preparingButton')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    height: authLayout.controlHeight,
    borderRadius: authLayout.buttonRadius,
    marginTop: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  smaller: { transform: [{ scale: 0.7 }] },
  buttonText: { fontSize: 15.5, fontWeight: '700' },
  methods: { marginTop: 12 },
});
