import { Fragment } from 'react';
import type { ExamPaper } from '../../../core/records/exam';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyRouteChapterHeader } from '../../../lessons/kit/AcademyRouteChapterHeader';
import { AcademyRouteHairline } from '../../../lessons/kit/AcademyRouteHairline';
import { AcademyRouteListCard } from '../../../lessons/kit/AcademyRouteListCard';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExamLoadingCard } from '../kit/ExamLoadingCard';
import { topikDifficultyLabel } from '../rules/drills';
import { paperDisplayTitle } from '../rules/paperNames';
import { ExamRouteRow } from './ExamRouteRow';
import { paperChapters } from './paperChapters';
import { EmptyCard, RetryCard, RouteSectionHead } from './RouteParts';
import type { PaneProgress } from './usePaneProgress';

interface Props {
  language: string;
  progress: PaneProgress;
  onOpen(paper: ExamPaper): void;
}

const TEXTS: Record<string, { loading: MessageKey; empty: MessageKey }> = {
  yue: { loading: 'exam.pane.loadingYue', empty: 'exam.pane.noYuePacks' },
  en: { loading: 'exam.pane.loadingTarget', empty: 'exam.pane.noPapersSwitch' },
};
const KOREAN = {
  loading: 'exam.pane.loadingTopik',
  empty: 'exam.pane.noPublishedSets',
} as const;

/** The papers of the target, chapter by chapter. */
export function ExamPaperPath({ language, progress, onOpen }: Props) {
  const { t } = useUiLocale();
  const { papers, papersRead, isLoading, doneCount } = progress;
  const unit = t(language === 'yue' ? 'exam.pane.pack' : 'exam.pane.set');
  const texts = TEXTS[language] ?? KOREAN;
  function content() {
    if (isLoading) return <ExamLoadingCard label={t(texts.loading)} />;
    if (papersRead.isError)
      return <RetryCard label={t('exam.pane.setFail')} onRetry={() => void papersRead.refetch()} />;
    if (papers.length === 0) return <EmptyCard label={t(texts.empty)} />;
    return <Chapters {...{ language, progress, onOpen }} />;
  }
  return (
    <>
      <RouteSectionHead meta={papers.length > 0 ? `${doneCount}/${papers.length} ${unit}` : `0 ${unit}`} />
      {content()}
    </>
  );
}

function Chapters({ language, progress, onOpen }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { papers, attempts, nextPaper } = progress;

  function metaOf(paper: ExamPaper): string {
    const { year = 0, session, totalQuestions, durationMinutes } = paper;
    const isCantonese = language === 'yue';
    return [
      language === 'kr' && topikDifficultyLabel(papers.indexOf(paper), papers.length, t),
      !isCantonese && year > 0 && String(year),
      !isCantonese && session?.trim(),
      totalQuestions > 0 && t('exam.pane.qCount', { n: totalQuestions }),
      isCantonese
        ? t('exam.pane.noTimer')
        : durationMinutes > 0 && t('exam.pane.minutes', { n: durationMinutes }),
      t(attempts.has(paper.id) ? 'exam.pane.done' : 'exam.pane.notStarted'),
    ]
      .filter(Boolean)
      .join(' · ');
  }

  return paperChapters(papers, language, t).map(({ number, title, papers: own }) => {
    const done = own.filter(({ id }) => attempts.has(id)).length;
    return (
      <AcademyRouteListCard key={number} colors={colors}>
        <AcademyRouteChapterHeader
          eyebrow={t('academy.chapterN', { n: number })}
          title={title}
          meta={`${done}/${own.length}`}
          accent={colors.amber}
          metaTint={done === own.length ? colors.olive : undefined}
          colors={colors}
        />
        <AcademyRouteHairline colors={colors} />
        {own.map((paper, i) => {
          const attempt = attempts.get(paper.id);
          return (
            <Fragment key={paper.id}>
              {i > 0 && <AcademyRouteHairline colors={colors} inset />}
              <ExamRouteRow
                number={i + 1}
                title={paperDisplayTitle(paper, papers, language === 'en', t)}
                meta={metaOf(paper)}
                done={attempt !== undefined}
                score={attempt && t('exam.pane.score', { score: Math.round(attempt.score) })}
                current={paper === nextPaper}
                accent={colors.amber}
                onPress={() => onOpen(paper)}
              />
            </Fragment>
          );
        })}
      </AcademyRouteListCard>
    );
  });
}
