import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { fetchMessages } from '../../i18n/messages';
import { HomeCoachMarks } from '../../screens/onboarding/homeCoachMarks';
import { useResponsive } from '../../ui/responsive';

const MARKS_DELAY = 700;

/** Only a learner who has just been through the first run loads them. */
async function fetchMarks() {
  const [file] = await Promise.all([
    import('../../screens/onboarding/coachMarks/HomeCoachMarksOverlay'),
    fetchMessages(),
  ]);
  return file.HomeCoachMarksOverlay;
}

interface CoachMarks {
  Marks?: ComponentType<{ userId: string; onFinish: () => void }>;
  /** They keep the news of a release waiting, unless the window has become too wide for them. */
  areShown: boolean;
  end: () => void;
}

/** The short tour of the home, once, on the arrival after the first run. In a wide window it counts as seen. */
export function useCoachMarks(userId: string | undefined): CoachMarks {
  const { isWide } = useResponsive();
  const [{ Marks }, setMarks] = useState<Pick<CoachMarks, 'Marks'>>({});
  const arrive = useEffectEvent((learner: string | undefined, isPresent: () => boolean) => {
    if (!HomeCoachMarks.isPending(learner)) return;
    if (isWide) return HomeCoachMarks.markSeen(learner);
    return setTimeout(async () => {
      const loaded = await fetchMarks().catch(() => undefined);
      if (isPresent()) setMarks({ Marks: loaded });
    }, MARKS_DELAY);
  });
  useEffect(() => {
    let left = false;
    const timer = arrive(userId, () => !left);
    return () => {
      left = true;
      clearTimeout(timer ?? undefined);
      setMarks({});
    };
  }, [userId]);
  return { Marks, areShown: Boolean(Marks) && !isWide, end: () => setMarks({}) };
}
