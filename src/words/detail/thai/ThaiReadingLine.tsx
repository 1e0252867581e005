import { StyleSheet, View } from 'react-native';
import type { ThaiDetail } from '../../../core/records/search';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { OutlineChip } from './OutlineChip';

/** How a Thai word sounds, and its part of speech. */
export function ThaiReadingLine({ thai, partOfSpeech }: { thai: ThaiDetail; partOfSpeech?: string }) {
  const { colors, fonts } = useAppTheme();
  const romanization = thai.romanization?.trim();
  return (
    <View style={styles.line}>
      {romanization ? (
        <Text numberOfLines={1} style={[styles.roman, { color: colors.ink2, fontFamily: fonts.latin }]}>
          {romanization}
        </Text>
      ) : null}
      {partOfSpeech ? <OutlineChip text={partOfSpeech} color={colors.ink3} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  roman: { flexShrink: 1, fontSize: 15, lineHeight: 21 },
});
