import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { HangulWordSpeakButton } from '../../../lessons/kit/HangulWordSpeakButton';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExampleCopyButton } from '../../../words/detail/examples/ExampleCopyButton';
import { supportsContextualLookup } from '../../../words/lookup/answers/useLookupPresentation';
import { TappableLookupText } from '../../../words/lookup/TappableLookupText';

interface Props {
  text: string;
  roman?: string;
  meaning: string;
  ttsLang: string;
}

/** An example, how it sounds and what it means. */
export function ExampleSentence({ text, roman, meaning, ttsLang }: Props) {
  const { colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  return (
    <View style={[styles.row, { borderLeftColor: colors.accent }]}>
      <View style={styles.texts}>
        <TappableLookupText
          text={text}
          localize={false}
          contextTranslation={meaning}
          inheritFont
          style={[styles.text, { color: colors.ink, fontFamily: fonts.content }]}
        />
        {roman ? <Text style={[styles.small, { color: colors.ink3 }]}>{roman}</Text> : null}
        <Text style={[styles.small, { color: colors.ink2 }]}>{meaning}</Text>
      </View>
      {/* Where its words can be pressed, their card copies what is looked up. */}
      {!supportsContextualLookup(language) && <ExampleCopyButton sentence={text} />}
      <HangulWordSpeakButton text={text} lang={ttsLang} color={colors.accentInk} size={18} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, borderLeftWidth: 2.5, paddingLeft: 11 },
  texts: { flex: 1, minWidth: 0 },
  text: { fontSize: 16, lineHeight: 24 },
  small: { fontSize: 13, lineHeight: 19 },
});
