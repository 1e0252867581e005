import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { ThaiPilotWordRef } from '../../../courses/thaiPilot/pilot';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { AcademyText } from '../../../ui/AcademyText';
import { ChevronRight } from '../../../ui/icons';
import { SectionTitle } from '../../../ui/SectionTitle';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { Caption } from './PilotParts';

/** The words of a unit. Each opens its page in the dictionary. */
export function UnitWords({ wordRefs }: { wordRefs: readonly ThaiPilotWordRef[] }) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const { navigate } = useNavigation();
  return (
    <>
      <SectionTitle label={t('thaiPilot.vocabulary')} />
      <Caption>{t('thaiPilot.vocabularyHint')}</Caption>
      <LessonCard style={styles.card}>
        {wordRefs.map(({ wordID, text, reading, meaning }) => (
          <Tap
            key={wordID}
            label={`${text}, ${meaning}`}
            room={0}
            onPress={() => navigate('WordDetail', { wordId: wordID })}
            style={styles.row}
          >
            <Text lang="th" style={[styles.word, { color: colors.ink, fontFamily: fonts.content }]}>
              {text}
            </Text>
            <Text style={[styles.reading, { color: colors.ink3 }]}>{reading}</Text>
            <AcademyText numberOfLines={2} style={[styles.meaning, { color: colors.ink2 }]}>
              {meaning}
            </AcademyText>
            <ChevronRight size={16} color={colors.ink3} />
          </Tap>
        ))}
      </LessonCard>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 0, paddingVertical: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 46 },
  word: { fontSize: 18, lineHeight: 30, fontWeight: '700' },
  reading: { fontSize: 12, lineHeight: 17 },
  meaning: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'right' },
});
