import { useSyncExternalStore } from 'react';
import { localDateKey, nextLocalMidnight } from './dates';
import { watchDay } from './watchDay';

const watchLocalDay = (onChange: () => void) => watchDay(onChange, () => nextLocalMidnight()).stop;

const today = () => localDateKey();

/** Today by this device's calendar, whatever the server's says; the screen draws again at midnight. */
export const useLocalDay = (): string => useSyncExternalStore(watchLocalDay, today);
