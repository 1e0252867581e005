import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsSideways } from '../../ui/FullPage';
import { useResponsive } from '../../ui/responsive';

/** The room that the dock and the learner's picture take at the lower corners of the page. */
const DOCK = 240;
const PICTURE = 76;
const GAP = 12;

/** For what stands below the stage, in line with it. */
export const betweenDock = { marginLeft: DOCK + GAP, marginRight: PICTURE } as const;

/** Whether the stage stands between the dock and the picture: on a phone on its side there is no height above them. */
export function useIsBetweenDock(): boolean {
  const isSideways = useIsSideways();
  // A short phone has no room between them, and in a wide window there is no dock.
  const { isTablet, isWide } = useResponsive();
  return isSideways && isTablet && !isWide;
}

interface Props {
  ref?: Ref<View>;
  /** What is told about the word. */
  meta: ReactNode;
  children: ReactNode;
}

/** A word to write, below or beside what is told about it. */
export function StageFrame({ ref, meta, children }: Props) {
  const isBetween = useIsBetweenDock();
  return (
    <View ref={ref} style={[styles.stage, isBetween && styles.between]}>
      <View style={isBetween && styles.aside}>{meta}</View>
      <View style={styles.stage}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, minWidth: 0, minHeight: 0, gap: GAP },
  between: { flexDirection: 'row', paddingRight: PICTURE },
  aside: { width: DOCK },
});
