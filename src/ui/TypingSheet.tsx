import { type ReactNode, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppSheet, type AppSheetProps } from './AppSheet';
import { useKeyboardCover } from './useKeyboardCover';

interface Props extends AppSheetProps {
  heightPercent: number;
  children: ReactNode;
}

/** A sheet with text fields. It grows by what the keyboard covers of it, and its content ends above the keyboard. */
export function TypingSheet({ children, heightPercent, ...sheet }: Props) {
  const content = useRef<View>(null);
  const covered = useKeyboardCover(content);
  const window = useWindowDimensions();
  return (
    <AppSheet {...sheet} heightPercent={heightPercent + (100 * covered) / window.height}>
      <View ref={content} style={[styles.content, { paddingBottom: covered }]}>
        {children}
      </View>
    </AppSheet>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, minHeight: 0 } });
