import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** What a page says in its hint box. */
export function OnboardingHintText({ text }: { text: string }) {
  const { colors } = useAppTheme();
  return (
    <Text style={{ fontSize: 13, lineHeight: 19, fontFamily: fonts.ui, color: colors.accentInk }}>
      {text}
    </Text>
  );
}
