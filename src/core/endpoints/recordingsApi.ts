import { appendFile } from '../../platform/formFile';
import { apiClient } from '../api/apiClient';
import type { RecordingWord, WordRecording } from '../records/recording';

const RECORDINGS = '/api/words/recordings';

export interface NewTake extends RecordingWord {
  ownerUserId: string;
  /** Where the recorder wrote it. */
  uri: string;
  durationMs: number;
  waveform: number[];
}

/** The same file sent again is the same take to the server: its first answer may have been lost. */
const clientIdOf = (uri: string) => uri.slice(uri.lastIndexOf('/') + 1).replace(/[^\w-]/g, '_');

export const recordingsApi = {
  request: (action: string, body: object) => apiClient.post<unknown>(`${RECORDINGS}/${action}`, body),

  async uploadWordRecording({ uri, durationMs, waveform, ...take }: NewTake) {
    const form = new FormData();
    for (const name of ['ownerUserId', 'wordId', 'word', 'reading', 'meaning'] as const)
      form.append(name, take[name]);
    form.append('clientId', clientIdOf(uri));
    form.append('durationMs', String(Math.round(durationMs)));
    form.append('waveform', JSON.stringify(waveform));
    await appendFile(form, 'file', { uri, name: 'recording.m4a', type: 'audio/mp4' });
    return apiClient.upload<WordRecording>(RECORDINGS, form);
  },
};
