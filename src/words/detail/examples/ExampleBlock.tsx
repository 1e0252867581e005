import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { getStudyDesign } from '../../../ui/theme/studyDesign';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { PressableText } from '../PressableText';
import { playDetailAudio } from '../playDetailAudio';
import { PlayButton } from '../WordRoundButton';

/** One example within the card of a pattern or a particle. */
export function ExampleBlock({ sentence, translation }: { sentence: string; translation?: string }) {
  const { t } = useUiLocale();
  const { isDark, colors } = useAppTheme();
  return (
    <View style={[styles.card, { backgroundColor: getStudyDesign(isDark).card }]}>
      <View style={styles.text}>
        <PressableText
          text={sentence}
          contextSentence={sentence}
          contextTranslation={translation}
          style={[styles.sentence, { color: colors.ink }]}
        />
        {translation ? <Text style={[styles.translation, { color: colors.ink3 }]}>{translation}</Text> : null}
      </View>
      <PlayButton
        label={t('study.playExample')}
        disabled={!sentence.trim()}
        onPress={() => void playDetailAudio(sentence).catch(() => {})}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 12,
    paddingHorizontal: 12,
    paddingVertical: 9,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  text: { flex: 1, minWidth: 0, gap: 2 },
  sentence: { fontSize: 15, lineHeight: 23 },
  translation: { fontSize: 12, lineHeight: 18 },
});
