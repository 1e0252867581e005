import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { onKeyboardTop } from '../../platform/keyboardFrame';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Keeps its content above the on-screen keyboard. */
export function AuthKeyboardAvoider({ style, children }: Props) {
  const area = useRef<View>(null);
  const [covered, setCovered] = useState(0);
  useEffect(
    () =>
      onKeyboardTop((top) => {
        if (top === null) return setCovered(0);
        area.current?.measureInWindow((_x, y, _width, height) =>
          setCovered(Math.max(0, Math.round(y + height - top))),
        );
      }),
    [],
  );
  return (
    <View ref={area} style={[style, { paddingBottom: covered }]}>
      {children}
    </View>
  );
}
