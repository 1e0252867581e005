import { Text } from '../Text';
import { useAppTheme } from '../theme/useAppTheme';

export function AppSectionTitle({ title }: { title: string }) {
  const { colors } = useAppTheme();
  return (
    <Text
      role="heading"
      aria-level={2}
      style={{ fontSize: 12, fontWeight: '700', color: colors.ink3, paddingHorizontal: 4 }}
    >
      {title}
    </Text>
  );
}
