import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { type RecordingErrorKey, recordingErrorKey } from '../../writing/recorder/recordingErrors';

interface Loaded<T> {
  data?: T;
  error?: RecordingErrorKey;
}

/**
 * Asks the server each time the screen comes to the front. The old content stays visible meanwhile, so that the page
 * does not scroll. Pass functions that stay the same between drawings.
 */
export function useLoadOnFocus<T>(ask: () => Promise<T>, onLoaded: (data: T) => void) {
  const [loaded, setLoaded] = useState<Loaded<T>>({});
  const [attempt, setAttempt] = useState(0);
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks again
    useCallback(() => {
      let isCurrent = true;
      async function load(): Promise<void> {
        try {
          const data = await ask();
          if (!isCurrent) return;
          setLoaded({ data });
          onLoaded(data);
        } catch (failure) {
          const error = recordingErrorKey(failure, 'recording.loadError');
          if (isCurrent) setLoaded(({ data }) => ({ data, error }));
        }
      }
      void load();
      return () => {
        isCurrent = false;
      };
    }, [ask, onLoaded, attempt]),
  );
  const reload = useCallback(() => {
    setLoaded(({ data }) => ({ data }));
    setAttempt((count) => count + 1);
  }, []);
  return { ...loaded, reload };
}
