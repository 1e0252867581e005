import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { KoreanPill } from './KoreanPill';

interface Props {
  label?: string;
  hint?: string;
  badge?: string;
  children: ReactNode;
}

/** A part of a tab under its heading. */
export function KoreanGroup({ label, hint, badge, children }: Props) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.group}>
      {label ? (
        <View style={styles.heading}>
          <Text role="heading" aria-level={2} style={[styles.label, { color: colors.ink }]}>
            {label}
          </Text>
          {badge ? <KoreanPill text={badge} fg={colors.accentInk} bg={tint(colors.accent, '24')} /> : null}
          {hint ? (
            <Text numberOfLines={1} style={[styles.hint, { color: colors.ink3 }]}>
              {hint}
            </Text>
          ) : null}
        </View>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 20 },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '700' },
  hint: { flex: 1, textAlign: 'right', fontSize: 11, lineHeight: 15 },
});
