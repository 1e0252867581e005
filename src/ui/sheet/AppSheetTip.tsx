import { StyleSheet, View } from 'react-native';
import type { Icon } from '../icons';
import { tint } from '../styleHelpers';
import { Text } from '../Text';
import { useAppTheme } from '../theme/useAppTheme';
import { sheetPalette, useSheetColors } from './sheetPalette';

export interface AppSheetTipProps {
  icon: Icon;
  text: string;
  tone?: 'sage' | 'amber' | 'plain';
}

export function AppSheetTip({ icon: Icon, text, tone = 'sage' }: AppSheetTipProps) {
  const { colors } = useAppTheme();
  const sheet = useSheetColors();
  const looks: Record<string, { fill: string; icon: string; text: string }> = {
    amber: { fill: tint(sheetPalette.amber, '1a'), icon: sheetPalette.amber, text: sheet.amberInk },
    plain: { fill: sheet.nested, icon: colors.inkFaint, text: colors.ink2 },
  };
  const look = looks[tone] ?? { fill: sheet.sageFill, icon: sheet.sageInk, text: sheet.sageInk };
  return (
    <View style={[styles.tip, { backgroundColor: look.fill }]}>
      <Icon color={look.icon} size={15} strokeWidth={2.4} />
      <Text style={[styles.text, { color: look.text }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tip: { flexDirection: 'row', gap: 9, paddingHorizontal: 12, paddingVertical: 11, borderRadius: 14 },
  text: { flex: 1, fontSize: 11.5, lineHeight: 17, fontWeight: '500' },
});
