import type { LanguageCode } from '../../core/language';
import type { Bilingual } from '../../data/schema';

interface Presentation {
  ttsLang: string;
  languageName: Bilingual;
  nativeName: string;
  scriptName: Bilingual;
  starterMark: string;
  heroTitle: Bilingual;
  heroSubtitle: Bilingual;
  stageNames: { 0: Bilingual; 1: Bilingual; 2: Bilingual };
  routeTitle: Bilingual;
  routeSubtitle: Bilingual;
  certificateTitle: Bilingual;
  showLegacyTools: boolean;
}

const ONE_ROUTE: Bilingual = {
  zh: '一条完整主线，覆盖真实生活场景与基础表达',
  en: 'One complete route covering real-life situations and essential expressions',
};
const SEVERAL_GOALS: Bilingual = {
  zh: '语法主线相同，场景和练习按目标切换',
  en: 'The same grammar, with scenes and practice for your goal',
};
const CHOOSE_FIRST: Bilingual = {
  zh: '先选择学习目标，再开始专属路线',
  en: 'Choose your goal first, then start the route made for it',
};
/** The stages after the letters. */
const CONVERSATIONS = {
  1: { zh: '生存会话', en: 'Survival conversation' },
  2: { zh: '日常表达', en: 'Everyday expression' },
} satisfies Record<number, Bilingual>;

/** The languages that have a starter course, and how each speaks of itself. */
export const CANONICAL_PRESENTATIONS: Partial<Record<LanguageCode, Presentation>> = {
  kr: {
    ttsLang: 'ko-KR',
    languageName: { zh: '韩语', en: 'Korean' },
    nativeName: '한국어',
    scriptName: { zh: '한글', en: 'Hangul' },
    starterMark: '한',
    heroTitle: { zh: '从 40 音开始读懂韩语', en: 'Read Korean, beginning with its 40 sounds' },
    heroSubtitle: {
      zh: '沿唯一核心路线完成发音、手写、会话与表达',
      en: 'One core route through sounds, handwriting, conversation and expression',
    },
    stageNames: { 0: { zh: '한글', en: '한글 (Hangul)' }, ...CONVERSATIONS },
    routeTitle: { zh: '韩语核心入门', en: 'Korean starter course' },
    routeSubtitle: ONE_ROUTE,
    certificateTitle: { zh: '通关 · 韩语核心入门', en: 'Completed · Korean starter course' },
    showLegacyTools: false,
  },
  th: {
    ttsLang: 'th-TH',
    languageName: { zh: '泰语', en: 'Thai' },
    nativeName: 'ภาษาไทย',
    scriptName: { zh: '泰文字母与声调', en: 'Thai script and tones' },
    starterMark: 'ก',
    heroTitle: { zh: '从泰文字母开始说泰语', en: 'Start speaking Thai from the script' },
    heroSubtitle: {
      zh: '沿核心路线完成发音、会话、听辨与跟读',
      en: 'Follow the core route through pronunciation, conversation, listening, and shadowing',
    },
    stageNames: { 0: { zh: '文字与发音', en: 'Script & pronunciation' }, ...CONVERSATIONS },
    routeTitle: { zh: '泰语核心入门', en: 'Core Thai starter course' },
    routeSubtitle: ONE_ROUTE,
    certificateTitle: { zh: '通关 · 泰语核心入门', en: 'Completed · Core Thai starter course' },
    showLegacyTools: false,
  },
  en: {
    ttsLang: 'en-US',
    languageName: { zh: '英语', en: 'English' },
    nativeName: 'English',
    scriptName: { zh: '字母与基础发音', en: 'Letters and basic sounds' },
    starterMark: 'A',
    heroTitle: { zh: '从字母开始说英语', en: 'Start speaking English from its letters' },
    heroSubtitle: CHOOSE_FIRST,
    stageNames: { 0: { zh: '字母与发音', en: 'Letters and sounds' }, ...CONVERSATIONS },
    routeTitle: { zh: '英语专项路线', en: 'English by goals' },
    routeSubtitle: SEVERAL_GOALS,
    certificateTitle: { zh: '通关 · 听懂日常英语', en: 'Completed · Understand everyday English' },
    showLegacyTools: false,
  },
  ja: {
    ttsLang: 'ja-JP',
    languageName: { zh: '日语', en: 'Japanese' },
    nativeName: '日本語',
    scriptName: { zh: '五十音', en: 'Kana' },
    starterMark: 'あ',
    heroTitle: { zh: '从五十音开始说日语', en: 'Start speaking Japanese from the kana' },
    heroSubtitle: CHOOSE_FIRST,
    stageNames: { 0: { zh: '五十音', en: 'Kana' }, ...CONVERSATIONS },
    routeTitle: { zh: '日语专项路线', en: 'Japanese by goals' },
    routeSubtitle: SEVERAL_GOALS,
    certificateTitle: { zh: '通关 · 日语核心入门', en: 'Completed · Japanese starter course' },
    showLegacyTools: false,
  },
  es: {
    ttsLang: 'es-ES',
    languageName: { zh: '西班牙语', en: 'Spanish' },
    nativeName: 'Español',
    scriptName: { zh: '字母与发音', en: 'Letters and sounds' },
    starterMark: 'Ñ',
    heroTitle: { zh: '从发音开始说西班牙语', en: 'Start speaking Spanish from its sounds' },
    heroSubtitle: {
      zh: '沿核心路线完成会话、听辨与跟读',
      en: 'Follow the core route through conversation, listening and shadowing',
    },
    stageNames: { 0: { zh: '发音基础', en: 'Pronunciation basics' }, ...CONVERSATIONS },
    routeTitle: { zh: '西语核心入门', en: 'Spanish starter course' },
    routeSubtitle: {
      zh: '一条完整主线，覆盖高频场景与基础表达',
      en: 'One complete route through common situations and essential expressions',
    },
    certificateTitle: { zh: '通关 · 西语核心入门', en: 'Completed · Spanish starter course' },
    showLegacyTools: false,
  },
  yue: {
    ttsLang: 'zh-HK',
    languageName: { zh: '粤语', en: 'Cantonese' },
    nativeName: '廣東話',
    scriptName: { zh: '粤拼与六调', en: 'Jyutping and the six tones' },
    starterMark: '粵',
    heroTitle: { zh: '从粤拼开始讲广东话', en: 'Start speaking Cantonese from Jyutping' },
    heroSubtitle: {
      zh: '繁体默认、简体可切换，香港与广州用语共享进度',
      en: 'Traditional characters, or simplified ones if you like; Hong Kong and Guangzhou words share your progress',
    },
    stageNames: {
      ...CONVERSATIONS,
      0: { zh: '粤拼与声调', en: 'Jyutping and tones' },
      2: { zh: '独立表达', en: 'Speaking on your own' },
    },
    routeTitle: { zh: '粤语核心入门', en: 'Cantonese starter course' },
    routeSubtitle: {
      zh: '覆盖六调、口语粒子、生活沟通与港穗用语',
      en: 'Six tones, particles, everyday talk, and the words of Hong Kong and Guangzhou',
    },
    certificateTitle: { zh: '通关 · 粤语核心入门', en: 'Completed · Cantonese starter course' },
    showLegacyTools: false,
  },
};
