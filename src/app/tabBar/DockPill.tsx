import { type ComponentType, useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useReducedMotion } from '../../ui/motion';
import { rootDockLayout } from '../../ui/rootDock';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { fonts } from '../../ui/theme/fonts';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { useStudyDesign } from '../../ui/theme/useStudyDesign';
import type { DockIconProps } from './dockIcons';

const { pillHeight, collapsedPillWidth, selectedPillInset, iconSize, labelGap } = rootDockLayout;

const SPARE_INSET = 15;

interface Props {
  title: string;
  titleWidth: number;
  /** What the bar has room for. */
  labelWidth: number;
  selected: boolean;
  Icon: ComponentType<DockIconProps>;
  onPress: () => void;
  onLongPress: () => void;
}

/** 1 while selected, 0 otherwise; it drives widths, so it runs in script. */
function useSelection(selected: boolean): Animated.Value {
  const reduced = useReducedMotion();
  const value = useRef(new Animated.Value(selected ? 1 : 0)).current;
  // An animation to the same value would still redraw the bar in every frame of the start.
  const restsAt = useRef<boolean | null>(selected);
  useEffect(() => {
    if (restsAt.current === selected) return;
    restsAt.current = null;
    const run = Animated.timing(value, {
      toValue: selected ? 1 : 0,
      duration: reduced ? 0 : 320,
      easing: Easing.bezier(0.3, 0.7, 0.2, 1),
      useNativeDriver: false,
    });
    run.start(({ finished }) => {
      if (finished) restsAt.current = selected;
    });
    return () => run.stop();
  }, [selected, reduced, value]);
  return value;
}

/** One tab: an icon, which widens to show its title while its tab is chosen. */
export function DockPill({ title, titleWidth, labelWidth, selected, Icon, onPress, onLongPress }: Props) {
  const { isDark, colors } = useAppTheme();
  const { nested } = useStudyDesign();
  const selection = useSelection(selected);
  const between = (collapsed: number, open: number) =>
    selection.interpolate({ inputRange: [0, 1], outputRange: [collapsed, open] });
  const openWidth = 2 * selectedPillInset + iconSize + labelGap + labelWidth;
  // On the narrowest phones the title takes what it lacks from the space at the ends.
  const textWidth = Math.max(labelWidth, Math.min(titleWidth, labelWidth + 2 * SPARE_INSET));
  const pressedFill = isDark ? 'rgba(255,255,255,0.05)' : 'rgba(29,26,21,0.05)';

  return (
    <Tap
      current={selected}
      label={title}
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.pill}
      pressedStyle={[{ transform: [{ scale: 0.96 }] }, !selected && { backgroundColor: pressedFill }]}
    >
      <Animated.View style={[styles.content, { width: between(collapsedPillWidth, openWidth) }]}>
        <Animated.View style={[styles.fill, { backgroundColor: nested, opacity: selection }]} />
        <Icon color={selected ? colors.ink : colors.ink2} size={iconSize} />
        <Animated.View
          style={[styles.label, { width: between(0, labelGap + textWidth), opacity: selection }]}
        >
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.7}
            style={[pillLabelStyle, { width: textWidth, marginLeft: labelGap, color: colors.ink }]}
          >
            {title}
          </Text>
        </Animated.View>
      </Animated.View>
    </Tap>
  );
}

export const pillLabelStyle = { fontFamily: fonts.uiMedium, fontSize: 15, lineHeight: 20 } as const;

const styles = StyleSheet.create({
  pill: { height: pillHeight, borderRadius: pillHeight / 2 },
  content: {
    height: pillHeight,
    borderRadius: pillHeight / 2,
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Otherwise the browser paints it over the icon.
  fill: { ...StyleSheet.absoluteFill, zIndex: -1 },
  label: { overflow: 'hidden' },
});
