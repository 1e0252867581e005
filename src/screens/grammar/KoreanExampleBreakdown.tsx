import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KoreanPronunciationNote } from '../../courses/grammar/lessonV2';
import { useUiLocale } from '../../i18n/uiLocale';
import { AcademyText } from '../../ui/AcademyText';
import { Tap } from '../../ui/Tap';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  analysis?: {
    grammarSteps?: readonly string[];
    pronunciation?: KoreanPronunciationNote | null;
    /** "draft" while nobody has checked the steps. */
    analysisStatus?: string;
  };
  /** Shown for an example without steps. */
  fallback?: string;
}

/** Folds out how a Korean sentence is built, and how it sounds. */
export function KoreanExampleBreakdown({ analysis, fallback = '' }: Props) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const [isOpen, setOpen] = useState(false);
  const steps = (analysis?.grammarSteps ?? []).filter(Boolean);
  const sound = analysis?.pronunciation;
  if (steps.length === 0 && !sound && fallback.trim() === '') return null;
  const text = [styles.text, { color: colors.ink2, fontFamily: fonts.content }];
  const heading = [styles.heading, { color: colors.ink3 }];
  const closed = sound ? 'krGrammar.breakdown.showSound' : 'krGrammar.breakdown.show';
  return (
    <View>
      <Tap expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.toggle}>
        <AcademyText style={[styles.link, { color: colors.blueInk }]}>
          {t(isOpen ? 'krGrammar.breakdown.hide' : closed)}
        </AcademyText>
      </Tap>
      {isOpen && (
        <View style={styles.body}>
          {steps.length > 0 ? (
            <>
              {analysis?.analysisStatus === 'draft' && (
                <AcademyText style={heading}>{t('krGrammar.breakdown.draft')}</AcademyText>
              )}
              <AcademyText style={heading}>{t('krGrammar.breakdown.steps')}</AcademyText>
              {steps.map((step, i) => (
                <AcademyText key={step} style={text}>
                  {[i + 1, step].join('. ')}
                </AcademyText>
              ))}
            </>
          ) : (
            fallback !== '' && <AcademyText style={text}>{fallback}</AcademyText>
          )}
          {sound && (
            <>
              <AcademyText style={heading}>{t('krGrammar.breakdown.spoken')}</AcademyText>
              <AcademyText style={text}>{[sound.written, `[${sound.spoken}]`].join(' → ')}</AcademyText>
              <AcademyText style={text}>{sound.rule}</AcademyText>
            </>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  toggle: { minHeight: 44, justifyContent: 'center', alignSelf: 'flex-start' },
  link: { fontSize: 13, fontWeight: '700' },
  body: { gap: 3, paddingBottom: 6 },
  heading: { fontSize: 12, lineHeight: 18, fontWeight: '700', marginTop: 4 },
  text: { fontSize: 14, lineHeight: 22 },
});
