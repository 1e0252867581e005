import { useCallback, useState } from 'react';
import { recordingsApi } from '../../core/endpoints/recordingsApi';
import { useUserId } from '../../core/queries/useUserId';
import { recordingsOfWord, type WordRecording } from '../../core/records/recording';
import { setWordRecorded } from '../../writing/recorder/recordedWords';
import { accepted, type RecordingErrorKey, recordingErrorKey } from '../../writing/recorder/recordingErrors';
import { useLoadOnFocus } from './useLoadOnFocus';

/** The takes of a word, the oldest first, and what can be done to them. */
export function useTakes(wordId: string) {
  const userId = useUserId();
  const [isBusy, setBusy] = useState(false);
  const [changeError, setChangeError] = useState<RecordingErrorKey | null>(null);
  const ask = useCallback(() => recordingsApi.getTakes(wordId), [wordId]);
  const share = useCallback(
    ({ recordings }: { recordings: WordRecording[] }) =>
      setWordRecorded(userId, wordId, recordings.length > 0),
    [userId, wordId],
  );
  const { data, error, reload } = useLoadOnFocus(ask, recordingsOfWord, share);

  async function change(send: () => Promise<void>): Promise<void> {
    setBusy(true);
    setChangeError(null);
    try {
      await send();
      reload();
    } catch (failure) {
      setChangeError(recordingErrorKey(failure));
    }
    setBusy(false);
  }
  return {
    takes: data?.recordings,
    loadError: error,
    changeError,
    isBusy,
    reload,
    clearError: () => setChangeError(null),
    star: ({ id, starred }: WordRecording) =>
      change(async () => accepted(await recordingsApi.starTake(id, !starred))),
    remove: ({ id }: WordRecording) => change(async () => accepted(await recordingsApi.deleteTake(id))),
  };
}
