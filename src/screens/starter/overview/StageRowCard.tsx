import { StyleSheet, View } from 'react-native';
import { useAcademyTone } from '../../../lessons/kit/academyTones';
import { StampTile } from '../../../lessons/kit/StampTile';
import { ChevronRight } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  mark: string;
  tone: 'starter' | 'exam' | 'grammar';
  title: string;
  sub: string;
  done: number;
  total: number;
  onPress(): void;
}

export function StageRowCard({ mark, tone, title, sub, done, total, onPress }: Props) {
  const { colors } = useAppTheme();
  const { ink } = useAcademyTone(tone);
  const count = `${done}/${total}`;
  return (
    <Tap onPress={onPress} style={styles.row}>
      <StampTile mark={mark} tone={tone} size="sm" />
      <View style={styles.texts}>
        <Text style={[styles.title, { color: colors.ink }]}>{title}</Text>
        <Text numberOfLines={1} style={[styles.sub, { color: colors.ink3 }]}>
          {sub}
        </Text>
      </View>
      <Num style={{ fontSize: 13, color: total > 0 && done >= total ? ink : colors.ink3 }}>{count}</Num>
      <ChevronRight size={18} strokeWidth={2} color={colors.inkFaint} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingHorizontal: 14 },
  texts: { flex: 1, minWidth: 0 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '700' },
  sub: { fontSize: 12.5, lineHeight: 18 },
});
