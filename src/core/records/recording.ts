/** The word that a take belongs to. */
export interface RecordingWord {
  wordId: string;
  word: string;
  reading: string;
  meaning: string;
}

/** One take of the learner's own voice. */
export interface WordRecording {
  id: string;
  audioUrl: string;
  durationMs: number;
  /** Input levels from 0 to 100, at most 64 of them. */
  waveform: number[];
  createdAt: string;
  starred: boolean;
}

export interface RecordingWallWord extends RecordingWord {
  /** How many takes there are. */
  count: number;
  /** At least one of the takes is. */
  starred: boolean;
  latest: WordRecording;
}

export interface RecordingWall {
  wordCount: number;
  recordingCount: number;
  /** The one with the newest take comes first. */
  words: RecordingWallWord[];
}
