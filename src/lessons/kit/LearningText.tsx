import { useLearningLanguage } from '../../core/learningLanguage';
import { Text, type TextProps } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';

/** A text in the learning language: in its own letters, and never turned into the interface language. */
export function LearningText({ style, ...props }: TextProps) {
  const { colors, fonts } = useAppTheme();
  return (
    <Text
      lang={useLearningLanguage()}
      {...props}
      style={[{ color: colors.ink, fontFamily: fonts.content }, style]}
    />
  );
}
