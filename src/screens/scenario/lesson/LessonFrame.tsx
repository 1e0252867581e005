import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';

interface Props {
  children: ReactNode;
  footer: ReactNode;
  /** Begins at the top of the screen, under the status bar. */
  bare?: boolean;
  ref?: Ref<ScrollView>;
}

/** A phase: what scrolls, and the buttons below it. */
export function LessonFrame({ children, footer, bare = false, ref }: Props) {
  const { bottom } = useSafeAreaInsets();
  const phase = useFocusIfLost();
  return (
    <View ref={phase} style={styles.fill}>
      <ScrollView
        ref={ref}
        style={styles.fill}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={bare ? styles.bare : styles.page}
      >
        {children}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: Math.max(bottom, 12) }]}>{footer}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minHeight: 0 },
  bare: { paddingBottom: 20 },
  page: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 20, gap: 12 },
  footer: { paddingHorizontal: 16, paddingTop: 8, gap: 8 },
});
