import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../../core/twoDigits';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Disclosure } from '../../../lessons/kit/Disclosure';
import { AcademyText } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { TeachCard } from './TeachCard';

/** How a sentence with the pattern is built. */
export function BuildingSteps({ steps, isFolded }: { steps: readonly string[]; isFolded: boolean }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const [isOpen, setOpen] = useState(!isFolded);
  return (
    <TeachCard>
      {isFolded && (
        <Disclosure label={t('grammar.guide.showSteps')} isOpen={isOpen} onToggle={() => setOpen(!isOpen)} />
      )}
      {isOpen && (
        <>
          <AcademyText role="heading" style={[styles.heading, { color: colors.ink }]}>
            {t('grammar.threeSteps')}
          </AcademyText>
          {steps.map((step, i) => (
            <View key={step} style={styles.row}>
              <Num style={{ color: colors.accentInk }}>{twoDigits(i + 1)}</Num>
              <AcademyText style={[styles.text, { color: colors.ink }]}>{step}</AcademyText>
            </View>
          ))}
        </>
      )}
    </TeachCard>
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: 15, lineHeight: 21, fontWeight: '800' },
  row: { flexDirection: 'row', gap: 10 },
  text: { flex: 1, fontSize: 15, lineHeight: 23 },
});
