import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { getStudyDesign } from '../../../ui/theme/studyDesign';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** Lets the content end softly above the tab bar. */
export function BottomFade() {
  const { isDark, colors } = useAppTheme();
  const { elevated } = getStudyDesign(isDark, colors.accentSoft);
  const id = useId();
  return (
    <View aria-hidden style={styles.fade}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={elevated} stopOpacity={0} />
            <Stop offset="1" stopColor={elevated} stopOpacity={0.95} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 24, pointerEvents: 'none' },
});
