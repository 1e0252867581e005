import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../i18n/uiLocale';
import { BrandSeal } from './BrandSeal';
import { Text } from './Text';
import { ThemeToggleButton } from './ThemeToggleButton';
import { useAppTheme } from './theme/useAppTheme';
import { topBar } from './topBar';

/** A bar with the brand in its middle. */
export function BrandBar({ left, right = <ThemeToggleButton /> }: { left?: ReactNode; right?: ReactNode }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View style={topBar.row}>
      <View style={styles.centre}>
        <BrandSeal size={30} radius={8} />
        <Text style={[styles.name, { color: colors.ink }]}>{t('auth.brand')}</Text>
      </View>
      <View style={topBar.left}>{left}</View>
      <View style={{ flex: 1 }} />
      <View style={topBar.right}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  centre: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    pointerEvents: 'none',
  },
  name: { fontSize: 17, fontWeight: '800', letterSpacing: -0.3 },
});
