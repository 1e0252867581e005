import { Text } from '../Text';
import { useAppTheme } from '../theme/useAppTheme';

export function AppFootnote({ text }: { text: string }) {
  const { colors } = useAppTheme();
  return (
    <Text style={{ fontSize: 11, lineHeight: 17, color: colors.inkFaint, paddingHorizontal: 4 }}>{text}</Text>
  );
}
