import { useEffect, useState } from 'react';
import { type ArrivalKind, useAuth } from '../../auth/useAuth';
import { checkAndPresentAppUpdate, watchAppUpdatesOnForeground } from '../../core/release/appUpdate';
import { HomeCoachMarks } from '../../screens/onboarding/homeCoachMarks';
import { laterPart } from '../../ui/laterPart';
import { MainTabs } from '../navigation/MainTabs';
import { AppUpdatePrompts } from '../release/AppUpdatePrompts';
import { shouldPresentWhatsNew } from '../release/whatsNew';
import { HomeArrival } from './HomeArrival';
import { useCoachMarks } from './useCoachMarks';

const NEWS_DELAY = 900;
const WhatsNewDialog = laterPart(async () => (await import('../release/WhatsNewDialog')).WhatsNewDialog);

/** What a signed-in learner is shown once the tabs stand: the news of a release, or whether there is a newer one. */
function useNews(userId: string | undefined): { news: boolean; closeNews: () => void } {
  const [news, setNews] = useState(false);
  useEffect(() => {
    if (!userId) return;
    const touring = HomeCoachMarks.isPending(userId);
    const hasNews = shouldPresentWhatsNew(touring);
    if (!hasNews && touring) return;
    let left = false;
    const timer = setTimeout(() => {
      if (hasNews) setNews(true);
      else void checkAndPresentAppUpdate(() => left);
    }, NEWS_DELAY);
    return () => {
      left = true;
      clearTimeout(timer);
    };
  }, [userId]);
  useEffect(() => (userId ? watchAppUpdatesOnForeground() : undefined), [userId]);
  return { news, closeNews: () => setNews(false) };
}

interface Props {
  kind: ArrivalKind;
  /** Once, when the tabs are in place. */
  onSettled(): void;
}

/** The main tabs with what lies over them after an arrival. */
export function ArrivingMain({ kind, onSettled }: Props) {
  const { status, user } = useAuth();
  // A guest who signs in is already known while the guest's tabs are still open.
  const learnerId = status === 'authenticated' ? user?.id : undefined;
  const { Marks, areShown, end } = useCoachMarks(learnerId);
  const { news, closeNews } = useNews(learnerId);
  return (
    <>
      <HomeArrival kind={kind} onSettled={onSettled}>
        <MainTabs />
      </HomeArrival>
      {Marks && learnerId && <Marks userId={learnerId} onFinish={end} />}
      {news ? <WhatsNewDialog onFinish={closeNews} /> : !areShown && <AppUpdatePrompts />}
    </>
  );
}
