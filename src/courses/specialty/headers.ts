import type { Bilingual } from '../../data/schema';
import type { SpecialtyKind } from './kinds';

export interface SpecialtyCourseHeader {
  title: Bilingual;
  /** In the learning language. */
  koreanTitle: string;
  eyebrow: Bilingual;
  summary: Bilingual;
  outcome: Bilingual;
}

/** What each course is called and leads to. */
export const specialtyHeaders: Record<SpecialtyKind, SpecialtyCourseHeader> = {
  soundChange: {
    title: { zh: '韩语音变', en: 'Korean sound changes' },
    koreanTitle: '한국어 음운 변동',
    eyebrow: { zh: '听得出 · 读得准 · 说得顺', en: 'Hear it · Read it · Say it' },
    summary: {
      zh: '从收音七终声开始，系统掌握连音、鼻音化、流音化、紧音化、送气音、腭化与 ㄴ 添加，最后把多条规则串进真实语流。',
      en: 'Start with the seven final sounds, learn how consonants link, turn nasal, tense or breathy, then use it all in real speech.',
    },
    outcome: {
      zh: '用 50 节短课练习听辨、跟读和自己的表达',
      en: 'Fifty short lessons of listening, shadowing and speaking for yourself',
    },
  },
  honorific: {
    title: { zh: '韩语敬语', en: 'Korean honorifics' },
    koreanTitle: '한국어 높임말',
    eyebrow: { zh: '分清关系 · 选对语体 · 表达得体', en: 'Who is who · Which style · What to say' },
    summary: {
      zh: '从 해요체、합니다체 到 -(으)시-、敬语词汇与自谦表达，覆盖日常、职场、电话和服务场景，学会对谁、在何时、说到什么程度。',
      en: 'From 해요 and 합니다 to -(으)시-, honorific words and humble forms, at home, at work and on the phone.',
    },
    outcome: {
      zh: '完成后可在生活与职场中稳定切换敬语',
      en: 'You will switch politeness with ease, in daily life and at work',
    },
  },
  pitchAccent: {
    title: { zh: '日语音调', en: 'Japanese pitch accent' },
    koreanTitle: '日本語のアクセント',
    eyebrow: {
      zh: '听得出高低 · 读得准核 · 说得自然',
      en: 'Hear high and low · Find the fall · Sound natural',
    },
    summary: {
      zh: '从雨和糖、筷子和桥开始，掌握东京音调的平板、头高、中高与尾高。',
      en: 'From rain and candy, chopsticks and bridge, to the four patterns of the Tokyo accent.',
    },
    outcome: {
      zh: '完成后可听出并标出常用词的东京音调核',
      en: 'You will hear and mark where the pitch of common words falls',
    },
  },
  keigo: {
    title: { zh: '日语敬语', en: 'Japanese keigo' },
    koreanTitle: '敬語',
    eyebrow: { zh: '分清内外 · 选对敬语 · 表达得体', en: 'Inside or outside · Which form · What to say' },
    summary: {
      zh: '从 です/ます 到尊敬语、谦让语和美化语。',
      en: 'From です and ます to respectful, humble and refined words.',
    },
    outcome: {
      zh: '完成后可在生活与职场中稳定切换敬语',
      en: 'You will switch politeness with ease, in daily life and at work',
    },
  },
  conjugation: {
    title: { zh: '日语形变', en: 'Japanese word forms' },
    koreanTitle: '活用',
    eyebrow: {
      zh: '认得出词性 · 变得对形 · 用得对场合',
      en: 'Know the class · Build the form · Use it right',
    },
    summary: {
      zh: '从分清词性开始，学会动词、い形容词、な形容词和名词的常用变形，以及每个形用在什么时候。',
      en: 'Tell the word classes apart, then learn the common forms of verbs, adjectives and nouns, and when to use each.',
    },
    outcome: {
      zh: '完成后看到一个词就知道它怎么变、用在哪',
      en: 'You will see a word and know how it changes and where it is used',
    },
  },
  pronunciation: {
    title: { zh: '英语发音', en: 'English pronunciation' },
    koreanTitle: 'Pronunciation',
    eyebrow: { zh: '听得出 · 读得准 · 说得顺', en: 'Hear it · Read it · Say it' },
    summary: {
      zh: '从最小对立元音开始，掌握重音、连读与语调。',
      en: 'From vowel pairs to stress, linking and intonation.',
    },
    outcome: {
      zh: '完成后可听出并纠正高频发音问题',
      en: 'You will hear and mend the most common slips of pronunciation',
    },
  },
  collocation: {
    title: { zh: '英语搭配', en: 'English collocations' },
    koreanTitle: 'Collocations',
    eyebrow: {
      zh: '选对动词 · 带上介词 · 说得像英语',
      en: 'The right verb · Its preposition · Natural English',
    },
    summary: {
      zh: '从 make/do/take/have 到介词和礼貌组块，改掉中式英语。',
      en: 'From make, do, take and have to prepositions and polite phrases.',
    },
    outcome: {
      zh: '完成后可把常用中式英语改成自然搭配',
      en: 'You will put words together as English speakers do',
    },
  },
  tone: {
    title: { zh: '泰语声调', en: 'Thai tones' },
    koreanTitle: 'วรรณยุกต์',
    eyebrow: {
      zh: '听得出五调 · 读得准对立 · 说得不串调',
      en: 'Hear five tones · Read them right · Keep them apart',
    },
    summary: {
      zh: '从五个声调的听感开始，用最小对立把调值稳住。',
      en: 'Begin with how the five tones sound, and fix them with pairs of words.',
    },
    outcome: {
      zh: '完成后可听出并读准常用词的五个声调',
      en: 'You will hear and say the five tones of common words',
    },
  },
  polite: {
    title: { zh: '泰语礼貌', en: 'Polite Thai' },
    koreanTitle: 'คำสุภาพ',
    eyebrow: {
      zh: '选对人称 · 带上句尾 · 说得得体',
      en: 'The right “I” · The right ending · The right tone',
    },
    summary: {
      zh: '从 ครับ/ค่ะ 和人称开始，覆盖请求、餐厅、长辈和职场。',
      en: 'From ครับ and ค่ะ and words for “I” to requests, restaurants, elders and work.',
    },
    outcome: {
      zh: '完成后可在生活场景中稳定使用礼貌表达',
      en: 'You will speak politely in everyday situations',
    },
  },
  cantonesePronunciation: {
    title: { zh: '粤语发音声调', en: 'Cantonese sounds and tones' },
    koreanTitle: '粵拼與六調',
    eyebrow: { zh: '辨声母 · 稳韵尾 · 读准六调', en: 'Initials · Finals · Six tones' },
    summary: {
      zh: '按香港语言学学会粤拼方案练习声母、韵母、六调与入声，音频统一使用香港粤语。',
      en: 'Initials, finals, six tones and clipped endings in Jyutping, with Hong Kong sound.',
    },
    outcome: {
      zh: '完成后可用粤拼读出常见词，并辨认六调与入声韵尾',
      en: 'You will read common words from Jyutping and tell the six tones apart',
    },
  },
  cantoneseUsage: {
    title: { zh: '口语粒子与港穗用语', en: 'Spoken Cantonese' },
    koreanTitle: '口語助詞 · 香港 / 廣州',
    eyebrow: {
      zh: '听懂语气 · 选对用语 · 保持同一进度',
      en: 'Catch the mood · Pick the word · One progress',
    },
    summary: {
      zh: '系统练习呀、啦、喎、啫等句末粒子，并辨认香港与广州常见词形差异。',
      en: 'Final particles such as 呀, 啦, 喎 and 啫, and words that differ between Hong Kong and Guangzhou.',
    },
    outcome: {
      zh: '完成后可在同一语义与进度下切换香港或广州常见用语',
      en: 'You will say the same thing as in Hong Kong or in Guangzhou',
    },
  },
};
