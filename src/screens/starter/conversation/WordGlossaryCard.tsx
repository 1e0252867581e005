import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyRouteHairline } from '../../../lessons/kit/AcademyRouteHairline';
import { LearningText } from '../../../lessons/kit/LearningText';
import { AcademyText } from '../../../ui/AcademyText';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AudioButton } from './AudioButton';

export interface GlossaryWord {
  target: string;
  reading?: string;
  meaning: string;
  detail?: string;
  /** The text to speak, when it differs from the word as shown. */
  speakText?: string;
}

interface Props {
  title: string;
  subtitle?: string;
  words: readonly GlossaryWord[];
  ttsLang: string;
}

/** Words with their meaning, to be heard. */
export function WordGlossaryCard({ title, subtitle, words, ttsLang }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  if (words.length === 0) return null;
  return (
    <View style={[academyCard(colors), styles.card]}>
      <View style={styles.head}>
        <View style={styles.row}>
          <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
            {title}
          </AcademyText>
          <AcademyText style={[styles.small, { color: colors.ink3 }]}>
            {t('adv.wordCount', { count: words.length })}
          </AcademyText>
        </View>
        {subtitle ? (
          <AcademyText style={[styles.small, { color: colors.ink3 }]}>{subtitle}</AcademyText>
        ) : null}
      </View>
      {words.map(({ target, reading, meaning, detail, speakText = target }) => (
        <Fragment key={target}>
          <AcademyRouteHairline colors={colors} />
          <View style={[styles.row, styles.word]}>
            <View style={styles.texts}>
              <View style={styles.names}>
                <LearningText style={styles.target}>{target}</LearningText>
                {reading && reading !== target && (
                  <LearningText style={[styles.small, { color: colors.ink3 }]}>{reading}</LearningText>
                )}
              </View>
              <AcademyText style={[styles.meaning, { color: colors.ink2 }]}>{meaning}</AcademyText>
              {detail && <AcademyText style={[styles.small, { color: colors.ink3 }]}>{detail}</AcademyText>}
            </View>
            <AudioButton text={speakText} lang={ttsLang} size={32} />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 14, paddingTop: 12, paddingBottom: 4 },
  head: { paddingBottom: 10, gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, fontSize: 15, lineHeight: 21, fontWeight: '800' },
  small: { fontSize: 13, lineHeight: 19 },
  word: { paddingVertical: 10 },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  names: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  target: { fontSize: 17, lineHeight: 25, fontWeight: '800' },
  meaning: { fontSize: 14, lineHeight: 21 },
});
