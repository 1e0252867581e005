import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { twoDigits } from '../../../core/twoDigits';
import type { StarterGrammarCourse } from '../../../courses/grammar/courseRecords';
import { readGrammarDone } from '../../../courses/grammarDone';
import { getStarterGrammarCourse, pointsOfUnit } from '../../../courses/grammarPoints';
import { learnedLetters } from '../../../courses/starter/letters/learnedLetters';
import { useUiLocale } from '../../../i18n/uiLocale';
import { PaneSectionHeader } from '../../../lessons/kit/PaneSectionHeader';
import { VermillionBanner } from '../../../lessons/kit/VermillionBanner';
import { dueItemsInScope, itemsInScope } from '../../../lessons/review/reviewScopes';
import { useLocalReviewKeys } from '../../../lessons/review/useLocalReviewKeys';
import { useStarterReview } from '../../../lessons/review/useStarterReview';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { FeaturePlaceholder } from '../../../ui/FeaturePlaceholder';
import { RotateCcw } from '../../../ui/icons';
import { NavRow } from '../../../ui/NavRow';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useStarterContent, useStarterDone } from '../useStarterContent';
import { AlphabetCard } from './AlphabetCard';
import { ComposerEntryCard } from './ComposerEntryCard';
import { StageRowCard } from './StageRowCard';

/** One character each for how letters sound together, the first words and the first notes. */
const MARKS: Record<string, [rules: string, words: string, notes: string]> = {
  kr: ['음', '말', '글'],
  ja: ['音', '語', '文'],
  en: ['P', 'W', 'G'],
  th: ['ก', 'คำ', 'ว'],
  es: ['P', 'Ñ', 'G'],
};

const PLACEHOLDERS: Record<string, string> = { th: 'ก', es: 'Ñ' };

/** Stands in for a course that has no lesson yet: the letters and what belongs to them. */
export function LegacyStarterOverview({ bottomPad }: { bottomPad: number }) {
  const { colors } = useAppTheme();
  const { locale, t } = useUiLocale();
  const { navigate } = useNavigation();
  const language = useLearningLanguage();
  const content = useStarterContent();
  const completedLessons = useStarterDone();
  const counts = {
    rule: useStarterDone('rule').size,
    vocab: useStarterDone('vocab').size,
    grammar: useStarterDone('grammar').size,
  };
  const { enabled, state } = useStarterReview(language, useLocalReviewKeys(language));
  const grammar = getStarterGrammarCourse(language, locale);
  if (!content) {
    return (
      <FeaturePlaceholder
        mark={PLACEHOLDERS[language] ?? 'A'}
        title={t('starter.preparingTitle')}
        body={t('starter.preparingBody')}
      />
    );
  }

  const due = dueItemsInScope(state, 'starter').length;
  const [rules, words, notes] = MARKS[language] ?? ['音', '語', '文'];
  const review = () =>
    navigate('ReviewSession', { lang: language, scope: 'starter', title: t('starter.review') });
  const wordCount = content.vocabPacks.reduce((sum, pack) => sum + pack.words.length, 0);
  return (
    <ContentLocaleContext value={locale}>
      <ScrollView
        testID="letter-overview"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: bottomPad }]}
      >
        <PaneSectionHeader
          title={t('starter.path')}
          meta={
            enabled ? t('starter.reviewMeta', { due, learned: itemsInScope(state, 'starter').length }) : ''
          }
          accessibilityLabel={t('starter.reviewA11y')}
          onMetaPress={review}
        />
        <AlphabetCard
          content={content}
          done={completedLessons}
          letterDone={learnedLetters(content, completedLessons).size}
          onOpenAll={() => navigate('StarterLessons')}
          onLetter={({ id, title }, letterMain) =>
            navigate('StarterLesson', { lessonId: id, title, letterMain })
          }
        />
        <View style={academyCard(colors)}>
          <StageRowCard
            mark={rules}
            tone="starter"
            title={t('starter.soundChange')}
            sub={t('starter.soundChangeSub')}
            done={counts.rule}
            total={content.rules.length}
            onPress={() => navigate('StarterPronunciation')}
          />
          <StageRowCard
            mark={words}
            tone="exam"
            title={t('starter.basicVocab')}
            sub={t('starter.basicVocabSub')}
            done={counts.vocab}
            total={wordCount}
            onPress={() => navigate('StarterVocabulary')}
          />
          {!grammar && (
            <StageRowCard
              mark={notes}
              tone="grammar"
              title={t('starter.grammar')}
              sub={t('starter.grammarSub')}
              done={counts.grammar}
              total={content.grammar.length}
              onPress={() => navigate('StarterGrammar')}
            />
          )}
        </View>
        {grammar && <GrammarRoute course={grammar} />}
        {due > 0 && (
          <VermillionBanner
            icon={RotateCcw}
            title={t('starter.todayReview')}
            sub={t('starter.todayReviewSub', { n: due })}
            cta={t('starter.reviewCta', { n: due })}
            onPress={review}
          />
        )}
        <NavRow
          label={t('starter.quickRefNamed', { title: content.letterStageTitle })}
          sub={t('starter.chartMeta', { n: content.allLetters.length })}
          onPress={() => navigate('StarterReference')}
        />
        {content.composer && <ComposerEntryCard onPress={() => navigate('StarterComposer')} />}
      </ScrollView>
    </ContentLocaleContext>
  );
}

/** The units of the grammar course, which is longer than the notes. */
function GrammarRoute({ course }: { course: StarterGrammarCourse }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const done = readGrammarDone(course.lang);
  return (
    <>
      <PaneSectionHeader
        title={t('starter.grammarRoute', { n: course.units.length })}
        meta={t('starter.grammarRouteSub')}
      />
      <View style={academyCard(colors)}>
        {course.units.map(({ id, badge, nameCn, desc, category }, i) => {
          const points = pointsOfUnit(course, id);
          return (
            <StageRowCard
              key={id}
              mark={badge || twoDigits(i + 1)}
              tone="grammar"
              title={nameCn}
              sub={desc || category || t('starter.grammarUnitFallback')}
              done={points.filter((point) => done.has(point.id)).length}
              total={points.length}
              onPress={() => navigate('StarterGrammar', { unitId: id })}
            />
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ page: { padding: 14, gap: 14 } });
