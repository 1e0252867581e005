import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { useAppTheme } from './theme/useAppTheme';

interface Props {
  kicker: string;
  title: string;
  subtitle: string;
}

export function PageTitle({ kicker, title, subtitle }: Props) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.block}>
      <Text style={[styles.kicker, { color: colors.ink3 }]}>{kicker}</Text>
      <Text role="heading" style={[styles.title, { color: colors.ink }]}>
        {title}
      </Text>
      <Text style={[styles.subtitle, { color: colors.ink3 }]}>{subtitle}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: 4, paddingBottom: 3 },
  kicker: { fontSize: 9.5, letterSpacing: 0.8, fontWeight: '800', textTransform: 'uppercase' },
  title: { marginTop: 4, fontSize: 23, lineHeight: 28, fontWeight: '900', letterSpacing: -0.4 },
  subtitle: { marginTop: 4, fontSize: 12, lineHeight: 17 },
});
