import { ScrollView, StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { ReadingText } from '../../../ui/ReadingText';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { EmbeddedWordDetail } from '../../../words/EmbeddedWordDetail';
import type { FlipFaceProps } from './FlipCard';
import { FlipChip } from './FlipChip';
import { FlipSpeaker } from './FlipSpeaker';
import type { FlipWord } from './flipWord';

export function FlipBack({ word, onToggle, onSpeak }: FlipFaceProps) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  const wordId = word.detailWordId?.trim();
  return (
    <>
      <View style={[styles.header, { borderBottomColor: colors.line }]}>
        <View style={styles.names}>
          <Text
            lang={language}
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.7}
            style={[styles.word, { color: colors.ink, fontFamily: fonts.content }]}
          >
            {word.word}
          </Text>
          <ReadingText
            lang={language}
            latin={word.latin}
            numberOfLines={1}
            style={[styles.reading, { color: colors.ink3, fontFamily: fonts.contentRegular }]}
          >
            {word.reading}
          </ReadingText>
        </View>
        {word.hinshi ? <FlipChip amber label={word.hinshi} /> : null}
        <FlipSpeaker size={34} onPress={onSpeak} />
        <Tap onPress={onToggle} room={8}>
          <FlipChip label={t('study.browse.returnToWord')} />
        </Tap>
      </View>
      {wordId ? (
        <View style={styles.detail}>
          <EmbeddedWordDetail wordId={wordId} fallbackMeaning={word.translation} />
        </View>
      ) : (
        <PlainMeaning word={word} />
      )}
    </>
  );
}

/** For a word that no dictionary has. */
function PlainMeaning({ word }: { word: FlipWord }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { translation, explanation, isUserContent, contentLocale } = word;
  const parts = [
    { label: t('study.gloss'), text: translation || t('study.noGloss'), style: styles.meaning },
    { label: t('words.memoryMethod'), text: explanation, style: styles.explanation },
  ];
  return (
    <ScrollView contentContainerStyle={styles.plain} showsVerticalScrollIndicator={false}>
      {parts.map(({ label, text, style }) =>
        text ? (
          <View key={label}>
            <Text style={[styles.label, { color: colors.ink3 }]}>{label}</Text>
            <AcademyText
              localize={!isUserContent}
              contentLocale={contentLocale}
              style={[style, { color: colors.ink }]}
            >
              {text}
            </AcademyText>
          </View>
        ) : null,
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: hairline,
  },
  names: { flex: 1, minWidth: 0 },
  word: { fontSize: 19, lineHeight: 28, fontWeight: '800' },
  reading: { fontSize: 12, lineHeight: 18 },
  detail: { flex: 1, minHeight: 0 },
  plain: { padding: 18, gap: 18 },
  label: { fontSize: 11.5, lineHeight: 18, fontWeight: '700' },
  meaning: { fontSize: 20, lineHeight: 30, fontWeight: '700' },
  explanation: { fontSize: 15, lineHeight: 24 },
});
