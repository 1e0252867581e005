import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import type { ClassroomWord } from '../../../core/records/word';
import { Text } from '../../../ui/Text';
import { getStudyDesign } from '../../../ui/theme/studyDesign';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  ids: string[];
  wordById: ReadonlyMap<string, ClassroomWord>;
  /** The colour of the dot before a word. */
  dot?(id: string): string;
  backgroundColor?: string;
}

/** Words side by side; the ones whose record is missing are left out. */
export function WordChips({ ids, wordById, dot, backgroundColor }: Props) {
  const { colors, fonts, isDark } = useAppTheme();
  const { nested } = getStudyDesign(isDark);
  return (
    <View style={styles.chips}>
      {ids.map((id) => {
        const word = wordById.get(id);
        if (!word) return null;
        return (
          <View key={id} style={[styles.chip, { backgroundColor: backgroundColor ?? nested }]}>
            {dot && <View style={[styles.dot, { backgroundColor: dot(id) }]} />}
            <Text
              lang={getLearningLanguage()}
              style={[styles.word, { color: colors.ink, fontFamily: fonts.contentMedium }]}
            >
              {word.word}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    minHeight: 34,
    borderRadius: 17,
    paddingHorizontal: 13,
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
  word: { fontSize: 15, lineHeight: 21 },
});
