import type { LanguageCode } from '../../../src/core/language';
import type { RecordingWord } from '../../../src/core/records/recording';
import type { LearnerFile } from '../../learnerFiles';
import { collection } from '../../records';

export interface Take extends RecordingWord {
  id: string;
  language: LanguageCode;
  /** The client's name for the file, by which it sends the same take again. */
  clientId: string;
  durationMs: number;
  waveform: number[];
  createdAt: string;
  starred: boolean;
}

/** In the order in which they were stored: a record that changes keeps its place. */
export const takesOf = (learnerId: string) => collection<Take>(`recordings/${learnerId}`);
export const soundsOf = (learnerId: string) => collection<LearnerFile>(`recording-sounds/${learnerId}`);
