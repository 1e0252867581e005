import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LearningText } from '../../../lessons/kit/LearningText';
import { AcademyText } from '../../../ui/AcademyText';
import { Check, Mic } from '../../../ui/icons';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { glyphSize } from './glyphSize';
import { PlayButtons } from './PlayButtons';
import type { PaneProps } from './StudyPage';

const SIZES = [85, 66, 52, 40];

/** The learner repeats the item aloud. Nobody records it: they say themselves that they did. */
export function SpeakPane({ stageZero: { item, run, speak } }: PaneProps) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  if (!item) return null;
  const size = glyphSize(item.front, SIZES);
  const tip = item.memoryTip ?? item.detail;
  return (
    <>
      <View style={[academyCard(colors, 22), styles.card]}>
        <AcademyText style={[styles.label, { color: colors.ink3 }]}>{t('sz.shadowTitle')}</AcademyText>
        <LearningText
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.4}
          style={{ fontFamily: fonts.contentBlack, fontSize: size, lineHeight: size * 1.2 }}
        >
          {item.front}
        </LearningText>
        {item.reading && (
          <AcademyText localize={false} style={[styles.reading, { color: colors.accentInk }]}>
            {item.reading}
          </AcademyText>
        )}
        <AcademyText style={[styles.text, { color: colors.ink2 }]}>{t('sz.shadowHint')}</AcademyText>
        <PlayButtons onPlay={speak} />
        {run.speakConfirmed && (
          <View style={styles.row}>
            <Check size={16} strokeWidth={3} color={colors.greenInk} />
            <AcademyText style={[styles.text, { color: colors.greenInk }]}>{t('sz.x.shadowed')}</AcademyText>
          </View>
        )}
      </View>
      {tip && (
        <View style={[styles.row, styles.tip, { backgroundColor: colors.amberSoft }]}>
          <Mic size={16} strokeWidth={2.3} color={colors.amberInk} />
          <AcademyText style={[styles.text, styles.fill, { color: colors.ink2 }]}>{tip}</AcademyText>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 10, padding: 22 },
  label: { fontSize: 12, lineHeight: 17, fontWeight: '800' },
  reading: { fontSize: 20, lineHeight: 27, fontWeight: '700' },
  text: { fontSize: 14, lineHeight: 21, fontWeight: '600' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tip: { padding: 14, borderRadius: 16 },
  fill: { flex: 1 },
});
