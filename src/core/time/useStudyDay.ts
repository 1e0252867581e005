import { useSyncExternalStore } from 'react';
import { getStudyDayString, onStudyClockChange, studyTomorrowTimestamp } from './studyClock';
import { watchDay } from './watchDay';

export function watchStudyDay(onChange: () => void): () => void {
  const day = watchDay(onChange, () => studyTomorrowTimestamp());
  const forgetClock = onStudyClockChange(day.check);
  return () => {
    forgetClock();
    day.stop();
  };
}

const currentStudyDay = () => getStudyDayString();

/** Today's study day; the screen draws again when the day turns. */
export const useStudyDay = (): string => useSyncExternalStore(watchStudyDay, currentStudyDay);
