import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import type { SheetMotion } from './SheetMotion';

interface Props {
  motion: SheetMotion;
  draggable: boolean;
  header?: ReactNode;
  /** None: no grabber. */
  grabberColor?: string;
  dragRegion?: 'header' | 'edge';
  children: ReactNode;
}

/** The header, the body, and the part of them on which a drag may start. */
export function SheetContent(props: Props) {
  const { motion, draggable, header, grabberColor, dragRegion, children } = props;
  const drag = usePanGesture({
    enabled: draggable,
    activeOffsetY: [-10, 10],
    failOffsetX: [-28, 28],
    useAnimated: true,
    onActivate: motion.grab,
    onUpdate: motion.follow,
    onDeactivate: motion.release,
  });

  const head = (
    <View>
      {grabberColor && <View style={[styles.grabber, { backgroundColor: grabberColor }]} />}
      {header}
    </View>
  );
  const hasHeader = header != null;
  const byHead = hasHeader ? dragRegion !== 'edge' : grabberColor !== undefined;
  return (
    <>
      {byHead ? <GestureDetector gesture={drag}>{head}</GestureDetector> : head}
      <View style={styles.body}>{children}</View>
      {!byHead && (
        <GestureDetector gesture={drag}>
          <View style={[styles.strip, hasHeader && styles.besideControls]} />
        </GestureDetector>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  grabber: { alignSelf: 'center', width: 36, height: 5, marginTop: 8, borderRadius: 999 },
  body: { flex: 1, minHeight: 0 },
  strip: { position: 'absolute', top: 0, left: 0, right: 0, height: 22 },
  besideControls: { right: 72 },
});
