import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Check, X } from '../icons';
import { controlPressed } from '../styleHelpers';
import { Tap } from '../Tap';
import { Text } from '../Text';
import { useAppTheme } from '../theme/useAppTheme';
import { AppSheetIconButton } from './AppSheetIconButton';
import { sheetPalette } from './sheetPalette';

export interface AppSheetHeaderProps {
  title?: string;
  subtitle?: string;
  /** Together with its action: a small pill button. */
  trailingLabel?: string;
  trailingAction?: () => void;
  /** Stands in place of the pill. */
  trailing?: ReactNode;
  dismissKind?: 'close' | 'done';
  closeAccessibilityLabel?: string;
  onClose: () => void;
}

export function AppSheetHeader(props: AppSheetHeaderProps) {
  const { title, subtitle, trailingLabel, trailingAction, trailing, onClose } = props;
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const DismissIcon = props.dismissKind === 'done' ? Check : X;
  return (
    <View style={styles.header}>
      <View style={styles.text}>
        <Text role="heading" style={[styles.title, { color: colors.ink, fontFamily: fonts.uiBold }]}>
          {title}
        </Text>
        {subtitle ? <Text style={[styles.subtitle, { color: colors.ink3 }]}>{subtitle}</Text> : null}
      </View>
      {trailing ??
        (trailingLabel && trailingAction ? <Pill label={trailingLabel} onPress={trailingAction} /> : null)}
      <AppSheetIconButton
        accessibilityLabel={props.closeAccessibilityLabel ?? t('common.close')}
        onPress={onClose}
      >
        <DismissIcon color={colors.ink2} size={12} strokeWidth={2.8} />
      </AppSheetIconButton>
    </View>
  );
}

function Pill({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Tap
      label={label}
      room={{ top: 10, bottom: 10 }}
      onPress={onPress}
      style={styles.pill}
      pressedStyle={controlPressed}
    >
      <Text style={styles.pillLabel}>{label}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 10,
    paddingHorizontal: 20,
    paddingTop: 10,
    paddingBottom: 8,
  },
  text: { flex: 1, minWidth: 0, gap: 3 },
  title: { fontSize: 20, lineHeight: 26, fontWeight: '900', letterSpacing: -0.35 },
  subtitle: { fontSize: 11.5, lineHeight: 16, fontWeight: '500' },
  pill: {
    height: 28,
    borderRadius: 14,
    paddingHorizontal: 10,
    justifyContent: 'center',
    backgroundColor: sheetPalette.sageSoft,
  },
  pillLabel: { fontSize: 11, fontWeight: '700', color: sheetPalette.sageDeep },
});
