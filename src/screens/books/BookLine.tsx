import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  cover: ReactNode;
  /** The book's name with what is told around it. */
  children: ReactNode;
  /** What can be done with the book, or how it stands. */
  end?: ReactNode;
}

/** One book, wherever it is shown: its cover, its name, and what is to be said about it. */
export const BookLine = ({ cover, children, end }: Props) => (
  <View style={styles.line}>
    {cover}
    <View style={styles.texts}>{children}</View>
    {end}
  </View>
);

/** Larger on a card of its own than in a list. */
export function BookName({ children, large = false }: { children: string; large?: boolean }) {
  const { colors } = useAppTheme();
  return (
    <Text
      numberOfLines={3}
      adjustsFontSizeToFit={large}
      minimumFontScale={0.8}
      style={[styles.name, large && styles.large, { color: colors.ink }]}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, minWidth: 0, gap: 3 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '700' },
  large: { fontSize: 15.5, lineHeight: 22 },
});
