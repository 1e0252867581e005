import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import type { InkStroke, InkTrace } from '../../core/records/ink';
import { useUiLocale } from '../../i18n/uiLocale';
import { PenArea } from '../../platform/PenArea';
import { hairline, radius } from '../../ui/theme/scales';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { CentreCross } from './CentreCross';
import { FinishedInk, LiveInk } from './InkLayers';
import { createInkPad } from './inkPad';
import { WritingHint } from './WritingHint';

export interface WriteCanvasHandle {
  clear(): void;
  /** Takes back the last finished stroke. */
  undo(): void;
  /** Removes the oldest strokes, which have been read. */
  drop(count: number): void;
  isEmpty(): boolean;
  /** Whether a finger is on the pad. */
  isWriting(): boolean;
  getInk(): InkTrace;
}

export interface WriteCanvasProps {
  ref?: RefObject<WriteCanvasHandle | null>;
  /** Called after every finished stroke with all of them, the new one last. */
  onStrokeEnd(strokes: InkStroke[], width: number, height: number): void;
  /** Reports whether the pad is empty; it may report the same state again. */
  onInkChange?(empty: boolean): void;
  /** A faint text behind the ink; with its language also the numbered strokes. */
  hint?: string;
  language?: string;
  compact?: boolean;
  backgroundColor?: string;
  /** The dashed cross through the middle. */
  showGuides?: boolean;
  /** For a pad inside another card. */
  embedded?: boolean;
  dashed?: boolean;
  inkColor?: string;
}

/** The pad on which a learner writes with one finger. */
export function WriteCanvas({
  ref,
  onStrokeEnd,
  onInkChange,
  hint,
  language,
  compact = false,
  backgroundColor,
  showGuides = true,
  embedded = false,
  dashed = false,
  inkColor,
}: WriteCanvasProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const owner = useRef({ onStrokeEnd, onInkChange });
  useLayoutEffect(() => {
    owner.current = { onStrokeEnd, onInkChange };
  });
  const [pad] = useState(() => createInkPad(() => owner.current));
  // An effect, because `useImperativeHandle` removes the pad while its tab is hidden, and what was just written would
  // never be read.
  useEffect(() => {
    if (!ref) return;
    ref.current = pad;
    return () => {
      ref.current = null;
    };
  }, [ref, pad]);

  const ink = inkColor ?? colors.ink;
  const borderColor = embedded ? 'transparent' : dashed ? colors.inkFaint : colors.line;
  return (
    <PenArea
      pen={pad}
      testID="write-canvas"
      role="group"
      aria-label={t('study.kr.dictation.writeHere')}
      onLayout={({ nativeEvent: { layout } }) => pad.resize(layout.width, layout.height)}
      style={[
        styles.pad,
        { backgroundColor: backgroundColor ?? colors.surface, borderColor },
        compact && styles.compact,
        dashed && styles.dashed,
        embedded && styles.embedded,
      ]}
    >
      {hint ? <WritingHint hint={hint} language={language} compact={compact} /> : null}
      {showGuides && <CentreCross color={colors.line} />}
      <FinishedInk drawn={pad.drawn} color={ink} />
      <LiveInk drawn={pad.drawn} color={ink} />
    </PenArea>
  );
}

const styles = StyleSheet.create({
  pad: {
    flex: 1,
    minHeight: 280,
    borderWidth: hairline,
    borderRadius: radius.lg,
    overflow: 'hidden',
  },
  compact: { minHeight: 150, borderRadius: 14 },
  dashed: { borderWidth: 1.5, borderStyle: 'dashed' },
  embedded: { minHeight: 0, borderWidth: 0, borderRadius: 0, elevation: 0 } satisfies ViewStyle,
});
