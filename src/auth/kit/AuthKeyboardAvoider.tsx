import { type ReactNode, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useKeyboardCover } from '../../ui/useKeyboardCover';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Keeps its content above the on-screen keyboard. */
export function AuthKeyboardAvoider({ style, children }: Props) {
  const area = useRef<View>(null);
  const covered = useKeyboardCover(area);
  return (
    <View ref={area} style={[style, { paddingBottom: covered }]}>
      {children}
    </View>
  );
}
