import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ContentWidth, resolveMaxWidth } from './responsive';

interface Props {
  children?: ReactNode;
  maxWidth?: ContentWidth;
  style?: StyleProp<ViewStyle>;
}

/**
 * A centred column as wide as that of a page.
 * @public So far, `Screen` gives each page its column.
 */
export const Bounded = ({ children, maxWidth, style }: Props) => (
  <View style={{ width: '100%', alignItems: 'center' }}>
    <View style={[{ width: '100%', maxWidth: resolveMaxWidth(maxWidth) }, style]}>{children}</View>
  </View>
);
