import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Check } from '../icons';
import { Spinner } from '../Spinner';
import { Tap } from '../Tap';
import { Text } from '../Text';
import { hairline } from '../theme/scales';
import { useAppTheme } from '../theme/useAppTheme';
import { sheetPalette, useSheetColors } from './sheetPalette';

export interface AppSheetFooterProps {
  title: string;
  /** A check when left out, none when null. */
  icon?: ReactNode;
  enabled?: boolean;
  busy?: boolean;
  onPress: () => void;
  secondaryTitle?: string;
  onSecondary?: () => void;
  note?: string;
}

const CHECK = <Check color={sheetPalette.cream} size={15} strokeWidth={2.6} />;

export function AppSheetFooter(props: AppSheetFooterProps) {
  const { title, icon = CHECK, enabled = true, busy = false, secondaryTitle, onSecondary, note } = props;
  const { colors } = useAppTheme();
  const { paper, line } = useSheetColors();
  const active = enabled && !busy;
  return (
    <View style={[styles.footer, { backgroundColor: paper, borderTopColor: line }]}>
      <Tap
        label={title}
        busy={busy}
        disabled={!enabled}
        onPress={props.onPress}
        style={[styles.primary, { backgroundColor: active ? sheetPalette.sage : sheetPalette.disabled }]}
      >
        {busy ? <Spinner silent size="small" color={sheetPalette.cream} /> : icon}
        <Text style={styles.primaryLabel}>{title}</Text>
      </Tap>
      {secondaryTitle && onSecondary && (
        <Tap label={secondaryTitle} onPress={onSecondary} style={styles.secondary}>
          <Text style={[styles.secondaryLabel, { color: colors.ink2 }]}>{secondaryTitle}</Text>
        </Tap>
      )}
      {note ? <Text style={[styles.note, { color: colors.inkFaint }]}>{note}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: 20, paddingTop: 12, paddingBottom: 16, gap: 6, borderTopWidth: hairline },
  primary: {
    height: 50,
    borderRadius: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  primaryLabel: { fontSize: 14.5, fontWeight: '700', color: sheetPalette.cream },
  secondary: { height: 40, alignItems: 'center', justifyContent: 'center' },
  secondaryLabel: { fontSize: 13, fontWeight: '700' },
  note: { fontSize: 10.5, lineHeight: 15, textAlign: 'center' },
});
