/*
 * Draws menu items as one card, with a row for each and thin lines between them. An item names a
 * tone instead of colours, and toneColors turns it into a pale fill for the icon's tile and a full
 * colour for the icon, using the current theme. The card keeps no state: a press goes straight to
 * the item's own onPress.
 */
import { StyleSheet, View } from 'react-native';
import { ArrowUpRight, ChevronRight, type Icon } from '../../../ui/icons';
import { LiquidGlassSurface } from '../../../ui/LiquidGlassSurface';
import { listMetrics, rowPressedFill, tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import type { ThemeColors } from '../../../ui/theme/colors';
import { hairline, radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { RecommendedAppsMenuPreview } from './RecommendedAppsMenuPreview';

export type FeatureMenuTone = 'red' | 'amber' | 'blue' | 'green' | 'olive' | 'accent' | 'ink';

export interface FeatureMenuItem {
  /**
   * Used as the React key of the row, so it has to be unique within one menu.
   */
  key: string;
  label: string;
  icon: Icon;
  tone: FeatureMenuTone;
  /** A small line under the name. */
  detail?: string;
  right?: string;
  /**
   * Colours only the text at the right; the icon follows tone, and the label keeps its usual
   * colour.
   */
  rightTone?: 'danger';
  /** Shows the other editions in place of the text at the right. */
  appsPreview?: boolean;
  /** Leads out of the client. */
  external?: boolean;
  onPress: () => void;
}

/**
 * Returns the fill first and the icon colour second. Amber and accent tint one theme colour and
 * draw the icon in another, ink has a fill of its own strength, and red comes from listMetrics
 * instead of the theme.
 */
function toneColors(tone: FeatureMenuTone, colors: ThemeColors): [wash: string, ink: string] {
  if (tone === 'red') return [tint(listMetrics.danger, '38'), listMetrics.danger];
  if (tone === 'amber') return [tint(colors.amber, '38'), colors.amberInk];
  if (tone === 'accent') return [tint(colors.accent, '38'), colors.accentInk];
  if (tone === 'ink') return [tint(colors.ink2, '28'), colors.ink2];
  // Blue, green and olive are left here. They are also names of theme colours, so the tone itself
  // is the index: 'blue' gives colors.blue and its tint. A new tone needs such a colour or a
  // branch above.
  return [tint(colors[tone], '38'), colors[tone]];
}

/** One card of rows that lead to other pages. */
export function FlatFeatureMenu({ items }: { items: FeatureMenuItem[] }) {
  const { colors } = useAppTheme();
  // Otherwise an empty list would still draw the glass surface.
  if (items.length === 0) return null;
  return (
    <LiquidGlassSurface kind="content" strength="strong" radius={radius.contentCard}>
      {items.map((item, i) => (
        <View key={item.key}>
          {i > 0 && <View style={[styles.divider, { backgroundColor: colors.line }]} />}
          <MenuRow item={item} />
        </View>
      ))}
    </LiquidGlassSurface>
  );
}

function MenuRow({ item }: { item: FeatureMenuItem }) {
  const { label, detail, icon: ItemIcon, tone, right, rightTone, appsPreview, external, onPress } = item;
  const { colors, isDark } = useAppTheme();
  const [wash, ink] = toneColors(tone, colors);
  // external changes only the arrow; leaving the client is the work of onPress.
  const Arrow = external ? ArrowUpRight : ChevronRight;
  return (
    <Tap label={label} onPress={onPress} style={styles.row} pressedStyle={rowPressedFill(isDark)}>
      <View style={[styles.tile, { backgroundColor: wash }]}>
        <ItemIcon size={14} strokeWidth={2.3} color={ink} />
      </View>
      <View style={styles.copy}>
        <Text numberOfLines={1} style={[styles.label, { color: colors.ink }]}>
          {label}
        </Text>
        {detail ? (
          <Text numberOfLines={2} style={[styles.detail, { color: colors.ink3 }]}>
            {detail}
          </Text>
        ) : null}
      </View>
      {appsPreview ? (
        <RecommendedAppsMenuPreview />
      ) : (
        right && (
          <Text style={[styles.right, { color: rightTone === 'danger' ? listMetrics.danger : colors.ink3 }]}>
            {right}
          </Text>
        )
      )}
      <Arrow size={14} strokeWidth={2.6} color={tint(colors.inkFaint, 'B3')} />
    </Tap>
  );
}

/**
 * The divider starts where the text of a row starts: 14 of padding, 32 of tile and 12 of gap make
 * 58. A change to one of them has to change the margin too.
 */
const styles = StyleSheet.create({
  divider: { height: hairline, marginLeft: 58 },
  row: {
    minHeight: 50,
    paddingVertical: 6,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  tile: { width: 32, height: 32, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  copy: { flex: 1, minWidth: 0 },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  detail: { fontSize: 11, lineHeight: 15 },
  right: { fontSize: 12 },
});
