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

interface TrackTexts {
  displayName: Bilingual;
  /** What it trains. */
  flavor: Bilingual;
}

interface TrackSource extends TrackTexts {
  weights: TrackWeights;
  /** Whether learners may choose it. */
  enabled: boolean;
}

/** The goals, as Korean has them: it is the only language with a scene for each. */
export const TRACKS: Readonly<Record<CourseTrackId, TrackSource>> = {
  core: {
    displayName: { zh: '核心入门', en: 'Core course' },
    flavor: {
      zh: '按课程主线完成本地情境、听辨与跟读',
      en: 'Everyday scenes, listening and repeating along the main route',
    },
    weights: { listen: 0.5, speak: 0.25, read: 0.25, write: 0 },
    enabled: true,
  },
  listening: {
    displayName: { zh: '听懂韩语', en: 'Understand spoken Korean' },
    flavor: {
      zh: '韩剧·综艺高频对白，口语缩略形，戏剧张力',
      en: 'Common lines of dramas and shows, short spoken forms, and a little tension',
    },
    weights: { listen: 0.5, speak: 0.2, read: 0.3, write: 0 },
    enabled: true,
  },
  topik1: {
    displayName: { zh: 'TOPIK I 备考', en: 'Prepare for TOPIK I' },
    flavor: {
      zh: '按 TOPIK I 听力与阅读能力范围编排的原创练习（非官方真题）',
      en: 'Original practice for the listening and reading of TOPIK I, no past papers',
    },
    weights: { listen: 0.5, speak: 0, read: 0.5, write: 0 },
    enabled: true,
  },
  travel: {
    displayName: { zh: '出国交流', en: 'Going abroad' },
    flavor: {
      zh: '点单/问路/购物/就医/应急，直给实用',
      en: 'Ordering, directions, shopping, doctors and emergencies, straight to the point',
    },
    weights: { listen: 0.3, speak: 0.5, read: 0.2, write: 0 },
    enabled: true,
  },
  kpop: {
    displayName: { zh: '韩语歌', en: 'Korean songs' },
    flavor: {
      zh: '歌词韩语的语言特征（反말/축약/도치/诗化词），原创教学歌',
      en: 'How lyrics speak (casual and short forms, turned order, poetic words), in songs written for learners',
    },
    weights: { listen: 0.55, speak: 0.25, read: 0.2, write: 0 },
    enabled: true,
  },
};

export const isCourseTrackId = (value: unknown): value is CourseTrackId =>
  typeof value === 'string' && Object.hasOwn(TRACKS, value);

const CHOICE: readonly CourseTrackId[] = ['listening', 'topik1', 'kpop', 'travel'];

/** The goals from which a learner chooses, where there is a choice. */
export const ENABLED_TRACKS = CHOICE.filter((id) => TRACKS[id].enabled);

/** The goal where no course offers one. */
export const DEFAULT_TRACK: CourseTrackId = 'listening';

const ONLY_CORE: readonly CourseTrackId[] = ['core'];

const OFFERED: Partial<Record<string, readonly CourseTrackId[]>> = {
  kr: ['core', ...ENABLED_TRACKS],
  ja: ENABLED_TRACKS,
  en: ENABLED_TRACKS,
};

/** The goals from which one is chosen for a learner of the language. */
export const availableStarterTracks = (language: string): readonly CourseTrackId[] =>
  OFFERED[normalizeLearningLanguage(language)] ?? ONLY_CORE;

/** The key under which a finished lesson is kept. Letters are common to every goal: their track is "shared". */
export const lessonProgressKey = (track: string, lessonId: string): string => `${track}:lesson:${lessonId}`;

/** The goal and the lesson of such a key; null for the keys of letters and words. @public */
export function parseLessonProgressKey(key: string): { track: string; lessonId: string } | null {
  const [, track, lessonId] = /^([^:]+):lesson:(.+)$/s.exec(key) ?? [];
  return track && lessonId ? { track, lessonId } : null;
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

/** What a goal is called where the language gives it another turn. */
export const trackTexts = (language: LanguageCode, track: CourseTrackId): TrackTexts | undefined =>
  TEXTS[language]?.[track];
