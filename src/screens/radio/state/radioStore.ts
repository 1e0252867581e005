import { create } from 'zustand';
import type { UiLocale } from '../../../core/language';
import type {
  RadioEpisode,
  RadioEpisodeWord,
  RadioMode,
  RadioNoise,
  RadioWord,
} from '../../../platform/radioMedia';
import type { RadioSource, RadioWordGroups } from '../rules/buildQueue';
import type { RadioProgramme } from '../rules/programmes';
import { type RadioRecord, readRecord } from '../rules/storedRecord';

export type RadioPanel =
  'quiz' | 'review' | 'share' | 'sleep' | 'schedule' | 'words' | 'favorites' | 'history' | 'search';
export type RadioSheet = 'more' | 'settings' | 'timer' | 'streak' | 'book' | 'level' | 'detailMore' | 'word';

export interface SleepOptions {
  noise: RadioNoise;
  noiseVolume: number;
}

/** What the radio needs to know from the rest of the app; the screen passes it on. */
export interface Surroundings {
  /** Empty for a guest. */
  userId: string;
  locale: UiLocale;
  studyDay: string;
  book: { id: string; type?: string; name?: string } | null;
  /** "none" only if the server has said that there is no book. */
  bookState: 'waiting' | 'known' | 'none';
  /** The day's words; missing until they are loaded. */
  dayLists?: RadioWordGroups;
  /** Words that were out of study when the lists were read, and the revision of this device's marks at that time. */
  mastered?: { ids: string[]; revision: number };
  listsState: 'loading' | 'failed' | 'ready';
}

/** The pages of a whole book that have arrived. */
export interface RadioPageState {
  key: string;
  pages: Record<number, RadioWord[]>;
  total?: number;
  /** The pages that could not be read. */
  failed?: number[];
}

type Kept = Omit<RadioRecord, 'wordScope' | 'groups'>;

export interface RadioScreenState extends Kept {
  /** The owner of the loaded record. It is written for nobody else. */
  loadedScope: string;
  surroundings: Surroundings | null;
  /** The learner, book and study day that the tape belongs to. */
  wordScope: string;
  storedGroups: { wordScope: string; groups: RadioWordGroups } | null;
  lists: RadioWordGroups;
  queue: RadioWord[];
  /** While this stays the same, a changed tape stays at its word. */
  queueContext: string;
  allPages: RadioPageState;

  mode: RadioMode;
  detailVisible: boolean;
  /** The detail was opened from the word player, so closing it leads back there. */
  returnToWalkman: boolean;
  sources: RadioSource[];
  knownIds: ReadonlySet<string>;
  collectedIds: ReadonlySet<string>;
  repeats: number;
  speed: number;
  shadow: boolean;
  meaning: boolean;
  example: boolean;
  cover: boolean;
  /** The covered meaning of the tape is in sight. */
  revealed: boolean;
  shuffled: boolean;
  shuffleSeed: number;
  endlessLoop: boolean;

  /** The device that plays; null when nothing does. */
  playingMode: RadioMode | null;
  /** The device whose sound is being looked up. */
  preparing: RadioMode | null;
  audible: boolean;
  currentRepeat: number;
  deadline: number | null;
  finishAfterEpisode: boolean;
  timerNow: number;
  /** Whether programmes start by themselves at their hours. */
  autoTuning: boolean;

  programmes: RadioProgramme[];
  programmesState: 'loading' | 'failed' | 'ready';
  /** The episodes that were fetched, by id. */
  episodes: Record<string, RadioEpisode>;
  stationFilter: string;
  levelFilter: string;
  showTranslation: boolean;
  audioOnly: boolean;
  showReadings: boolean;
  sentenceLoop: boolean;
  episodeLoop: boolean;

  transcriptWord: RadioEpisodeWord | null;
  panel: RadioPanel | null;
  sheet: RadioSheet | null;
  expandedSavedId: string | null;
  searchText: string;
  quizIndex: number;
  quizChoice: number | null;
  quizCorrect: number;
  reviewIndex: number;
  errorText: string;
  toastText: string;
  busy: boolean;
  /** Separate from `busy`: a download may take minutes, and everything else goes on meanwhile. */
  downloading: boolean;
  downloadStatus: string;

  // The members below are not drawn.
  isOpen: boolean;
  /** The kind of queue that the device's player holds, playing or paused. */
  activeMode: RadioMode | null;
  /** Whether each device has reached its end. It then begins from the top, even after other changes. */
  ended: Record<RadioMode, boolean>;
  /** The player's count of seconds at its last event. */
  lastCount: { day: string; seconds: number } | null;
  /** From where it counts on with a new queue; null once it has told anything of that. */
  firstCount: { day: string; seconds: number } | null;
  sleepOptions: SleepOptions | null;
  playbackAbort: AbortController | null;
  nativeBatch: RadioWord[];
  batchOffset: number;
  lastStep: { position: number; repeat: number } | null;
  lastAutoSlot: string;
  afterSheetClosed: (() => void) | null;
  reviewAction: { word: string; id: string } | null;
}

const { wordScope: _, groups: __, ...nothingKept } = readRecord(null);

/** Everything about a learner, with the values for a new one. */
export const ofNobody = {
  ...nothingKept,
  wordScope: '',
  storedGroups: null,
  lists: {},
  queue: [],
  queueContext: '',
  allPages: { key: '', pages: {} },
  knownIds: new Set<string>(),
  collectedIds: new Set<string>(),
  deadline: null,
  finishAfterEpisode: false,
  autoTuning: false,
  detailVisible: false,
  returnToWalkman: false,
  transcriptWord: null,
  panel: null,
  sheet: null,
  expandedSavedId: null,
  searchText: '',
  quizIndex: 0,
  quizChoice: null,
  quizCorrect: 0,
  reviewIndex: 0,
  errorText: '',
  toastText: '',
  downloadStatus: '',
  ended: { walkman: false, radio: false },
  lastCount: null,
  firstCount: null,
  afterSheetClosed: null,
  reviewAction: null,
} satisfies Partial<RadioScreenState>;

/** The whole state of the radio. It lives outside the screen, because the sound goes on without it. */
export const useRadio = create<RadioScreenState>(() => ({
  ...ofNobody,
  loadedScope: '',
  surroundings: null,
  mode: 'walkman',
  sources: ['today'],
  repeats: 2,
  speed: 1,
  shadow: false,
  meaning: true,
  example: true,
  cover: false,
  revealed: false,
  shuffled: false,
  shuffleSeed: 1,
  endlessLoop: false,
  playingMode: null,
  preparing: null,
  audible: false,
  currentRepeat: 1,
  timerNow: Date.now(),
  programmes: [],
  programmesState: 'loading',
  episodes: {},
  stationFilter: '',
  levelFilter: '',
  showTranslation: true,
  audioOnly: false,
  showReadings: true,
  sentenceLoop: false,
  episodeLoop: false,
  busy: false,
  downloading: false,
  isOpen: false,
  activeMode: null,
  sleepOptions: null,
  playbackAbort: null,
  nativeBatch: [],
  batchOffset: 0,
  lastStep: null,
  lastAutoSlot: '',
}));

export const radio = useRadio.getState;
export const setRadio = useRadio.setState;
