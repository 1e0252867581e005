import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCantoneseContentPreference } from '../../../core/cantonesePreference';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { builtInContent } from '../../../core/queries/freshness';
import type { StarterGrammarCourse } from '../../../courses/grammar/courseRecords';
import { readGrammarDone, toggleGrammarDone } from '../../../courses/grammarDone';
import { getStarterGrammarCourse, loadGrammarPoints } from '../../../courses/grammarPoints';
import { relatedForms } from '../../../courses/specialty/relatedForms';
import { useUiLocale } from '../../../i18n/uiLocale';
import { PaneSectionHeader } from '../../../lessons/kit/PaneSectionHeader';
import { dueItemsInScope, itemsInScope } from '../../../lessons/review/reviewScopes';
import { useLocalReviewKeys } from '../../../lessons/review/useLocalReviewKeys';
import { useStarterReview } from '../../../lessons/review/useStarterReview';
import { AcademyText } from '../../../ui/AcademyText';
import { ErrorState } from '../../../ui/ErrorState';
import { Grid } from '../../../ui/Grid';
import { NavRow } from '../../../ui/NavRow';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useKoreanStarterProgressSync } from '../useKoreanStarterProgressSync';
import { useMarking } from '../useMarking';
import { useStarterContent } from '../useStarterContent';
import { GrammarCard } from './GrammarCard';
import { unitsWithProgress, unitToShow } from './grammarUnits';
import { UnitPicker } from './UnitPicker';

interface Props {
  /** Within another page it has a heading, with the way to its own page. */
  mode?: 'embedded' | 'full';
  initialUnitId?: string;
  initialPointId?: string;
}

/** The grammar course of the edition, one unit at a time. */
export function StarterGrammarCourseSection(props: Props) {
  const { locale } = useUiLocale();
  // Subscribed, because another page may change the script.
  useCantoneseContentPreference();
  const course = getStarterGrammarCourse(useLearningLanguage(), locale);
  return course && <Workbench course={course} {...props} />;
}

function Workbench({
  course,
  mode = 'embedded',
  initialUnitId,
  initialPointId,
}: Props & { course: StarterGrammarCourse }) {
  const { locale, t } = useUiLocale();
  const { colors } = useAppTheme();
  const { navigate } = useNavigation();
  const language = course.lang;
  const changes = useKoreanStarterProgressSync(language);
  // biome-ignore lint/correctness/useExhaustiveDependencies: there may be other marks after each change
  const done = useMemo(() => readGrammarDone(language), [language, changes]);
  const mark = useMarking(done, (id) => toggleGrammarDone(language, id));
  const [chosen, setChosen] = useState(initialUnitId);
  const forms = useMemo(() => (language === 'ja' ? relatedForms(locale) : undefined), [language, locale]);
  const letters = useStarterContent();
  const units = unitsWithProgress(course, done);
  const unit = unitToShow(units, chosen);
  const ids = unit?.points.map(({ id }) => id) ?? [];
  const writing = useCantoneseContentPreference();
  const details = useQuery({
    queryKey: ['starter-grammar-points', language, locale, writing, ...ids],
    queryFn: async () => {
      await loadGrammarPoints(language, ids, locale);
      return getStarterGrammarCourse(language, locale)?.points ?? [];
    },
    ...builtInContent,
  });
  const { state } = useStarterReview(language, useLocalReviewKeys(language));

  const total = course.points.length;
  const count = course.points.filter(({ id }) => done.has(id)).length;
  const due = dueItemsInScope(state, 'grammar').length;
  const open = ids.find((id) => id === initialPointId) ?? unit?.next ?? ids[0];
  return (
    <View style={styles.section}>
      {mode === 'embedded' && (
        <View>
          <PaneSectionHeader
            title={t('starter.grammarWorkbench')}
            meta={t('starter.fullscreen')}
            accessibilityLabel={t('starter.openGrammarFull')}
            onMetaPress={() => navigate('StarterGrammar')}
          />
          <AcademyText style={[styles.meta, { color: colors.ink2 }]}>
            {t('starter.grammarWorkbenchMeta', { done: count, total })}
          </AcademyText>
        </View>
      )}
      {unit && <UnitPicker units={units} unit={unit} count={`${count}/${total}`} onChoose={setChosen} />}
      <Grid columns={letters ? 2 : 1}>
        <NavRow
          eyebrow="REVIEW"
          label={t('grammar.reviewTitle')}
          sub={t('starter.reviewMeta', { due, learned: itemsInScope(state, 'grammar').length })}
          onPress={() =>
            navigate('ReviewSession', { lang: language, scope: 'grammar', title: t('grammar.reviewTitle') })
          }
        />
        {letters && (
          <NavRow
            eyebrow={t('starter.tools')}
            label={t(language === 'ja' ? 'starter.kanaLookup' : 'starter.letterLookup')}
            sub={t('starter.starterCompanion')}
            onPress={() => navigate('StarterReference')}
          />
        )}
      </Grid>
      {details.isError && !details.isFetching && <ErrorState onRetry={() => void details.refetch()} />}
      {/* Another unit begins with its own card open. */}
      <View key={unit?.id} style={styles.section}>
        {unit?.points.map((point) => (
          <GrammarCard
            key={point.id}
            relatedForm={forms?.get(point.id)}
            point={details.data?.find(({ id }) => id === point.id) ?? point}
            ttsLang={course.ttsLang}
            done={done.has(point.id)}
            learning={point.id === unit.next}
            defaultOpen={point.id === open}
            onToggleDone={() => mark(point.id)}
            onStartLesson={
              language === 'kr'
                ? () => navigate('StarterGrammarLesson', { lessonId: `kr_g_${point.id}` })
                : undefined
            }
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 9 },
  meta: { fontSize: 13, lineHeight: 19, paddingLeft: 11 },
});
