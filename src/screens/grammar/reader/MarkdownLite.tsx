import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { markdownLines } from './markdownLines';

export function MarkdownLite({ text }: { text: string }) {
  const { colors, fonts } = useAppTheme();
  return markdownLines(text).map(({ kind, text: line }, i) => {
    // biome-ignore lint/suspicious/noArrayIndexKey: lines may repeat, and never move
    if (kind === 'gap') return <View key={i} style={styles.gap} />;
    const isHeading = kind === 'h1' || kind === 'h2' || kind === 'h3';
    return (
      <AcademyText
        // biome-ignore lint/suspicious/noArrayIndexKey: as above
        key={i}
        selectable
        role={isHeading ? 'heading' : undefined}
        style={[styles[kind], { color: isHeading ? colors.ink : colors.ink2, fontFamily: fonts.content }]}
      >
        {line}
      </AcademyText>
    );
  });
}

const styles = StyleSheet.create({
  gap: { height: 8 },
  h1: { fontSize: 19, lineHeight: 28, fontWeight: '900' },
  h2: { fontSize: 17, lineHeight: 26, fontWeight: '900' },
  h3: { fontSize: 15, lineHeight: 24, fontWeight: '800' },
  text: { fontSize: 14.5, lineHeight: 24 },
  item: { fontSize: 14.5, lineHeight: 24, marginLeft: 4 },
});
