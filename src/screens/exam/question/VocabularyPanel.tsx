import { StyleSheet, View } from 'react-native';
import type { ExamVocabularyItem } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { inBrackets } from '../../../lang/inBrackets';
import { LearningText } from '../../../lessons/kit/LearningText';
import { AcademyText } from '../../../ui/AcademyText';
import { Brain } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

const MOST_WORDS = 12;

const isLinked = ({ word, systemWordId, linkStatus }: ExamVocabularyItem): boolean =>
  Boolean(word || systemWordId) || linkStatus === 'linked';

/** The words of a question; those of the word books first. */
export function VocabularyPanel({ vocabulary }: { vocabulary: ExamVocabularyItem[] }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  if (vocabulary.length === 0) return null;
  const linked = vocabulary.filter(isLinked);
  const shown = (linked.length > 0 ? linked : vocabulary).slice(0, MOST_WORDS);
  return (
    <View style={[styles.panel, { backgroundColor: colors.glassSoft }]}>
      <View style={styles.row}>
        <Brain size={15} strokeWidth={2.2} color={colors.accentInk} />
        <AcademyText style={[styles.title, { color: colors.accentInk }]}>{t('exam.inlineVocab')}</AcademyText>
        <Text style={[styles.small, { color: colors.ink3 }]}>
          {t('exam.linkedOf', { done: linked.length, total: vocabulary.length })}
        </Text>
      </View>
      {shown.map((item) => (
        <Word key={item.id} item={item} />
      ))}
    </View>
  );
}

function Word({ item }: { item: ExamVocabularyItem }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { word, linkStatus } = item;
  const spoken = word?.reading || item.reading;
  const reading = spoken && inBrackets(spoken);
  const meaning = word?.translationLong || word?.translation || item.meaning;
  const isKnown = linkStatus === 'linked';
  return (
    <View style={styles.word}>
      <View style={styles.row}>
        <LearningText style={styles.term}>{word?.word || item.baseForm || item.surfaceText}</LearningText>
        {reading ? (
          <LearningText style={[styles.small, { color: colors.ink3 }]}>{reading}</LearningText>
        ) : null}
        <Text style={[styles.small, styles.status, { color: isKnown ? colors.oliveInk : colors.inkFaint }]}>
          {t(isKnown ? 'exam.linked' : 'exam.unlinked')}
        </Text>
      </View>
      {meaning ? <AcademyText style={[styles.meaning, { color: colors.ink2 }]}>{meaning}</AcademyText> : null}
      {word?.memoryTip ? (
        <AcademyText style={[styles.tip, { color: colors.ink3, borderLeftColor: colors.accent }]}>
          {word.memoryTip}
        </AcademyText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 12, gap: 10, borderRadius: 14 },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 7 },
  title: { flex: 1, fontSize: 12.5, lineHeight: 18, fontWeight: '800' },
  word: { gap: 2 },
  term: { fontSize: 15, lineHeight: 22 },
  small: { fontSize: 11.5, lineHeight: 17 },
  status: { marginLeft: 'auto' },
  meaning: { fontSize: 13, lineHeight: 19 },
  tip: { fontSize: 12, lineHeight: 18, paddingLeft: 8, borderLeftWidth: 2 },
});
