import type { LanguageCode } from '../../core/language';
import type { Bilingual } from '../../data/schema';

interface Presentation {
  ttsLang: string;
  languageName: Bilingual;
  starterMark: string;
  stageNames: { 0: Bilingual };
  routeTitle: Bilingual;
  routeSubtitle: Bilingual;
}

const ONE_ROUTE: Bilingual = {
  zh: '一条完整主线，覆盖真实生活场景与基础表达',
  en: 'One complete route covering real-life situations and essential expressions',
};
const SEVERAL_GOALS: Bilingual = {
  zh: '语法主线相同，场景和练习按目标切换',
  en: 'The same grammar, with scenes and practice for your goal',
};

/** The languages that have a starter course, and how each speaks of itself. */
export const CANONICAL_PRESENTATIONS: Partial<Record<LanguageCode, Presentation>> = {
  kr: {
    ttsLang: 'ko-KR',
    languageName: { zh: '韩语', en: 'Korean' },
    starterMark: '한',
    stageNames: { 0: { zh: '한글', en: '한글 (Hangul)' } },
    routeTitle: { zh: '韩语核心入门', en: 'Korean starter course' },
    routeSubtitle: ONE_ROUTE,
  },
  th: {
    ttsLang: 'th-TH',
    languageName: { zh: '泰语', en: 'Thai' },
    starterMark: 'ก',
    stageNames: { 0: { zh: '文字与发音', en: 'Script & pronunciation' } },
    routeTitle: { zh: '泰语核心入门', en: 'Core Thai starter course' },
    routeSubtitle: ONE_ROUTE,
  },
  en: {
    ttsLang: 'en-US',
    languageName: { zh: '英语', en: 'English' },
    starterMark: 'A',
    stageNames: { 0: { zh: '字母与发音', en: 'Letters and sounds' } },
    routeTitle: { zh: '英语专项路线', en: 'English by goals' },
    routeSubtitle: SEVERAL_GOALS,
  },
  ja: {
    ttsLang: 'ja-JP',
    languageName: { zh: '日语', en: 'Japanese' },
    starterMark: 'あ',
    stageNames: { 0: { zh: '五十音', en: 'Kana' } },
    routeTitle: { zh: '日语专项路线', en: 'Japanese by goals' },
    routeSubtitle: SEVERAL_GOALS,
  },
  es: {
    ttsLang: 'es-ES',
    languageName: { zh: '西班牙语', en: 'Spanish' },
    starterMark: 'Ñ',
    stageNames: { 0: { zh: '发音基础', en: 'Pronunciation basics' } },
    routeTitle: { zh: '西语核心入门', en: 'Spanish starter course' },
    routeSubtitle: {
      zh: '一条完整主线，覆盖高频场景与基础表达',
      en: 'One complete route through common situations and essential expressions',
    },
  },
  yue: {
    ttsLang: 'zh-HK',
    languageName: { zh: '粤语', en: 'Cantonese' },
    starterMark: '粵',
    stageNames: { 0: { zh: '粤拼与声调', en: 'Jyutping and tones' } },
    routeTitle: { zh: '粤语核心入门', en: 'Cantonese starter course' },
    routeSubtitle: {
      zh: '覆盖六调、口语粒子、生活沟通与港穗用语',
      en: 'Six tones, particles, everyday talk, and the words of Hong Kong and Guangzhou',
    },
  },
};
