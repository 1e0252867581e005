import { StyleSheet, View } from 'react-native';
import type { CourseStudyItem } from '../../../courses/starter/courseRecords';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyRouteHairline } from '../../../lessons/kit/AcademyRouteHairline';
import { LearningText } from '../../../lessons/kit/LearningText';
import { AcademyText } from '../../../ui/AcademyText';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AudioButton } from './AudioButton';
import { SpokenLine } from './SpokenLine';

/** All that the lesson tells of one thing that it teaches. */
export function StudyItemCard({ item, ttsLang }: { item: CourseStudyItem; ttsLang: string }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { front, reading, meaning, detail, speakText, partOfSpeech, register, example } = item;
  const kind = [partOfSpeech, register && t(`adv.register.${register}`)].filter(Boolean).join(' · ');
  const notes = [
    [null, detail],
    [t('sz.memory'), item.memoryTip],
    [t('adv.noteOrigin'), item.origin],
  ] as const;
  return (
    <View style={[academyCard(colors), styles.card]}>
      <View style={styles.head}>
        <View style={styles.texts}>
          <View style={styles.names}>
            <LearningText style={styles.front}>{front}</LearningText>
            {reading && reading !== front && (
              <LearningText style={[styles.small, { color: colors.ink3 }]}>{reading}</LearningText>
            )}
          </View>
          {kind !== '' && (
            <AcademyText style={[styles.small, { color: colors.oliveInk }]}>{kind}</AcademyText>
          )}
          <AcademyText style={[styles.meaning, { color: colors.ink2 }]}>{meaning}</AcademyText>
        </View>
        <AudioButton text={speakText} lang={ttsLang} size={32} />
      </View>
      {notes.map(
        ([label, note]) =>
          note && (
            <View key={label}>
              {label && <AcademyText style={[styles.small, { color: colors.oliveInk }]}>{label}</AcademyText>}
              <AcademyText style={[styles.small, { color: colors.ink3 }]}>{note}</AcademyText>
            </View>
          ),
      )}
      {example && (
        <>
          <AcademyRouteHairline colors={colors} />
          <SpokenLine {...example} ttsLang={ttsLang} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  names: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  front: { fontSize: 17, lineHeight: 25, fontWeight: '800' },
  small: { fontSize: 13, lineHeight: 19 },
  meaning: { fontSize: 14, lineHeight: 21 },
});
