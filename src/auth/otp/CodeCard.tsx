import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { appAlert } from '../../ui/alerts';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { authToken } from '../kit/authMetrics';
import { AuthWhiteCard } from '../kit/surfaces';
import { useAuthTheme } from '../kit/useAuthTheme';
import { CodeBoxes } from './CodeBoxes';
import { maskedPhone } from './codeDigits';
import type { CodeVerification } from './useCodeVerification';

interface Props extends CodeVerification {
  isBusy: boolean;
}

export function CodeCard(props: Props) {
  const { phone, seconds, resend, isBusy } = props;
  const { t } = useUiLocale();
  const { surface, fonts } = useAuthTheme();
  return (
    <AuthWhiteCard style={styles.card}>
      <Text style={[styles.label, { fontFamily: fonts.uiBold, color: surface.inkFaint }]}>
        {t('auth.panel.otpSent', { phone: maskedPhone(phone) })}
      </Text>
      <CodeBoxes {...props} />
      <View style={styles.links}>
        <CardLink
          label={seconds > 0 ? t('auth.otp.resendIn', { seconds }) : t('auth.otp.resend')}
          disabled={seconds > 0 || isBusy}
          onPress={() => void resend()}
        />
        <CardLink
          label={t('auth.otp.cantReceive')}
          onPress={() => appAlert(t('auth.otp.helpTitle'), t('auth.otp.helpBody'))}
        />
      </View>
    </AuthWhiteCard>
  );
}

interface CardLinkProps {
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

function CardLink({ label, disabled = false, onPress }: CardLinkProps) {
  const { surface, fonts } = useAuthTheme();
  const color = disabled ? surface.inkFaint : surface.link;
  return (
    <Tap disabled={disabled} room={10} onPress={onPress} style={styles.link}>
      <Text style={[styles.linkText, { fontFamily: fonts.uiBold, color }]}>{label}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: authToken.cardHeight,
    marginTop: 12,
    paddingHorizontal: 16,
    paddingVertical: 0,
    gap: 8,
  },
  label: { fontSize: 11.5, lineHeight: 15, fontWeight: '700' },
  links: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  link: { minHeight: 18, justifyContent: 'center' },
  linkText: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
});
