import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GuideText } from '../../../writing/pad/GuideText';
import { guideGhostFontSize } from '../../../writing/recognition/handwritingText';

/** What is still to write, for whoever has asked to see it. */
export function DictationHint({ text }: { text: string }) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const fontSize = width > 0 ? Math.min(112, guideGhostFontSize(width, height, text)) : 64;
  return (
    <View style={styles.whole} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <GuideText text={text} fontSize={fontSize} letterSpacing={6} />
    </View>
  );
}

const styles = StyleSheet.create({ whole: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
