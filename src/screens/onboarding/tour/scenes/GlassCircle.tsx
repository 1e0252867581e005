import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const GlassCircle = ({ children }: { children: ReactNode }) => (
  <View style={styles.circle}>{children}</View>
);

const styles = StyleSheet.create({
  circle: {
    width: 34,
    height: 34,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.7)',
  },
});
