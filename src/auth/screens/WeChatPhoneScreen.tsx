import { type ReactNode, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { fontStack } from '../../platform/fonts';
import { AppSheetCardGroup } from '../../ui/sheet/AppSheetCardGroup';
import { AppSheetFooter } from '../../ui/sheet/AppSheetFooter';
import { AppSheetRowDivider } from '../../ui/sheet/AppSheetRowDivider';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { TypingSheet } from '../../ui/TypingSheet';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { useAuthFlowNavigation } from '../guest/authFlow';
import { PhoneNumberInput } from '../kit/PhoneNumberInput';
import { useWeChatPhone, type WeChatPhoneState } from '../otp/useWeChatPhone';

/** Who comes with WeChat for the first time ties a phone number to it; only then is the sign-in complete. */
export function WeChatPhoneScreen() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { goBack } = useAuthFlowNavigation();
  const [isOpen, setOpen] = useState(true);
  const form = useWeChatPhone();

  return (
    <TypingSheet
      open={isOpen}
      onClose={() => !form.isBusy && setOpen(false)}
      onClosed={goBack}
      title={t('auth.wechat.sheetTitle')}
      subtitle={t('auth.wechat.sheetSubtitle')}
      heightPercent={88}
      deferContent={false}
    >
      <View style={styles.body}>
        <AppSheetCardGroup>
          <Fields form={form} />
        </AppSheetCardGroup>
        {form.error && (
          <Text live="status" style={[styles.error, { color: colors.redInk }]}>
            {form.error}
          </Text>
        )}
      </View>
      <AppSheetFooter
        title={t('auth.otp.verify')}
        enabled={form.canVerify}
        busy={form.isVerifying}
        onPress={() => void form.verify()}
      />
    </TypingSheet>
  );
}

function Fields({ form }: { form: WeChatPhoneState }) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const look = {
    placeholderTextColor: colors.inkFaint,
    style: [styles.input, { fontFamily: fontStack(fonts.latin), color: colors.ink }],
  };
  return (
    <>
      <Field label={t('auth.login.phone')}>
        <Text style={[styles.dial, { fontFamily: fonts.latinBold, color: colors.ink2 }]}>+86</Text>
        <PhoneNumberInput
          {...look}
          autoFocus
          aria-label={t('auth.login.phone')}
          placeholder={t('auth.login.phonePlaceholder')}
          digits={form.digits}
          onChangeDigits={form.typePhone}
          editable={!form.isBusy}
        />
      </Field>
      <AppSheetRowDivider leading={14} />
      <Field label={t('auth.otp.code')}>
        <TextInput
          {...look}
          ref={form.codeInput}
          aria-label={t('auth.otp.code')}
          placeholder={t('auth.wechat.codePlaceholder')}
          value={form.code}
          onChangeText={form.typeCode}
          keyboardType="number-pad"
          textContentType="oneTimeCode"
          autoComplete="one-time-code"
          allowFontScaling={false}
          returnKeyType="go"
          onSubmitEditing={() => void form.verify()}
          editable={!form.isVerifying}
        />
        <SendButton {...form} />
      </Field>
    </>
  );
}

function Field({ label, children }: { label: string; children: ReactNode }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.field}>
      <Text style={[styles.label, { color: colors.ink3 }]}>{label}</Text>
      <View style={styles.line}>{children}</View>
    </View>
  );
}

function SendButton({ send, canSend, seconds, wasSent, isBusy, isVerifying }: WeChatPhoneState) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const again = wasSent ? t('auth.otp.resend') : t('auth.login.getCode');
  return (
    <Tap
      busy={isBusy && !isVerifying}
      disabled={!canSend}
      room={8}
      onPress={() => void send()}
      style={[styles.send, { backgroundColor: colors.accentSoft }, !canSend && styles.dimmed]}
    >
      <Text style={[styles.sendText, { color: colors.accentInk }]}>
        {seconds > 0 ? t('auth.wechat.codeSent', { seconds }) : again}
      </Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, paddingHorizontal: 20, paddingTop: 8, gap: 12 },
  field: { paddingHorizontal: 14, paddingTop: 12, paddingBottom: 4, gap: 2 },
  label: { fontSize: 11, fontWeight: '700' },
  line: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 10 },
  dial: { fontSize: 14, fontWeight: '700' },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    fontSize: 17,
    letterSpacing: 0.6,
  },
  send: { height: 28, borderRadius: 14, paddingHorizontal: 10, justifyContent: 'center' },
  sendText: { fontSize: 11, fontWeight: '700' },
  dimmed: { opacity: 0.5 },
  error: { paddingHorizontal: 4, fontSize: 11.5, lineHeight: 17, fontWeight: '700' },
});
