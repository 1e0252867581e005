import { use } from 'react';
import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { type DetailExample, ExampleAnalysisContext } from '../detailContexts';
import { isKoreanLanguage } from '../detailDesign';

/** Whether there is something to explain about the sentence. */
export function hasAnalysis(example: DetailExample, language: string): boolean {
  const { japaneseChunks = [], grammarSteps = [], pronunciation } = example;
  if (language === 'ja') return japaneseChunks.length > 0;
  if (!isKoreanLanguage(language)) return false;
  return japaneseChunks.length > 0 || grammarSteps.some((step) => step.trim()) || Boolean(pronunciation);
}

export function ExampleAnalysisButton({
  exampleKey,
  example,
}: {
  exampleKey: string;
  example: DetailExample;
}) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { activeKey, toggle } = use(ExampleAnalysisContext);
  const isActive = activeKey === exampleKey;
  return (
    <Tap
      label={t('study.example.analysisA11y')}
      on={isActive}
      room={6}
      haptic="selection"
      onPress={() => toggle(exampleKey, example)}
      style={[styles.button, { backgroundColor: tint(colors.accent, isActive ? '4D' : '24') }]}
      pressedStyle={styles.pressed}
    >
      <Text style={[styles.text, { color: colors.accentInk }]}>{t('study.example.analysis')}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: { height: 28, borderRadius: 14, paddingHorizontal: 9, justifyContent: 'center' },
  text: { fontSize: 11, lineHeight: 15, fontWeight: '700' },
  pressed: { opacity: 0.6 },
});
