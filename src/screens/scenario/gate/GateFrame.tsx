import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScenarioGate } from '../../../courses/scenario/gates';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ChevronLeft, Flag, X } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { usePageName } from '../../../ui/pageName';
import { Tap } from '../../../ui/Tap';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';
import { CREAM, GOLD, withAlpha } from '../route/routePalette';
import { Say } from './gatePieces';
import { type GateRun, isConfirmed, questionsOf } from './gateRun';
import { NIGHT_BASE, NightBackdrop } from './NightBackdrop';

interface Props {
  gate: ScenarioGate;
  run: GateRun;
  footer: ReactNode;
  onClose(): void;
  children: ReactNode;
}

/** The frame of every phase before the result: the way out, the progress and the current task. */
export function GateFrame({ gate, run, footer, onClose, children }: Props) {
  const { t } = useUiLocale();
  const { top, bottom } = useSafeAreaInsets();
  const isIntro = run.phase === 'intro';
  const Mark = isIntro ? ChevronLeft : X;
  const total = questionsOf(gate).length + 1;
  const scroller = useRef<ScrollView>(null);
  const task = `${run.phase} ${run.index}`;
  const place = useFocusIfLost(task);
  const isRevealed = run.phase === 'questions' ? isConfirmed(run) : run.referenceShown;
  // On a small phone the explanation or the checklist appears below the edge, so the page scrolls to it.
  useEffect(() => {
    if (!isRevealed) return;
    const frame = requestAnimationFrame(() => scroller.current?.scrollToEnd({ animated: true }));
    return () => cancelAnimationFrame(frame);
  }, [isRevealed]);
  const counter = `${run.phase === 'questions' ? run.index + 1 : total} / ${total}`;
  usePageName(isIntro ? gate.title : `${counter} · ${gate.title}`);
  return (
    <View style={[styles.fill, { backgroundColor: NIGHT_BASE }]}>
      <NightBackdrop />
      <View style={[styles.header, { paddingTop: top + 8 }]}>
        <Tap label={t('starter.back')} onPress={onClose} style={styles.close}>
          <Mark size={20} color={CREAM} />
        </Tap>
        <Flag size={15} color={GOLD} fill={GOLD} />
        <Say
          role="heading"
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.7}
          style={styles.title}
        >
          {gate.title}
        </Say>
        {!isIntro && <Num style={styles.counter}>{counter}</Num>}
      </View>
      {!isIntro && <Progress gate={gate} run={run} />}
      <View ref={place} style={styles.fill}>
        <ScrollView
          ref={scroller}
          // Each question begins at its top.
          key={task}
          style={styles.fill}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.page}
        >
          {children}
        </ScrollView>
      </View>
      <View style={[styles.footer, { paddingBottom: Math.max(bottom, 14) }]}>{footer}</View>
    </View>
  );
}

function Progress({ gate, run }: Pick<Props, 'gate' | 'run'>) {
  const { t } = useUiLocale();
  const entries = questionsOf(gate);
  const colorOf = (i: number) => {
    if (i < run.answers.length) return GOLD;
    return run.phase === 'questions' && i === run.index ? withAlpha(GOLD, 45) : 'rgba(255,255,255,0.14)';
  };
  return (
    <View style={styles.groups}>
      {gate.variants.map((variant, scene) => {
        const own = entries.flatMap((entry, i) => (entry.scene === scene ? [i] : []));
        const isDone = own.every((i) => i < run.answers.length);
        return (
          <View key={variant.id} style={{ flex: 1, gap: 4 }}>
            <View aria-hidden style={styles.bars}>
              {own.map((i) => (
                <View key={i} style={[styles.bar, { backgroundColor: colorOf(i) }]} />
              ))}
            </View>
            <Say numberOfLines={1} style={[styles.label, { color: isDone ? GOLD : withAlpha(CREAM, 60) }]}>
              {t(isDone ? 'scenario.gate.sceneDone' : 'scenario.gate.variantN', { n: scene + 1 })}
            </Say>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minHeight: 0 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 9, paddingHorizontal: 16, paddingBottom: 10 },
  close: {
    width: 38,
    height: 38,
    borderRadius: 19,
    backgroundColor: 'rgba(255,255,255,0.1)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { flex: 1, fontSize: 16, fontWeight: '800' },
  counter: { color: CREAM, fontSize: 13 },
  groups: { flexDirection: 'row', gap: 10, paddingHorizontal: 16, paddingBottom: 6 },
  bars: { flexDirection: 'row', gap: 3 },
  bar: { flex: 1, height: 4, borderRadius: 2 },
  label: { fontSize: 11, lineHeight: 16 },
  page: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 20, gap: 12 },
  footer: { paddingHorizontal: 16, paddingTop: 8, gap: 8 },
});
