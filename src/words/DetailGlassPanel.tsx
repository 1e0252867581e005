import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { hairline, radius } from '../ui/theme/scales';
import { useStudyDesign } from '../ui/theme/useStudyDesign';

/** The frame around a word's detail; it fills the place that it is given. */
export function DetailGlassPanel({ children }: { children: ReactNode }) {
  const design = useStudyDesign();
  return (
    <View style={[styles.panel, { backgroundColor: design.elevated, borderColor: design.cardEdge }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    minHeight: 0,
    borderWidth: hairline,
    borderRadius: radius.heroCard,
    overflow: 'hidden',
    boxShadow: '0px 4px 18px rgba(29,26,21,0.05)',
  },
});
