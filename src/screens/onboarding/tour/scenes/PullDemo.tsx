import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { Finger } from '../Finger';
import { follow } from '../timeline';
import { PullIndicator } from './PullIndicator';
import type { SceneProps } from './scene';
import { MetaRow, ModeSegment, panel, SessionHeader } from './wordPage';

/** The word page is pulled down far enough to look a word up. */
export function PullDemo({ sample, p }: SceneProps) {
  const { contentRegular } = useAppTheme().fonts;
  const [motion] = useState(() => ({
    page: follow(p, [8, 0], [42, 96], [72, 96], [86, 0]),
    finger: {
      opacity: follow(p, [0, 0], [8, 1], [72, 1], [78, 0]),
      transform: [{ translateX: 170 }, { translateY: follow(p, [8, 210], [42, 306]) }],
    },
  }));
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY: motion.page }] }]}>
        <SessionHeader word={sample.pullWord} />
        <MetaRow
          top={62}
          reading={sample.pullReading}
          meaning={sample.pullMeaning}
          countKey="onboarding.tour.demoLearn"
          current={2}
        />
        <View style={[styles.pad, panel]}>
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.watermark, { fontFamily: contentRegular }]}
          >
            {sample.pullWord}
          </Text>
          <View style={styles.top}>
            <ModeSegment />
          </View>
        </View>
      </Animated.View>
      <PullIndicator p={p} />
      <Finger size={44} style={motion.finger} />
    </>
  );
}

const styles = StyleSheet.create({
  pad: {
    position: 'absolute',
    left: 20,
    top: 118,
    width: 350,
    height: 460,
    paddingHorizontal: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  watermark: { maxWidth: '100%', fontSize: 120, lineHeight: 170, color: 'rgba(29,26,21,0.07)' },
  top: { position: 'absolute', top: 10, left: 10 },
});
