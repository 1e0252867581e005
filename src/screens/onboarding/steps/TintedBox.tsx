import type { ReactNode } from 'react';
import { View } from 'react-native';
import { tint } from '../../../ui/styleHelpers';

interface Props {
  color: string;
  size?: number;
  children: ReactNode;
}

/** A pale square behind an icon or a letter of the same colour. */
export const TintedBox = ({ color, size = 38, children }: Props) => (
  <View
    style={{
      width: size,
      height: size,
      borderRadius: size / 3,
      backgroundColor: tint(color, '24'),
      alignItems: 'center',
      justifyContent: 'center',
    }}
  >
    {children}
  </View>
);
