import { StyleSheet, View } from 'react-native';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { CircleCheck } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import type { ThemeColors } from '../../../ui/theme/colors';

interface Tone {
  label: MessageKey;
  ink: string;
  fill: string;
}

/** The name and colour of a plan word's status. Unknown ones count as being learned. */
export function statusTone(status: string, colors: ThemeColors): Tone {
  switch (status) {
    case 'new':
      return { label: 'study.newWords', ink: colors.ink3, fill: tint(colors.ink, '0F') };
    case 'remembered':
      return { label: 'study.statusRemembered', ink: colors.oliveInk, fill: colors.oliveSoft };
    case 'forgotten':
      return { label: 'study.statusForgotten', ink: colors.amberInk, fill: colors.amberSoft };
    default:
      return { label: 'study.statusLearning', ink: colors.blue, fill: colors.blueSoft };
  }
}

export function StatusBadge({ status, colors }: { status: string; colors: ThemeColors }) {
  const { t } = useUiLocale();
  const { label, ink, fill } = statusTone(status, colors);
  return (
    <View style={[styles.badge, { backgroundColor: fill }]}>
      {status === 'remembered' && <CircleCheck color={ink} size={11} strokeWidth={2.6} />}
      <Text style={[styles.text, { color: ink }]}>{t(label)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    borderRadius: 999,
    paddingHorizontal: 8,
    paddingVertical: 3,
  },
  text: { fontSize: 10.5, lineHeight: 15, fontWeight: '700' },
});
