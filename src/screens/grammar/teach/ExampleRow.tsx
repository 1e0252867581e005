import { StyleSheet, View } from 'react-native';
import type { LanguageCode } from '../../../core/language';
import { twoDigits } from '../../../core/twoDigits';
import type { GrammarLessonExample } from '../../../courses/grammar/lessonV2';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { TappableLookupText } from '../../../words/lookup/TappableLookupText';
import { KoreanExampleBreakdown } from '../KoreanExampleBreakdown';
import { ExampleActions } from './ExampleActions';

interface Props {
  example: GrammarLessonExample;
  number: number;
  language: LanguageCode;
  isGuided: boolean;
}

/** A sentence of a chapter. Its words can be tapped, and all of it heard. */
export function ExampleRow({ example, number, language, isGuided }: Props) {
  const { text, reading, cn, highlight, note } = example;
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const isKorean = language === 'kr';
  return (
    <View style={styles.example}>
      <View style={styles.row}>
        <Num style={[styles.number, { color: colors.accentInk }]}>{twoDigits(number)}</Num>
        <View style={styles.texts}>
          <TappableLookupText
            text={text}
            localize={false}
            inheritFont
            contextSentence={text}
            contextTranslation={cn}
            style={[styles.sentence, { color: colors.ink, fontFamily: fonts.content }]}
          />
          {language === 'ja' && reading && reading !== text ? (
            <Text lang={language} style={[styles.small, { color: colors.ink3 }]}>
              {reading}
            </Text>
          ) : null}
        </View>
        <ExampleActions text={text} lang={language} />
      </View>
      <View style={styles.under}>
        <AcademyText style={[styles.meaning, { color: colors.ink2 }]}>{cn}</AcademyText>
        {highlight && (!isKorean || isGuided) ? (
          <AcademyText style={[styles.small, { color: colors.oliveInk }]}>
            {t('grammar.catchHighlight', { highlight })}
          </AcademyText>
        ) : null}
        {isKorean ? (
          <KoreanExampleBreakdown analysis={example} fallback={note} />
        ) : note ? (
          <AcademyText style={[styles.small, { color: colors.ink3 }]}>{note}</AcademyText>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  example: { gap: 2 },
  row: { flexDirection: 'row', gap: 10 },
  number: { fontSize: 13, lineHeight: 26, width: 20 },
  texts: { flex: 1, minWidth: 0 },
  sentence: { fontSize: 17, lineHeight: 26, fontWeight: '700' },
  under: { paddingLeft: 30, gap: 2 },
  meaning: { fontSize: 14, lineHeight: 21 },
  small: { fontSize: 13, lineHeight: 20 },
});
