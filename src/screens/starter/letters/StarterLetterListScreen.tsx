import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { learnedLetters } from '../../../courses/starter/letters/learnedLetters';
import { useUiLocale } from '../../../i18n/uiLocale';
import { NavRow } from '../../../ui/NavRow';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { StarterSubpage } from '../StarterSubpage';
import { useStarterContent, useStarterDone } from '../useStarterContent';
import { LetterLessonRow } from './LetterLessonRow';
import { LetterReviewCard } from './LetterReviewCard';

/** The letter lessons in their order, all of them open. */
export function StarterLetterListScreen() {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const language = useLearningLanguage();
  const content = useStarterContent();
  const done = useStarterDone();
  if (!content) return <StarterSubpage title={t('starter.letterLesson')} />;

  const { lessons, allLetters, ctaTitle, letterStageTitle } = content;
  const learned = learnedLetters(content, done).size;
  const current = lessons.find(({ id }) => !done.has(id));
  return (
    <StarterSubpage
      title={ctaTitle}
      right={
        <Tap
          label={t('starter.openChart')}
          onPress={() => navigate('StarterReference')}
          style={[styles.chart, { backgroundColor: colors.accentSoft }]}
        >
          <Text style={[styles.chartText, { color: colors.accentInk }]}>{t('starter.chart')}</Text>
        </Tap>
      }
    >
      <Text style={[styles.meta, { color: colors.ink2 }]}>
        {t('starter.letterMasteredMeta', {
          title: letterStageTitle,
          done: learned,
          total: allLetters.length,
        })}
      </Text>
      {lessons.map((lesson, i) => (
        <LetterLessonRow
          key={lesson.id}
          number={i + 1}
          lesson={lesson}
          isDone={done.has(lesson.id)}
          isCurrent={lesson === current}
          onPress={() => navigate('StarterLesson', { lessonId: lesson.id, title: lesson.title })}
        />
      ))}
      <LetterReviewCard learned={learned} />
      <View style={styles.doors}>
        <NavRow
          label={t('starter.basicVocab')}
          sub={t('starter.basicVocabSub')}
          onPress={() => navigate('StarterVocabulary')}
        />
        {language === 'kr' && (
          <>
            <NavRow
              label={t('starter.soundChange')}
              sub={t('starter.soundRulesSub')}
              onPress={() => navigate('StarterPronunciation')}
            />
            <NavRow
              label={t('starter.grammar')}
              sub={t('starter.grammarSub')}
              onPress={() => navigate('StarterGrammar')}
            />
          </>
        )}
      </View>
    </StarterSubpage>
  );
}

const styles = StyleSheet.create({
  chart: { minHeight: 32, borderRadius: 16, paddingHorizontal: 14, justifyContent: 'center' },
  chartText: { fontSize: 13, lineHeight: 18, fontWeight: '700' },
  meta: { fontSize: 13, lineHeight: 19, paddingHorizontal: 4 },
  doors: { gap: 9, marginTop: 6 },
});
