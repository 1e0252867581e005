import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { TeachCard } from './TeachCard';

interface Props {
  label: string;
  body: string;
  color: string;
}

/** One thing to know, under a small coloured label. */
export function FactRow({ label, body, color }: Props) {
  const { colors } = useAppTheme();
  return (
    <View style={{ gap: 3 }}>
      <AcademyText style={[styles.label, { color }]}>{label}</AcademyText>
      <AcademyText style={[styles.body, { color: colors.ink }]}>{body}</AcademyText>
    </View>
  );
}

export const FactCard = (props: Props) => (
  <TeachCard>
    <FactRow {...props} />
  </TeachCard>
);

const styles = StyleSheet.create({
  label: { fontSize: 12, lineHeight: 17, fontWeight: '800' },
  body: { fontSize: 15, lineHeight: 24 },
});
