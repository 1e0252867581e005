import { Text as BaseText, type TextProps as BaseTextProps } from 'react-native';
import { useAppTheme } from './theme/useAppTheme';

export interface TextProps extends BaseTextProps {
  /** The language of foreign text, for screen readers and for the right glyphs. */
  lang?: string;
}

export function Text({ style, ...rest }: TextProps) {
  const { colors, fonts } = useAppTheme();
  return <BaseText {...rest} style={[{ color: colors.ink, fontFamily: fonts.ui }, style]} />;
}
