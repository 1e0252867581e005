/*
 * Scatters the letters of the active edition over the page and gives each its own size, pace and
 * delay. The places are scaled to the window, across as a percentage and down from its height.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { FloatingGlyph } from '../tour/FloatingGlyph';
import { driftingLetters } from '../tour/tourSample';

/** The size of the page for which these places were drawn. */
const PAGE = { width: 390, height: 844 };
/**
 * The place in this list picks the letter. The tone is also the React key, so no tone may appear
 * twice.
 */
const PLACES = [
  { x: 44, y: 420, size: 40, duration: 7000, delay: 0, tone: 'accent' },
  { x: 300, y: 380, size: 30, duration: 8000, delay: 1400, tone: 'blue' },
  { x: 250, y: 520, size: 46, duration: 9000, delay: 2600, tone: 'green' },
  { x: 96, y: 560, size: 26, duration: 7500, delay: 3800, tone: 'amber' },
  { x: 180, y: 470, size: 34, duration: 8500, delay: 5000, tone: 'olive' },
] as const;
/**
 * Taken off after scaling, so it is the same on each window: y 420 lands at 354 in a height of
 * 844, and at 144 in a height of 422.
 */
const LIFT = 66;

/** Letters of the learning language that rise behind the greeting. */
export function DriftingLetters() {
  const { colors, fonts } = useAppTheme();
  const { height } = useWindowDimensions();
  const letters = driftingLetters();
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>
      {PLACES.map(({ x, y, tone, ...motion }, at) => (
        <FloatingGlyph
          key={tone}
          {...motion}
          glyph={letters[at] ?? ''}
          color={colors[tone]}
          fontFamily={fonts.content}
          left={`${(x / PAGE.width) * 100}%`}
          top={(y / PAGE.height) * height - LIFT}
        />
      ))}
    </View>
  );
}
