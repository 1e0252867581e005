import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { staleTime } from '../../../core/queries/freshness';
import { useExamMyAttempts } from '../../../core/queries/useExam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyRouteHairline } from '../../../lessons/kit/AcademyRouteHairline';
import { AcademyRouteListCard } from '../../../lessons/kit/AcademyRouteListCard';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { Button } from '../../../ui/Button';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { Loading } from '../../../ui/Loading';
import { Num } from '../../../ui/Num';
import { Screen } from '../../../ui/Screen';
import { STATE_COLUMN } from '../../../ui/StateFrame';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExamSectionTitle } from '../kit/ExamSectionTitle';
import { ExamTexts } from '../kit/ExamTexts';
import { reachable } from '../rules/scoring';
import { AttemptRow } from './AttemptRow';
import { ScoreTrend } from './ScoreTrend';

const HISTORY_PAGE_SIZE = 20;

/** Everything that the learner has handed in. */
export function ExamHistoryScreen() {
  const { t } = useUiLocale();
  const list = useRef<ScrollView>(null);
  return (
    <ExamTexts>
      <Screen
        scrollRef={list}
        header={<AcademySubpageHeader title={t('exam.history')} meta={t('exam.historyMeta')} />}
      >
        <HistoryView onTurn={() => list.current?.scrollTo({ y: 0, animated: false })} />
      </Screen>
    </ExamTexts>
  );
}

/** Each page of the list begins at its top. */
function HistoryView({ onTurn }: { onTurn(): void }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const isEnglish = useLearningLanguage() === 'en';
  const [page, setPage] = useState(1);
  const read = useExamMyAttempts(page, HISTORY_PAGE_SIZE, { staleTime: staleTime.realtime });
  const attempts = read.data?.list ?? [];
  const scored = attempts.filter((attempt) => reachable(attempt) > 0);
  const pages = Math.max(page, Math.ceil((read.data?.total ?? 0) / HISTORY_PAGE_SIZE));

  function turnTo(next: number): void {
    setPage(next);
    onTurn();
  }
  function content() {
    if (read.isLoading) return <Loading label={t('exam.loadingLog')} />;
    if (read.isError && !read.data) return <ErrorState onRetry={() => void read.refetch()} />;
    if (attempts.length === 0) {
      return (
        <EmptyState
          title={t('exam.noLog')}
          body={t(isEnglish ? 'exam.goReadingFirst' : 'exam.goPaperFirst')}
        />
      );
    }
    return (
      <AcademyRouteListCard colors={colors}>
        {attempts.map((attempt, i) => (
          <View key={attempt.attemptId}>
            {i > 0 && <AcademyRouteHairline colors={colors} />}
            <AttemptRow
              attempt={attempt}
              onPress={() =>
                navigate('PaperRunner', { paperId: attempt.paperId, attemptId: attempt.attemptId })
              }
            />
          </View>
        ))}
      </AcademyRouteListCard>
    );
  }
  return (
    <>
      {scored.length > 1 && <ScoreTrend attempts={scored} />}
      <View style={attempts.length === 0 && STATE_COLUMN}>
        <ExamSectionTitle title={t('exam.practiceLog')} />
      </View>
      {content()}
      {pages > 1 && (
        <View style={styles.pager}>
          <Button
            tone="neutral"
            label={t('exam.prevPage')}
            disabled={page === 1}
            onPress={() => turnTo(page - 1)}
          />
          <Num style={{ color: colors.ink2 }}>{[page, pages].join('/')}</Num>
          <Button
            tone="neutral"
            label={t('exam.nextPage')}
            disabled={page === pages}
            onPress={() => turnTo(page + 1)}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pager: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingTop: 6 },
});
