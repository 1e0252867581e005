import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useAcademyProgressRevision } from '../../../core/academyProgress';
import { useCantoneseContentPreference } from '../../../core/cantonesePreference';
import { builtInContent } from '../../../core/queries/freshness';
import type { StarterGrammarCourse } from '../../../courses/grammar/courseRecords';
import { readGrammarDone, toggleGrammarDone } from '../../../courses/grammarDone';
import { getStarterGrammarCourse, loadGrammarPoints } from '../../../courses/grammarPoints';
import { relatedForms } from '../../../courses/specialty/relatedForms';
import { useUiLocale } from '../../../i18n/uiLocale';
import { dueItemsInScope, itemsInScope } from '../../../lessons/review/reviewScopes';
import { useLocalReviewKeys } from '../../../lessons/review/useLocalReviewKeys';
import { useStarterReview } from '../../../lessons/review/useStarterReview';
import { ErrorState } from '../../../ui/ErrorState';
import { Grid } from '../../../ui/Grid';
import { NavRow } from '../../../ui/NavRow';
import { StarterSubpage } from '../StarterSubpage';
import { useKoreanStarterProgressSync } from '../useKoreanStarterProgressSync';
import { useMarking } from '../useMarking';
import { useStarterContent } from '../useStarterContent';
import { GrammarCard } from './GrammarCard';
import { unitsWithProgress, unitToShow } from './grammarUnits';
import { UnitPicker } from './UnitPicker';

interface Props {
  course: StarterGrammarCourse;
  initialUnitId?: string;
  initialPointId?: string;
}

/** The grammar course, one unit at a time. */
export function StarterGrammarCourseSection({ course, initialUnitId, initialPointId }: Props) {
  const { locale, t } = useUiLocale();
  const { navigate } = useNavigation();
  const language = course.lang;
  const revision = useAcademyProgressRevision();
  useKoreanStarterProgressSync();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each revision may hold other marks
  const done = useMemo(() => readGrammarDone(language), [language, revision]);
  const mark = useMarking(done, (id) => toggleGrammarDone(language, id));
  const opened = initialUnitId ?? course.points.find(({ id }) => id === initialPointId)?.unitId;
  const [chosen, setChosen] = useState(opened);
  const forms = useMemo(() => (language === 'ja' ? relatedForms(locale) : undefined), [language, locale]);
  const letters = useStarterContent();
  const units = unitsWithProgress(course, done);
  const unit = unitToShow(units, chosen);
  const name = units.find(({ id }) => id === opened)?.title;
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
    <StarterSubpage
      title={name ? t('starter.grammarNamed', { name }) : t('starter.grammar')}
      meta={t('starter.grammarMasteredMeta', { done: count, total })}
    >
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
      <View key={unit?.id} style={{ gap: 9 }}>
        {unit?.points.map((point) => (
          <GrammarCard
            key={point.id}
            relatedForm={forms?.get(point.id)}
            point={details.data?.find(({ id }) => id === point.id) ?? point}
            ttsLang={course.ttsLang}
            isDone={done.has(point.id)}
            isNext={point.id === unit.next}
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
    </StarterSubpage>
  );
}
