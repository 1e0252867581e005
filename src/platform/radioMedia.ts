import { hostModule, onHostEvent } from './hostModule';

/** The interface language of meanings and translations; missing where it is not known. */
type ContentLocale = 'zh-CN' | 'zh-TW' | 'en';

/** A word on the learner's tape. */
export interface RadioWord {
  id: string;
  term: string;
  reading: string;
  /** The reading in Latin letters, where it is in others. */
  latin?: string;
  meaning: string;
  example?: string;
  exampleTranslation?: string;
  contentLocale?: ContentLocale;
  source: 'today' | 'yesterday' | 'wrong' | 'all';
  /** The course to which the record of a missed word belongs. */
  courseId?: string;
  /** Stands for a word of a long book that has not arrived yet. */
  pending?: boolean;
}

export interface RadioEpisode {
  id: string;
  /** The station: a theme of the scenario course. */
  channel: string;
  channelTitle: string;
  level: string;
  title: string;
  lines: { text: string; translation: string }[];
  words: RadioEpisodeWord[];
  questions: RadioQuestion[];
}

export interface RadioEpisodeWord {
  id: string;
  term: string;
  reading: string;
  meaning: string;
  contentLocale?: ContentLocale;
  /** The form that stands in the lines. */
  form?: string;
}

export interface RadioQuestion {
  prompt: string;
  options: string[];
  answer: number;
  explanation: string;
  /** The line to hear again. */
  replayLine?: number;
}

export type RadioMode = 'walkman' | 'radio';
export type RadioNoise = 'rain' | 'wave' | 'fire' | 'off';

export interface RadioClip {
  text: string;
  /** The place of the word among those that were sent, or of the line in its episode. */
  position: number;
  part: 'transcript' | 'word' | 'shadow' | 'meaning' | 'example';
  /** Counted from 1. */
  repeat: number;
  /** A silent step of this length. */
  pauseMs?: number;
  url?: string;
  episodeId?: string;
  title?: string;
}

export interface RadioQueueRequest {
  /** Returned with every event. */
  scope: string;
  mode: RadioMode;
  episode?: RadioEpisode;
  words: RadioWord[];
  language: string;
  position: number;
  speed: number;
  repeats: number;
  shadow: boolean;
  meaning: boolean;
  example: boolean;
  sentenceLoop: boolean;
  /** When to stop, in milliseconds since the epoch. */
  deadline: number | null;
  /** What was heard earlier today; the service goes on counting from here. */
  listeningSeconds: number;
  /** Bedtime: what plays one after the other. */
  sleepEpisodes?: RadioEpisode[];
  loop: boolean;
  noise?: RadioNoise;
  noiseVolume?: number;
  clips: RadioClip[];
  /** The clip to begin with. */
  start: number;
  episodeId: string;
  title: string;
}

export interface RadioPlaybackEvent {
  scope: string;
  /** Whether the service holds a queue, playing or paused. */
  active: boolean;
  playing: boolean;
  mode: RadioMode;
  /** Something can be heard right now. */
  audible: boolean;
  part: RadioClip['part'];
  repeat: number;
  position: number;
  episodeId: string;
  /** The queue has reached its end, and was not stopped. */
  finished: boolean;
  day: string;
  /** Heard on that day. */
  seconds: number;
  /** The word before this step could not be heard. */
  isAfterGap?: boolean;
  /** A text for the learner. */
  error?: string;
}

export interface RadioReminderSlot {
  hour: number;
  minute: number;
  title?: string;
  episodeId?: string;
  enabled: boolean;
}

export type RadioCommand = 'play' | 'pause' | 'stop' | 'finishEpisode';

/** Plays tapes and programmes, also in the background. Records pass as JSON texts. */
export interface RadioMedia {
  startQueue(request: string): Promise<unknown>;
  playbackCommand(command: RadioCommand): unknown;
  playbackState(): Promise<string>;
  /** 0 for none. Also cancels an earlier "finishEpisode". */
  playbackDeadline(ms: number): unknown;
  /** The local copy of a downloaded clip. */
  cached(url: string): Promise<string | null>;
  download(url: string): Promise<unknown>;
  /** Styles: 0 station colour, 1 paper, 2 night. "downloaded" tells that the picture went to the downloads. */
  shareCard(title: string, text: string, translation: string, style: number, save: boolean): Promise<unknown>;
  /** The episode that a notification has queued; taking it empties the queue. */
  pendingEpisode?(consume: boolean): Promise<string | null>;
  /** Replaces every earlier schedule; false when the system shows no notifications. */
  schedule?(slots: string): Promise<unknown>;
  /** The texts of the player, one JSON object. */
  setLocalization?(texts: string): void;
}

export const radioMedia = (): RadioMedia | null => hostModule<RadioMedia>('RadioMedia');

/** Tells what the player does, each time as the JSON text of a `RadioPlaybackEvent`. */
export function observeRadio(listener: (event: string) => void): () => void {
  const radio = radioMedia();
  return radio ? onHostEvent(radio, 'RadioPlayback', listener) : () => {};
}
