import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { stripFurigana } from '../../../lang/japanese/furigana';
import { Text } from '../../../ui/Text';
import { getStudyDesign } from '../../../ui/theme/studyDesign';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** A grammar pattern piece by piece; the last one is what is learned. */
export function KoreanPatternChips({ pattern }: { pattern: string }) {
  const { isDark, colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  const pieces = stripFurigana(pattern)
    .split('+')
    .map((piece) => piece.trim())
    .filter(Boolean);
  return (
    <View style={styles.row}>
      {pieces.map((piece, i) => {
        const isPoint = i > 0 && i === pieces.length - 1;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a piece may stand twice
          <Fragment key={i}>
            {i > 0 && <Text style={[styles.plus, { color: colors.ink3 }]}>+</Text>}
            <View
              style={[
                styles.chip,
                { backgroundColor: isPoint ? colors.accentInk : getStudyDesign(isDark).card },
              ]}
            >
              <Text
                lang={language}
                numberOfLines={1}
                style={[
                  styles.text,
                  { color: isPoint ? colors.onAccent : colors.ink, fontFamily: fonts.contentMedium },
                ]}
              >
                {piece}
              </Text>
            </View>
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  plus: { fontSize: 13, lineHeight: 18 },
  chip: { maxWidth: '100%', borderRadius: 10, paddingHorizontal: 10, paddingVertical: 4 },
  text: { fontSize: 15, lineHeight: 22 },
});
