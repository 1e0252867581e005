import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { appAlert } from '../../ui/alerts';
import { LiveView } from '../../ui/LiveView';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { radius } from '../../ui/theme/scales';
import { AuthCheck } from '../kit/AuthCheck';
import { AuthFilledButton } from '../kit/AuthFilledButton';
import { authToken } from '../kit/authMetrics';
import { useAuthTheme } from '../kit/useAuthTheme';
import { StatusText } from './StatusText';
import type { RegisterFormState } from './useRegisterForm';

export function SubmitArea(form: RegisterFormState) {
  const { t } = useUiLocale();
  const pieces = [
    t('auth.register.agreePrefix'),
    t('auth.register.terms'),
    t('common.and'),
    t('auth.register.privacy'),
  ] as const;
  return (
    <View style={styles.area}>
      <AuthCheck checked={form.isAgreed} onPress={form.toggleAgreed} pieces={pieces}>
        <AgreementText pieces={pieces} />
      </AuthCheck>
      {form.error && <Failure {...form} error={form.error} />}
      <AuthFilledButton
        showsArrow
        title={t('auth.register.submit')}
        enabled={form.canSubmit}
        loading={form.isBusy}
        onPress={() => void form.submit()}
      />
    </View>
  );
}

function AgreementText({
  pieces: [prefix, terms, and, privacy],
}: {
  pieces: readonly [string, string, string, string];
}) {
  const { t } = useUiLocale();
  const { surface } = useAuthTheme();
  const plain = [styles.plain, { color: surface.inkFaint }];
  const link = [styles.link, { color: surface.link }];
  const showTerms = () => appAlert(t('auth.register.terms'), t('auth.register.termsAlertBody'));
  const showPrivacy = () => appAlert(t('auth.register.privacy'), t('auth.register.privacyAlertBody'));
  return (
    <>
      <Text style={plain}>{prefix}</Text>
      <Text role="link" onPress={showTerms} style={[link, styles.apart]}>
        {terms}
      </Text>
      <Text style={plain}>{and}</Text>
      <Text role="link" onPress={showPrivacy} style={link}>
        {privacy}
      </Text>
    </>
  );
}

/** A wrong invite code is the likeliest reason, and the code is optional. */
function Failure({ error, values, change }: RegisterFormState & { error: string }) {
  const { t } = useUiLocale();
  const { colors } = useAuthTheme();
  return (
    <LiveView live="alert" style={styles.failure}>
      <StatusText color={colors.red} text={error} />
      {values.inviteCode.trim() !== '' && (
        <View style={styles.invite}>
          <View style={{ flex: 1 }}>
            <StatusText color={colors.ink3} text={t('auth.register.inviteInvalidHint')} />
          </View>
          <Tap
            room={6}
            onPress={() => change('inviteCode')('')}
            style={[styles.clear, { borderColor: colors.red }]}
            pressedStyle={{ opacity: 0.82 }}
          >
            <Text style={[styles.clearText, { color: colors.red }]}>{t('auth.register.clearInvite')}</Text>
          </Tap>
        </View>
      )}
    </LiveView>
  );
}

const styles = StyleSheet.create({
  area: { marginTop: 20, gap: authToken.fieldGap },
  plain: { fontSize: 11, lineHeight: 24, fontWeight: '600' },
  link: { fontSize: 11, lineHeight: 24, fontWeight: '800' },
  apart: { marginHorizontal: 2 },
  failure: { gap: 6 },
  invite: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  clear: {
    height: 26,
    borderWidth: 1,
    borderRadius: radius.pill,
    paddingHorizontal: 10,
    justifyContent: 'center',
  },
  clearText: { fontSize: 10.5, fontWeight: '800' },
});
