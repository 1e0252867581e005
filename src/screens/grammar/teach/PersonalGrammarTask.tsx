import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { GrammarLessonGuide } from '../../../courses/grammar/lessonV2';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Disclosure } from '../../../lessons/kit/Disclosure';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { TeachCard } from './TeachCard';

/** Something to say about oneself, with the points to check afterwards. */
export function PersonalGrammarTask({ guide }: { guide: GrammarLessonGuide }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const [showsHint, setShowsHint] = useState(false);
  const text = [styles.text, { color: colors.ink }];
  return (
    <TeachCard outline={colors.blue}>
      <AcademyText role="heading" style={[styles.heading, { color: colors.ink }]}>
        {t('grammar.guide.yourAnswer')}
      </AcademyText>
      <AcademyText style={text}>{guide.personalTask}</AcademyText>
      <Disclosure
        label={t(showsHint ? 'grammar.guide.hideHint' : 'grammar.guide.showHint')}
        isOpen={showsHint}
        onToggle={() => setShowsHint(!showsHint)}
      />
      {showsHint && <AcademyText style={text}>{guide.hint}</AcademyText>}
      <AcademyText style={[styles.heading, { color: colors.ink2 }]}>{t('grammar.guide.check')}</AcademyText>
      {guide.selfCheck.map((check, i) => (
        <AcademyText key={check} style={text}>
          {[i + 1, check].join('. ')}
        </AcademyText>
      ))}
    </TeachCard>
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: 14, lineHeight: 20, fontWeight: '800' },
  text: { fontSize: 15, lineHeight: 23 },
});
