import { StyleSheet, View } from 'react-native';
import type { Icon } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  icon?: Icon;
  text: string;
  /** Something failed; without this, there is just nothing to show. */
  isWarning?: boolean;
  action?: { label: string; onPress(): void };
}

/** A line above the results that explains a problem with them. */
export function SearchNotice({ icon: Sign, text, isWarning = false, action }: Props) {
  const { colors } = useAppTheme();
  const ink = isWarning ? colors.amberInk : colors.ink2;
  return (
    <View style={[styles.notice, { backgroundColor: isWarning ? colors.amberSoft : colors.surface }]}>
      {Sign && <Sign color={ink} size={15} strokeWidth={2.2} />}
      <Text style={[styles.text, { color: ink }]}>{text}</Text>
      {action && (
        <Tap room={10} onPress={action.onPress}>
          <Text style={[styles.action, { color: isWarning ? ink : colors.accentInk }]}>{action.label}</Text>
        </Tap>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'center', gap: 9, borderRadius: 14, padding: 12 },
  text: { flex: 1, fontSize: 12.5, lineHeight: 19 },
  action: { fontSize: 12.5, lineHeight: 19, fontWeight: '700' },
});
