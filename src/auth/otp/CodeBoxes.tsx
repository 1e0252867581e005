import { StyleSheet, TextInput, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { openKeyboard } from '../../platform/keyboardFrame';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { authToken } from '../kit/authMetrics';
import { useAuthTheme } from '../kit/useAuthTheme';
import { CODE_LENGTH } from './codeDigits';
import type { CodeVerification } from './useCodeVerification';

/** Six boxes that show what an unseen field holds: a single field can be pasted into and filled from the message. */
export function CodeBoxes({ code, type, input }: Pick<CodeVerification, 'code' | 'type' | 'input'>) {
  const { t } = useUiLocale();
  return (
    <View>
      <Tap
        label={t('auth.otp.inputArea')}
        haptic="selection"
        onPress={() => openKeyboard(input.current)}
        style={styles.row}
      >
        {Array.from({ length: CODE_LENGTH }, (_, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place
          <Box key={i} digit={code[i]} isActive={i === code.length} />
        ))}
      </Tap>
      <TextInput
        ref={input}
        autoFocus
        aria-label={t('auth.otp.code')}
        value={code}
        onChangeText={type}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        caretHidden
        style={styles.input}
      />
    </View>
  );
}

function Box({ digit, isActive }: { digit?: string; isActive: boolean }) {
  const { colors, surface, fonts } = useAuthTheme();
  const border = digit
    ? { borderWidth: 1, borderColor: colors.ink }
    : isActive && { borderWidth: 1.5, borderColor: colors.accent };
  return (
    <View style={[styles.box, { backgroundColor: digit ? surface.fieldFill : surface.pageBase }, border]}>
      {digit && (
        <Text style={[styles.digit, { fontFamily: fonts.latinBold, color: colors.ink }]}>{digit}</Text>
      )}
      {isActive && <View style={[styles.caret, { backgroundColor: colors.accent }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: authToken.otpBoxHeight, flexDirection: 'row', gap: 8 },
  box: { flex: 1, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  digit: { fontSize: 20, fontWeight: '700' },
  caret: { width: 2, height: 22, borderRadius: 1 },
  // A browser zooms in on fields with smaller letters.
  input: { position: 'absolute', width: 1, height: 1, padding: 0, opacity: 0, fontSize: 16 },
});
