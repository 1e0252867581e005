import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { fontStack } from '../../platform/fonts';
import { ChevronDown, CircleCheck, Info, X } from '../../ui/icons';
import { tint } from '../../ui/styleHelpers';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { PhoneNumberInput } from '../kit/PhoneNumberInput';
import { useAuthTheme } from '../kit/useAuthTheme';
import { slotStyles } from './slotStyles';

const LENGTH = 11;

interface Props {
  digits: string;
  onChange: (digits: string) => void;
  onSubmit: () => void;
}

export function PhoneSlot({ digits, onChange, onSubmit }: Props) {
  const { t } = useUiLocale();
  const { colors, surface, fonts, isDark } = useAuthTheme();
  const emptyBorder = isDark ? 'rgba(255,255,255,0.22)' : '#D6D0C3';
  const typedBorder = isDark ? 'rgba(255,255,255,0.38)' : '#B9B2A3';
  const borderColor =
    digits.length === LENGTH ? colors.accent : digits.length > 0 ? typedBorder : emptyBorder;
  return (
    <View style={[slotStyles.slot, styles.slot]}>
      <Text style={[slotStyles.numberLabel, { fontFamily: fonts.uiBold, color: colors.ink2 }]}>
        {t('auth.login.phone')}
      </Text>
      <View
        style={[slotStyles.numberField, styles.field, { backgroundColor: surface.fieldFill, borderColor }]}
      >
        <View aria-hidden style={styles.prefix}>
          <Text style={[styles.dial, { fontFamily: fonts.latinBold, color: colors.ink }]}>+86</Text>
          <ChevronDown size={16} color={surface.inkFaint} />
        </View>
        <View style={[styles.rule, { backgroundColor: surface.line }]} />
        <PhoneNumberInput
          aria-label={t('auth.login.phone')}
          digits={digits}
          onChangeDigits={onChange}
          onSubmitEditing={onSubmit}
          placeholder={t('auth.login.phonePlaceholder')}
          placeholderTextColor={surface.placeholder}
          cursorColor={surface.link}
          selectionHandleColor={surface.link}
          selectionColor={tint(surface.link, '55')}
          style={[slotStyles.input, styles.input, { fontFamily: fontStack(fonts.latin), color: colors.ink }]}
        />
        {digits !== '' && (
          <Tap
            label={t('common.delete')}
            room={8}
            onPress={() => onChange('')}
            style={[styles.clear, { backgroundColor: isDark ? 'rgba(255,255,255,0.28)' : '#D6D0C3' }]}
          >
            <X size={13} strokeWidth={2.6} color="#FFFFFF" />
          </Tap>
        )}
      </View>
      <PhoneHint typed={digits.length} />
    </View>
  );
}

function PhoneHint({ typed }: { typed: number }) {
  const { t } = useUiLocale();
  const { surface, fonts } = useAuthTheme();
  const isComplete = typed === LENGTH;
  const color = isComplete ? surface.link : surface.inkFaint;
  const Mark = isComplete ? CircleCheck : Info;
  const text = isComplete
    ? t('auth.panel.phoneOk')
    : typed === 0
      ? t('auth.panel.phoneHint')
      : t('auth.panel.phoneRemain', { count: LENGTH - typed });
  return (
    <View style={styles.hint}>
      <Mark size={14} color={color} />
      <Text style={[styles.hintText, { fontFamily: fonts.ui, color }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { justifyContent: 'center', gap: 7 },
  field: { boxShadow: '0px 1px 6px rgba(29,26,21,0.06)' },
  prefix: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  dial: { fontSize: 16, fontWeight: '700' },
  rule: { width: 1, height: 22 },
  input: { fontSize: 19, letterSpacing: 0.8 },
  clear: { width: 22, height: 22, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  hintText: { fontSize: 12, lineHeight: 16 },
});
