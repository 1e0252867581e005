import { type LanguageCode, normalizeLearningLanguage } from '../../core/language';
import type { Bilingual } from '../../data/schema';

export type CourseTrackId = 'core' | 'listening' | 'topik1' | 'travel' | 'kpop';

/** How much of a goal's lessons each skill takes, from 0 to 1. */
export interface TrackWeights {
  listen: number;
  speak: number;
  read: number;
  write: number;
}

const WEIGHTS: Record<CourseTrackId, TrackWeights> = {
  core: { listen: 0.5, speak: 0.25, read: 0.25, write: 0 },
  listening: { listen: 0.5, speak: 0.2, read: 0.3, write: 0 },
  topik1: { listen: 0.5, speak: 0, read: 0.5, write: 0 },
  travel: { listen: 0.3, speak: 0.5, read: 0.2, write: 0 },
  kpop: { listen: 0.55, speak: 0.25, read: 0.2, write: 0 },
};

export const isCourseTrackId = (value: unknown): value is CourseTrackId =>
  typeof value === 'string' && Object.hasOwn(WEIGHTS, value);

/** The goals from which a learner chooses, where there is a choice. */
export const ENABLED_TRACKS = [
  'listening',
  'topik1',
  'kpop',
  'travel',
] as const satisfies readonly CourseTrackId[];

const ONLY_CORE = ['core'] as const satisfies readonly CourseTrackId[];

const TRACKS: Partial<Record<string, readonly CourseTrackId[]>> = {
  kr: ['core', ...ENABLED_TRACKS],
  ja: ENABLED_TRACKS,
  en: ENABLED_TRACKS,
};

/** The goals from which one is chosen for a learner of the language. */
export const availableStarterTracks = (language: string): readonly CourseTrackId[] =>
  TRACKS[normalizeLearningLanguage(language)] ?? ONLY_CORE;

/** The key under which a finished lesson is kept. Letters are common to every goal: their track is "shared". */
export const lessonProgressKey = (track: string, lessonId: string): string => `${track}:lesson:${lessonId}`;

interface TrackTexts {
  displayName: Bilingual;
  flavor: Bilingual;
}

const TRAVEL: TrackTexts = {
  displayName: { zh: '出国交流', en: 'Going abroad' },
  flavor: {
    zh: '机场、住宿、点单、问路、购物、就医与应急',
    en: 'Airports, hotels, ordering, directions, shopping, doctors and emergencies',
  },
};

const TEXTS: Partial<Record<LanguageCode, Partial<Record<CourseTrackId, TrackTexts>>>> = {
  en: {
    listening: {
      displayName: { zh: '听懂英语', en: 'Understand spoken English' },
      flavor: {
        zh: '生活与影视风格原创对白，训练弱读、连读和自然语速',
        en: 'Original everyday dialogues that train weak forms, linking and natural speed',
      },
    },
    topik1: {
      displayName: { zh: 'A2 Key 备考', en: 'Prepare for A2 Key' },
      flavor: {
        zh: 'A1–A2 高频语法、生活听读题材与原创应用练习',
        en: 'Common A1–A2 grammar, everyday listening and reading, and original practice',
      },
    },
    kpop: {
      displayName: { zh: '职场英语', en: 'English at work' },
      flavor: {
        zh: '会议、邮件、协作和服务场景中的基础沟通',
        en: 'Basic communication in meetings, mail, teamwork and service',
      },
    },
    travel: TRAVEL,
  },
  ja: {
    listening: {
      displayName: { zh: '听懂日语', en: 'Understand spoken Japanese' },
      flavor: {
        zh: '生活与影视风格原创对白，训练口语省略和自然语速',
        en: 'Original everyday dialogues that train short spoken forms and natural speed',
      },
    },
    topik1: {
      displayName: { zh: 'JLPT N5 备考', en: 'Prepare for JLPT N5' },
      flavor: {
        zh: 'N5 基础语法、生活听读题材与原创练习（非官方真题）',
        en: 'Basic N5 grammar, everyday listening and reading, and original practice, no past papers',
      },
    },
    kpop: {
      displayName: { zh: '校园日语', en: 'Japanese at school' },
      flavor: {
        zh: '课堂、社团和朋友之间的日常说法',
        en: 'What people say in class, in clubs and among friends',
      },
    },
    travel: TRAVEL,
  },
};

/** What a goal is called, where the language has more than one. */
export const trackTexts = (language: LanguageCode, track: CourseTrackId): TrackTexts | undefined =>
  TEXTS[language]?.[track];

export const trackWeights = (track: CourseTrackId): TrackWeights => WEIGHTS[track];
