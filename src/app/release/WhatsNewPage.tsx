import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Defs, Line, Pattern, Rect } from 'react-native-svg';
import { useUiLocale } from '../../i18n/uiLocale';
import { tint } from '../../ui/styleHelpers';
import { Text } from '../../ui/Text';
import { fonts } from '../../ui/theme/fonts';
import { useFocusIfLost } from '../../ui/useFocusIfLost';
import { iconPop } from './dialogKit';
import { useReleasePalette } from './releasePalette';
import type { WhatsNewFeature } from './whatsNew';

interface Props {
  feature: WhatsNewFeature;
  content: Animated.Value;
  icon: Animated.Value;
}

/** A window on its side has room for the words alone. */
const LEAST_HEIGHT_FOR_ART = 460;

export function WhatsNewPage({ feature: { id, tint: color, Icon }, content, icon }: Props) {
  const { t } = useUiLocale();
  const palette = useReleasePalette();
  const { height } = useWindowDimensions();
  const copy = useFocusIfLost(id);
  const slide = content.interpolate({ inputRange: [0, 1], outputRange: [18, 0] });
  return (
    <Animated.View style={{ gap: 16, opacity: content, transform: [{ translateX: slide }] }}>
      {height >= LEAST_HEIGHT_FOR_ART && (
        <View aria-hidden style={[styles.art, { backgroundColor: tint(color, '29') }]}>
          <Stripes />
          <Animated.View
            style={[styles.tile, { backgroundColor: color, borderColor: palette.card }, iconPop(icon)]}
          >
            <Icon size={27} strokeWidth={2} color={palette.onFill} />
          </Animated.View>
          <Text style={[styles.where, { color: palette.inkTertiary }]}>
            {t(`settings.whatsNew.${id}.where`)}
          </Text>
        </View>
      )}
      <View ref={copy} style={styles.copy}>
        <Text accessibilityRole="header" style={[styles.title, { color: palette.ink }]}>
          {t(`settings.whatsNew.${id}.title`)}
        </Text>
        <Text style={[styles.body, { color: palette.inkSecondary }]}>
          {t(`settings.whatsNew.${id}.body`)}
        </Text>
      </View>
    </Animated.View>
  );
}

const Stripes = () => (
  <Svg width="100%" height="100%" style={StyleSheet.absoluteFill} opacity={0.35}>
    <Defs>
      <Pattern
        id="whats-new-stripes"
        width={10}
        height={10}
        patternUnits="userSpaceOnUse"
        patternTransform="rotate(45)"
      >
        <Line x1={0} y1={0} x2={0} y2={10} stroke="#FFFFFF" strokeWidth={2} />
      </Pattern>
    </Defs>
    <Rect width="100%" height="100%" fill="url(#whats-new-stripes)" />
  </Svg>
);

const styles = StyleSheet.create({
  art: {
    height: 150,
    borderRadius: 22,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
  tile: {
    width: 66,
    height: 66,
    borderRadius: 22,
    borderWidth: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  where: { fontFamily: fonts.mono, fontSize: 11.5, lineHeight: 16 },
  copy: { minHeight: 92, gap: 6 },
  title: { fontFamily: fonts.uiBold, fontSize: 19, lineHeight: 26 },
  body: { fontSize: 14, lineHeight: 22 },
});
