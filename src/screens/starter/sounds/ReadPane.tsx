import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LearningText } from '../../../lessons/kit/LearningText';
import { AcademyText } from '../../../ui/AcademyText';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { glyphSize } from './glyphSize';
import { PlayButtons } from './PlayButtons';
import type { PaneProps } from './StudyPage';

/** The item, what it is and how to remember it. */
export function ReadPane({ lesson, stageZero: { item, speak } }: PaneProps) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  if (!item) return null;
  const size = glyphSize(item.front);
  const notes = [
    [t('sz.why'), lesson.explanation],
    [t('sz.x.explain'), item.detail],
    [t('sz.memory'), item.memoryTip],
    [t('sz.history'), item.origin],
  ].filter((note): note is [string, string] => Boolean(note[1]));
  const shown = notes.length > 0 ? notes : [[t('sz.points'), lesson.subtitle] as const];
  return (
    <>
      <View style={[academyCard(colors, 22), styles.card]}>
        <View style={styles.glyph}>
          <LearningText
            role="heading"
            numberOfLines={2}
            adjustsFontSizeToFit
            minimumFontScale={0.35}
            style={{
              fontFamily: fonts.contentBlack,
              fontSize: size,
              lineHeight: size * 1.18,
              textAlign: 'center',
            }}
          >
            {item.front}
          </LearningText>
          {item.reading && (
            <AcademyText localize={false} style={[styles.reading, { color: colors.accentInk }]}>
              {item.reading}
            </AcademyText>
          )}
        </View>
        <View style={styles.about}>
          <AcademyText style={[styles.label, { color: colors.ink3 }]}>{t('sz.gloss')}</AcademyText>
          <AcademyText style={[styles.meaning, { color: colors.ink }]}>{item.meaning}</AcademyText>
          <PlayButtons onPlay={speak} />
        </View>
      </View>
      <View style={[academyCard(colors), styles.notes]}>
        {shown.map(([label, text], i) => (
          <View
            key={label}
            style={[styles.note, i > 0 && { borderTopColor: colors.line, borderTopWidth: 1, paddingTop: 12 }]}
          >
            <AcademyText style={[styles.label, { color: colors.oliveInk }]}>{label}</AcademyText>
            <AcademyText style={[styles.text, { color: colors.ink2 }]}>{text}</AcademyText>
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 16 },
  glyph: { width: 116, alignItems: 'center', gap: 4 },
  reading: { fontSize: 16, lineHeight: 22, fontWeight: '700' },
  about: { flex: 1, minWidth: 0, gap: 8 },
  label: { fontSize: 12, lineHeight: 17, fontWeight: '800' },
  meaning: { fontSize: 15, lineHeight: 22, fontWeight: '600' },
  notes: { padding: 16, gap: 12 },
  note: { gap: 4 },
  text: { fontSize: 15, lineHeight: 23 },
});
