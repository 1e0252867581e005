import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { useSpeakWord } from '../../../core/queries/useSpeakWord';
import type { PracticeWord } from '../../../core/records/practice';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Volume2 } from '../../../ui/icons';
import { linesFor } from '../../../ui/linesFor';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

const LONGEST_MEANING = 16;

const shortened = (meaning: string) =>
  meaning.length > LONGEST_MEANING ? `${meaning.slice(0, LONGEST_MEANING - 1)}…` : meaning;

interface Props {
  word: PracticeWord;
  /** The text to type, once the learner has had it shown. */
  answer?: string;
  isCramped: boolean;
}

export function WordToType({ word, answer, isCramped }: Props) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const speak = useSpeakWord();
  const size = isCramped ? 26 : 38;
  return (
    <View style={styles.word}>
      <Tap
        label={t('game.playReading')}
        onPress={() => void speak(word.id, undefined, word.word)}
        style={[styles.sound, { backgroundColor: colors.accentSoft }]}
      >
        <Volume2 size={18} strokeWidth={2.2} color={colors.accentInk} />
      </Tap>
      <Text
        numberOfLines={linesFor(word.word, 3)}
        adjustsFontSizeToFit
        minimumFontScale={0.5}
        lang={getLearningLanguage()}
        style={[
          styles.text,
          { color: colors.ink, fontFamily: fonts.content, fontSize: size, lineHeight: size * 1.32 },
        ]}
      >
        {word.word}
      </Text>
      {word.word && word.translation ? (
        <Text style={[styles.meaning, { color: colors.ink2 }]}>{shortened(word.translation)}</Text>
      ) : null}
      {answer ? (
        <View style={[styles.pill, { backgroundColor: colors.amberSoft }]}>
          <Text lang={getLearningLanguage()} style={[styles.answer, { color: colors.amberInk }]}>
            {answer}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  word: { alignItems: 'center', gap: 6 },
  sound: { width: 38, height: 38, borderRadius: 19, alignItems: 'center', justifyContent: 'center' },
  text: { fontWeight: '800', textAlign: 'center' },
  meaning: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  pill: { borderRadius: 999, paddingHorizontal: 14, paddingVertical: 5 },
  answer: { fontSize: 14, lineHeight: 19, fontWeight: '700' },
});
