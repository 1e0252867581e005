import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { contentCardShadow } from '../../ui/styleHelpers';
import { radius } from '../../ui/theme/scales';
import { useStudyDesign } from '../../ui/theme/useStudyDesign';
import type { CharWritingState } from './useCharWriting';
import { type StrokeDemo, WritePad } from './WritePad';
import { WriteTools, type WriteToolsProps } from './WriteTools';

export interface WritePanelProps extends WriteToolsProps {
  /** `handwritingChars` of the word. */
  chars: string[];
  /** The word as it is spelt, if that is more than its characters. */
  text?: string;
  writing: CharWritingState;
  topBar?: ReactNode;
  /** Draws the area under the pad around the tool row, which it builds with an item of its own. */
  renderRecordingPanel?(toolRow: (extra?: ReactNode) => ReactNode): ReactNode;
  /** In place of everything under the pad. */
  toolbar?: ReactNode;
  /** Covers the pad while the learner may not write, and takes the tools away. */
  lockOverlay?: ReactNode;
  /** Covers the whole pad. */
  padOverlay?: ReactNode;
  strokeDemo?: StrokeDemo;
}

/** The handwriting board of the study screens. */
export function WritePanel(props: WritePanelProps) {
  const {
    chars,
    text = chars.join(''),
    writing,
    topBar,
    renderRecordingPanel,
    toolbar,
    lockOverlay,
    padOverlay,
    strokeDemo,
  } = props;
  const design = useStudyDesign();
  const toolRow = (extra?: ReactNode) => (
    <WriteTools {...props} extra={extra} clear={() => writing.canvasRef.current?.clear()} />
  );
  const cover = lockOverlay ? (
    <View style={[styles.over, styles.lock]}>{lockOverlay}</View>
  ) : (
    padOverlay && <View style={styles.over}>{padOverlay}</View>
  );
  return (
    <View style={[styles.card, contentCardShadow(), { backgroundColor: design.elevated }]}>
      {topBar && <View style={styles.top}>{topBar}</View>}
      <View style={[styles.pad, { backgroundColor: design.pad }]}>
        <View {...{ inert: !!cover }} aria-hidden={!!cover} style={styles.fill}>
          <WritePad text={text} writing={writing} backgroundColor={design.pad} strokeDemo={strokeDemo} />
        </View>
        {cover}
      </View>
      {!lockOverlay && (toolbar ?? renderRecordingPanel?.(toolRow) ?? toolRow())}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, minHeight: 210, borderRadius: radius.contentCard, padding: 10, gap: 8 },
  top: { minHeight: 26, justifyContent: 'center' },
  pad: { flex: 1, minHeight: 160, borderRadius: radius.input, overflow: 'hidden' },
  fill: { flex: 1 },
  over: { ...StyleSheet.absoluteFill, zIndex: 1 },
  lock: { margin: 6 },
});
