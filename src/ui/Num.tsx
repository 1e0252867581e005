import type { TextProps } from './Text';
import { Text } from './Text';
import { fonts } from './theme/fonts';
import { useAppTheme } from './theme/useAppTheme';

/** Figures of one width, so that a changing number does not jump. */
export const numeric = { fontFamily: fonts.grotesk, fontVariant: ['tabular-nums'] } as const;

export function Num({ style, ...rest }: Pick<TextProps, 'children' | 'style' | 'role'>) {
  const { colors } = useAppTheme();
  return <Text {...rest} style={[{ color: colors.ink }, numeric as object, style]} />;
}
