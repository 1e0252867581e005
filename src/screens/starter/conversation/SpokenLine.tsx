import { StyleSheet, View } from 'react-native';
import { displayReading } from '../../../courses/starter/skinLines';
import { LearningText } from '../../../lessons/kit/LearningText';
import { StarterTappableLine } from '../../../lessons/kit/StarterTappableLine';
import { AcademyText } from '../../../ui/AcademyText';
import { tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AudioButton } from './AudioButton';

interface Props {
  text: string;
  reading?: string;
  meaning: string;
  /** The meaning as it stands under the sentence, where that says more. */
  shownMeaning?: string;
  /** Who says it. */
  speaker?: string;
  ttsLang: string;
}

/** A sentence with its meaning, to be heard; its words can be pressed. */
export function SpokenLine({ text, reading, meaning, shownMeaning = meaning, speaker, ttsLang }: Props) {
  const { colors, fonts } = useAppTheme();
  const shownReading = displayReading(text, reading);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {speaker && (
          <LearningText
            style={[styles.speaker, { color: colors.accentInk, backgroundColor: tint(colors.accent, '18') }]}
          >
            {speaker}
          </LearningText>
        )}
        <StarterTappableLine
          text={text}
          translation={meaning}
          style={[styles.text, { color: colors.ink, fontFamily: fonts.content }]}
        />
        {shownReading && (
          <LearningText style={[styles.small, { color: colors.ink3 }]}>{shownReading}</LearningText>
        )}
        <AcademyText style={[styles.meaning, { color: colors.ink2 }]}>{shownMeaning}</AcademyText>
      </View>
      <AudioButton text={text} lang={ttsLang} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, minWidth: 0, gap: 3 },
  speaker: {
    alignSelf: 'flex-start',
    fontSize: 12,
    lineHeight: 20,
    fontWeight: '700',
    borderRadius: 10,
    paddingHorizontal: 8,
    overflow: 'hidden',
  },
  text: { fontSize: 18, lineHeight: 27, fontWeight: '700' },
  small: { fontSize: 13, lineHeight: 19 },
  meaning: { fontSize: 14, lineHeight: 21 },
});
