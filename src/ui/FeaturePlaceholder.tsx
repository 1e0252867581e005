import { StyleSheet, View } from 'react-native';
import { Card } from './Card';
import { Text } from './Text';
import { radius } from './theme/scales';
import { useAppTheme } from './theme/useAppTheme';

interface Props {
  /** A letter or two. */
  mark: string;
  title: string;
  body: string;
}

/** Stands in for a feature that is still being prepared. */
export function FeaturePlaceholder({ mark, title, body }: Props) {
  const { colors } = useAppTheme();
  return (
    <Card>
      <View aria-hidden style={[styles.tile, { backgroundColor: colors.surfaceSoft }]}>
        <Text style={[styles.mark, { color: colors.ink2 }]}>{mark}</Text>
      </View>
      <Text role="heading" style={[styles.title, { color: colors.ink }]}>
        {title}
      </Text>
      <Text style={[styles.body, { color: colors.ink3 }]}>{body}</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 46,
    height: 46,
    borderRadius: radius.md,
    marginBottom: 14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: { fontSize: 22, fontWeight: '700' },
  title: { fontSize: 18, fontWeight: '800', letterSpacing: -0.3 },
  body: { marginTop: 8, fontSize: 13.5, lineHeight: 22 },
});
