import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { fadedEdges } from '../../platform/fadedEdges';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props<Key extends string> {
  tabs: readonly { key: Key; label: string }[];
  active: Key;
  onChange(key: Key): void;
}

/** A strip of tabs that keeps the chosen one in the middle. */
export function UnderlineTabs<Key extends string>({ tabs, active, onChange }: Props<Key>) {
  const { colors, fonts } = useAppTheme();
  const strip = useRef<ScrollView>(null);
  const width = useRef(0);
  const places = useRef(new Map<string, { x: number; width: number }>());

  const centre = useCallback(
    (animated: boolean) => {
      const place = places.current.get(active);
      if (!place || width.current === 0) return;
      strip.current?.scrollTo({ x: Math.max(0, place.x + place.width / 2 - width.current / 2), animated });
    },
    [active],
  );
  useEffect(() => {
    const frame = requestAnimationFrame(() => centre(true));
    return () => cancelAnimationFrame(frame);
  }, [centre]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tabs}
      onLayout={({ nativeEvent: { layout } }) => {
        width.current = layout.width;
        centre(false);
      }}
    >
      {tabs.map(({ key, label }) => {
        const chosen = key === active;
        return (
          <View
            key={key}
            onLayout={({ nativeEvent: { layout } }) => {
              places.current.set(key, layout);
              if (chosen) centre(false);
            }}
          >
            <Tap label={label} role="tab" on={chosen} room={6} onPress={() => onChange(key)}>
              <Text
                style={{
                  fontFamily: fonts.uiBold,
                  fontSize: 20,
                  lineHeight: 28,
                  fontWeight: chosen ? '900' : '700',
                  color: chosen ? colors.ink : colors.ink2,
                }}
              >
                {label}
              </Text>
              <View style={[styles.line, { backgroundColor: chosen ? colors.ink : 'transparent' }]} />
            </Tap>
          </View>
        );
      })}
    </ScrollView>
  );
}

/** The page's margin, into which tabs leave on the left. */
const MARGIN = 16;
/** The width over which a cut-off tab fades, so that it is not taken for a short word. */
const FADE = 28;

const styles = StyleSheet.create({
  strip: { minHeight: 36, flexGrow: 0, flexShrink: 1, marginLeft: -MARGIN, ...fadedEdges(MARGIN, FADE) },
  tabs: { gap: 12, alignItems: 'center', paddingLeft: MARGIN, paddingRight: FADE },
  line: { width: 18, height: 2.5, marginTop: 3, borderRadius: 2, alignSelf: 'center' },
});
