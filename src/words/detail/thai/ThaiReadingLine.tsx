import { StyleSheet, View } from 'react-native';
import type { ThaiDetail } from '../../../core/records/search';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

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
      {partOfSpeech ? (
        <View style={[styles.chip, { borderColor: tint(colors.ink3, '59') }]}>
          <Text numberOfLines={1} style={[styles.text, { color: colors.ink3 }]}>
            {partOfSpeech}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  roman: { flexShrink: 1, fontSize: 15, lineHeight: 21 },
  chip: { borderWidth: 1, borderRadius: 6, paddingHorizontal: 6, height: 19, justifyContent: 'center' },
  text: { fontSize: 11, lineHeight: 15 },
});
