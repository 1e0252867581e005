import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { Text } from '../../../../ui/Text';
import { fonts } from '../../../../ui/theme/fonts';
import { DEMO_COLORS } from '../demoColors';
import { Finger } from '../Finger';
import { fingerStyle } from '../fingerTrack';
import { RECALL_STROKE_WINDOWS, recallFingerTrack } from '../handwriting/writingTracks';
import { follow } from '../timeline';
import { RecallAnswer } from './RecallAnswer';
import type { SceneProps } from './scene';
import { Writing } from './Writing';
import { MetaRow, PageTools, PanelTools, panel } from './wordPage';

/** The word is written from memory, revealed and rated. */
export function RecallDemo({ sample, p }: SceneProps) {
  const { t } = useUiLocale();
  const [motion] = useState(() => ({
    finger: fingerStyle(p, recallFingerTrack(sample.word)),
    writing: follow(p, [44, 1], [48, 0]),
  }));
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: motion.writing }]}>
        <View style={styles.header}>
          <View style={styles.reveal}>
            <View style={{ gap: 4 }}>
              <View style={[styles.bar, { width: 56, opacity: 0.84 }]} />
              <View style={[styles.bar, { width: 36, opacity: 0.55 }]} />
            </View>
            <Text style={styles.revealLabel}>{t('onboarding.tour.demo.reveal')}</Text>
          </View>
          <View style={{ flex: 1 }} />
          <PageTools />
        </View>
        <MetaRow
          top={62}
          topLabel={t('onboarding.tour.demo.writeMeaning')}
          meaning={sample.meaning}
          countKey="onboarding.tour.demoRecall"
          current={1}
        />
        <View style={[styles.pad, panel]}>
          <View style={styles.ink}>
            <Writing word={sample.word} windows={RECALL_STROKE_WINDOWS} p={p} showsGuide={false} />
          </View>
          <View style={styles.tools}>
            <PanelTools full={false} />
          </View>
        </View>
      </Animated.View>
      <RecallAnswer sample={sample} p={p} />
      <Finger style={motion.finger} />
    </>
  );
}

const styles = StyleSheet.create({
  header: { height: 58, paddingHorizontal: 18, flexDirection: 'row', alignItems: 'center', gap: 10 },
  reveal: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 40,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: 'rgba(112,135,128,0.18)',
  },
  bar: { height: 6, borderRadius: 3, backgroundColor: DEMO_COLORS.accentInk },
  revealLabel: { fontSize: 13, fontFamily: fonts.uiBold, color: DEMO_COLORS.accentInk },
  pad: { position: 'absolute', left: 20, top: 118, width: 350, height: 460, overflow: 'hidden' },
  // Slightly tilted, like real handwriting.
  ink: { transform: [{ translateX: 4 }, { translateY: 26 }, { rotate: '-2deg' }] },
  tools: { position: 'absolute', bottom: 10, left: 10, right: 10 },
});
