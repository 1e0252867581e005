import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { LibraryState } from '../../../core/records/library';
import type { Translate } from '../../../i18n/uiLocale';
import { contentCardShadow, tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { libraryDesign, useLibraryDesign } from './libraryDesign';

export function LibraryCard({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { colors } = useAppTheme();
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: colors.paper, borderColor: colors.line },
        contentCardShadow(),
        style,
      ]}
    >
      {children}
    </View>
  );
}

export function LibraryBadge({ text, color }: { text: string; color: string }) {
  return (
    <View style={[styles.badge, { backgroundColor: tint(color) }]}>
      <Text numberOfLines={1} style={[styles.badgeText, { color }]}>
        {text}
      </Text>
    </View>
  );
}

export function LibraryStateTag({ state, t }: { state: LibraryState; t: Translate }) {
  const { stateColor, ignoredInk } = useLibraryDesign();
  const color = state === 'ignored' ? ignoredInk : stateColor[state];
  return <LibraryBadge text={t(`library.state.${state}`)} color={color} />;
}

/** What the pages of the library have in common. */
export const libraryStyles = StyleSheet.create({
  sectionTitle: { fontSize: 13, lineHeight: 18, fontWeight: '700', paddingHorizontal: 4 },
  cardTitle: { fontSize: 15, lineHeight: 21, fontWeight: '700' },
  number: { fontFamily: fonts.latinBold, fontVariant: ['tabular-nums'] },
  divider: { height: hairline, marginLeft: 58 },
});

const styles = StyleSheet.create({
  card: { borderWidth: 0.6, borderRadius: libraryDesign.radius, padding: 16, gap: 12 },
  badge: { borderRadius: 999, paddingHorizontal: 7, paddingVertical: 2 },
  badgeText: { fontSize: 10.5, lineHeight: 15, fontWeight: '700' },
});
