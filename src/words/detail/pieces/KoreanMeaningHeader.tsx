import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { stripFurigana } from '../../../lang/japanese/furigana';
import { keepTogether } from '../../../ui/keepTogether';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useStudyDesign } from '../../../ui/theme/useStudyDesign';
import { koreanMistakeColor } from '../detailDesign';
import { KoreanPill } from './KoreanPill';

interface Props {
  examLevel?: string | null;
  meaning?: string;
  /** More about the meaning. */
  note?: string;
  /** A word that is easily taken for this one. */
  warning?: { label: string; text: string };
  collocations: { pattern: string; meaning?: string }[];
}

/** What the word means, at the head of its examples. */
export function KoreanMeaningHeader({ examLevel, meaning, note, warning, collocations }: Props) {
  const { isDark, colors, fonts } = useAppTheme();
  const { card } = useStudyDesign();
  const language = useLearningLanguage();
  const mistake = koreanMistakeColor(isDark);
  return (
    <View style={[styles.header, { backgroundColor: tint(colors.accent, isDark ? '26' : '1C') }]}>
      {examLevel ? (
        <View style={styles.level}>
          <KoreanPill
            text={examLevel}
            fg={colors.accentInk}
            bg={card}
            borderColor={tint(colors.accent, '55')}
            height={22}
            fontSize={11}
          />
        </View>
      ) : null}
      {meaning ? <Text style={[styles.meaning, { color: colors.ink }]}>{keepTogether(meaning)}</Text> : null}
      {note ? <Text style={[styles.note, { color: colors.ink2 }]}>{keepTogether(note)}</Text> : null}
      {warning && (
        <View style={[styles.warning, { backgroundColor: tint(mistake, '1A') }]}>
          <Text style={[styles.warningLabel, { color: mistake }]}>{warning.label}</Text>
          <Text style={[styles.warningText, { color: colors.ink2, fontFamily: fonts.contentRegular }]}>
            {keepTogether(warning.text)}
          </Text>
        </View>
      )}
      {collocations.length > 0 && (
        <View style={styles.chips}>
          {collocations.map((collocation) => (
            <View key={collocation.pattern} style={[styles.chip, { backgroundColor: card }]}>
              <Text
                lang={language}
                style={[styles.pattern, { color: colors.accentInk, fontFamily: fonts.contentMedium }]}
              >
                {stripFurigana(collocation.pattern)}
              </Text>
              {collocation.meaning ? (
                <Text style={[styles.chipMeaning, { color: colors.ink3 }]}>{collocation.meaning}</Text>
              ) : null}
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { borderRadius: 16, paddingHorizontal: 14, paddingVertical: 12, gap: 8 },
  level: { flexDirection: 'row' },
  meaning: { fontSize: 17, lineHeight: 25, fontWeight: '700' },
  note: { fontSize: 13, lineHeight: 20 },
  warning: { borderRadius: 10, paddingHorizontal: 10, paddingVertical: 7, flexDirection: 'row', gap: 8 },
  warningLabel: { fontSize: 12, lineHeight: 18, fontWeight: '700' },
  warningText: { flex: 1, fontSize: 12, lineHeight: 18 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    maxWidth: '100%',
    borderRadius: 14,
    paddingHorizontal: 10,
    paddingVertical: 5,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 6,
  },
  pattern: { fontSize: 13, lineHeight: 18 },
  chipMeaning: { fontSize: 11, lineHeight: 16 },
});
