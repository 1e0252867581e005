import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { ArrowRight, Check, Pencil } from '../../../../ui/icons';
import { Text } from '../../../../ui/Text';
import { fonts } from '../../../../ui/theme/fonts';
import { DEMO_COLORS } from '../demoColors';
import { Finger } from '../Finger';
import { fingerStyle } from '../fingerTrack';
import { LEARN_STROKE_WINDOWS, learnFingerTrack } from '../handwriting/writingTracks';
import { follow, type Timeline, usePhase } from '../timeline';
import type { SceneProps } from './scene';
import { Writing } from './Writing';
import { MetaRow, ModeSegment, PanelTools, panel, SessionHeader } from './wordPage';

const COUNTS = ['0/2', '1/2', '2/2', '0/2'];
const COUNTED_AT = [25, 49, 95];
const DONE = 2;

function CountPill({ p }: { p: Timeline }) {
  const phase = usePhase(p, COUNTED_AT);
  const isDone = phase === DONE;
  const color = isDone ? DEMO_COLORS.green : DEMO_COLORS.ink2;
  const PillIcon = isDone ? Check : Pencil;
  return (
    <View style={[styles.pill, isDone && { backgroundColor: 'rgba(56,135,95,0.12)' }]}>
      <PillIcon size={13} color={color} />
      <Text style={{ fontSize: 12.5, fontFamily: fonts.latinBold, color }}>{COUNTS[phase]}</Text>
    </View>
  );
}

/** A new word is traced until it is right, then the next one comes. */
export function LearnDemo({ sample, p }: SceneProps) {
  const { t } = useUiLocale();
  const [motion] = useState(() => ({
    finger: fingerStyle(p, learnFingerTrack(sample.word)),
    ink: follow(p, [92, 1], [100, 0]),
    next: {
      opacity: follow(p, [54, 0], [60, 1], [95, 1], [100, 0]),
      transform: [{ translateY: follow(p, [54, 16], [60, 0]) }],
    },
  }));
  return (
    <>
      <SessionHeader word={sample.word} />
      <MetaRow
        top={62}
        reading={sample.reading}
        meaning={sample.meaning}
        countKey="onboarding.tour.demoLearn"
        current={1}
      />
      <View style={[styles.pad, panel]}>
        <Writing word={sample.word} windows={LEARN_STROKE_WINDOWS} p={p} fade={motion.ink} />
        <View style={styles.top}>
          <ModeSegment />
          <CountPill p={p} />
        </View>
        <View style={styles.bottom}>
          <PanelTools />
        </View>
      </View>
      <Animated.View style={[styles.next, motion.next]}>
        <Text style={styles.nextLabel}>{t('onboarding.tour.demo.nextWord')}</Text>
        <ArrowRight size={17} color={DEMO_COLORS.onAccent} />
      </Animated.View>
      <Finger style={motion.finger} />
    </>
  );
}

const styles = StyleSheet.create({
  pad: { position: 'absolute', left: 20, top: 118, width: 350, height: 400, overflow: 'hidden' },
  top: {
    position: 'absolute',
    top: 10,
    left: 10,
    right: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  bottom: { position: 'absolute', bottom: 10, left: 10, right: 10 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 30,
    paddingHorizontal: 11,
    borderRadius: 15,
    backgroundColor: DEMO_COLORS.nested,
  },
  next: {
    position: 'absolute',
    left: 20,
    top: 530,
    width: 350,
    height: 48,
    borderRadius: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: DEMO_COLORS.accent,
  },
  nextLabel: { fontSize: 16, fontFamily: fonts.uiBold, color: DEMO_COLORS.onAccent },
});
