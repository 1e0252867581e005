import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppSheet, type AppSheetProps } from './AppSheet';
import { useKeyboardCover } from './useKeyboardCover';

interface Props extends AppSheetProps {
  children: ReactNode;
}

/** A sheet with text fields. With the keyboard open it is as high as it may be, and its content ends above the keyboard. */
export function TypingSheet({ children, heightPercent, ...sheet }: Props) {
  const { part, covered } = useKeyboardCover();
  return (
    <AppSheet {...sheet} heightPercent={covered > 0 ? 100 : heightPercent}>
      <View ref={part} style={[styles.content, { paddingBottom: covered }]}>
        {children}
      </View>
    </AppSheet>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, minHeight: 0 } });
