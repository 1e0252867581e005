import type { ClassroomWord, PlanWord } from '../../core/records/word';
import { chineseContent } from '../../i18n/traditional/chineseContent';
import { planWordToClassroom } from './planWordToClassroom';

interface Said {
  word: string;
  jyutping: string;
  meaning: string;
}

const CHINESE = {
  long: ({ word, jyutping, meaning }: Said) => `粤语“${word}”读作 ${jyutping}，意思是“${meaning}”。`,
  explanation: (id: string) => `自动校验词条；繁简与港穗表面形式共享稳定 ID ${id}。`,
  focus: '真实词义语境',
};
const ENGLISH: typeof CHINESE = {
  long: ({ word, jyutping, meaning }) => `Cantonese “${word}” is read ${jyutping} and means “${meaning}”.`,
  explanation: (id) => `One entry for all ways of writing and saying this word: ${id}.`,
  focus: 'The word as it is really used',
};

/** A word of the Cantonese lexicon as a guest studies it: one sense with one sentence. */
export function toCantoneseGuestWord(plan: PlanWord): ClassroomWord {
  const { id, word, reading: jyutping = '', translation: meaning = '', wordType, contentLocale } = plan;
  const texts = contentLocale === 'en' ? ENGLISH : CHINESE;
  const say = (text: string) => chineseContent(text, contentLocale ?? 'zh-CN');
  const translationLong = say(texts.long({ word, jyutping, meaning }));
  const [sense] = planWordToClassroom(plan).classes;
  const [example] = sense?.examples ?? [];
  return {
    id,
    word,
    reading: jyutping,
    romanization: jyutping,
    contentLocale,
    cantoneseForm: plan.cantoneseForm,
    wordType,
    learningType: 'new',
    translation: meaning,
    translationLong,
    explanation: say(texts.explanation(id)),
    memoryTip: `${word} · ${jyutping} · ${meaning}`,
    inlineLookups: plan.inlineLookups,
    classes: [
      {
        id: `${id}-primary`,
        className: wordType,
        classCode: 'phrase',
        translation: meaning,
        translationLong,
        explanation: meaning,
        examples: example ? [{ ...example, difficulty: 'basic', focus: say(texts.focus) }] : [],
        grammarPatterns: [],
        confusionPoints: [],
      },
    ],
  };
}
