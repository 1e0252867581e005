import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  /** Its height where the window has no more room. */
  least: number;
  children: ReactNode;
}

/** The paper around a pad that fills its page. */
export function PadFrame({ least, children }: Props) {
  const { colors } = useAppTheme();
  return (
    <View
      style={[styles.frame, { minHeight: least, backgroundColor: colors.paper, borderColor: colors.line }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, maxHeight: 380, borderWidth: 1, borderRadius: 22, overflow: 'hidden' },
});
