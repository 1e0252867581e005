import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { prepareExampleDisplay } from '../../../lang/japanese/furigana';
import { HangulWordSpeakButton } from '../../../lessons/kit/HangulWordSpeakButton';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExampleCopyButton } from '../../../words/detail/examples/ExampleCopyButton';
import { supportsContextualLookup } from '../../../words/lookup/answers/useLookupPresentation';
import { TappableLookupText } from '../../../words/lookup/TappableLookupText';
import { FuriganaLine } from './FuriganaLine';

interface Props {
  text: string;
  roman?: string;
  meaning: string;
  ttsLang: string;
  baseSize?: number;
  showSpeak?: boolean;
  /** Sets the readings above the kanji. The words of such a line cannot be pressed. */
  forceFurigana?: boolean;
}

/** An example, how it sounds and what it means. */
export function ExampleSentence(props: Props) {
  const {
    text,
    roman,
    meaning,
    ttsLang,
    baseSize = 15,
    showSpeak = true,
    forceFurigana: withFurigana = false,
  } = props;
  const { colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  const { segments, copyText } = useMemo(
    () => prepareExampleDisplay(text, roman, { withFurigana }),
    [text, roman, withFurigana],
  );
  return (
    <View style={[styles.row, { borderLeftColor: colors.accent }]}>
      <View style={styles.texts}>
        {withFurigana ? (
          <FuriganaLine segments={segments} text={copyText} size={baseSize} />
        ) : (
          <TappableLookupText
            text={copyText}
            localize={false}
            contextTranslation={meaning}
            inheritFont
            style={{
              color: colors.ink,
              fontFamily: fonts.content,
              fontSize: baseSize,
              lineHeight: baseSize + 8,
            }}
          />
        )}
        {roman && !withFurigana ? <Text style={[styles.small, { color: colors.ink3 }]}>{roman}</Text> : null}
        {meaning ? <Text style={[styles.small, { color: colors.ink2 }]}>{meaning}</Text> : null}
      </View>
      {/* Where its words can be pressed, their card copies what is looked up. */}
      {(withFurigana || !supportsContextualLookup(language)) && <ExampleCopyButton sentence={copyText} />}
      {showSpeak && (
        <HangulWordSpeakButton text={copyText} lang={ttsLang} color={colors.accentInk} size={18} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, borderLeftWidth: 2.5, paddingLeft: 11 },
  texts: { flex: 1, minWidth: 0 },
  small: { fontSize: 13, lineHeight: 19 },
});
