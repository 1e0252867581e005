import { StyleSheet, View } from 'react-native';
import { PenLine } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

export interface LockCardProps {
  title: string;
  message: string;
  actionLabel: string;
  onPress(): void;
}

/** Lies over the pad when a guest has used up the day's new words. */
export function LockCard({ title, message, actionLabel, onPress }: LockCardProps) {
  const { colors } = useAppTheme();
  return (
    <Tap label={title} onPress={onPress} style={[styles.card, { backgroundColor: colors.paper }]}>
      <View style={[styles.sign, { backgroundColor: colors.amberSoft }]}>
        <PenLine size={22} color={colors.amberInk} />
      </View>
      <Text style={[styles.title, { color: colors.ink }]}>{title}</Text>
      <Text style={[styles.message, { color: colors.ink2 }]}>{message}</Text>
      <View style={[styles.pill, { backgroundColor: colors.amberSoft }]}>
        <Text style={[styles.action, { color: colors.amberInk }]}>{actionLabel}</Text>
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: radius.md, alignItems: 'center', justifyContent: 'center', padding: 24 },
  sign: { width: 52, height: 52, borderRadius: 26, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 14, fontSize: 17, lineHeight: 24, fontWeight: '700', textAlign: 'center' },
  message: { marginTop: 6, maxWidth: 280, fontSize: 13, lineHeight: 20, textAlign: 'center' },
  pill: { marginTop: 18, height: 40, borderRadius: 20, paddingHorizontal: 22, justifyContent: 'center' },
  action: { fontSize: 14, fontWeight: '700' },
});
