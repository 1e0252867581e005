import type { CantoneseContentPreference } from '../core/cantonesePreference';
import type { ClassroomWord, PlanWord } from '../core/records/word';
import type { WordEntry } from '../data/wordFile';

interface Spoken {
  word: string;
  jyutping: string;
  meaning: string;
}

const CHINESE = {
  long: ({ word, jyutping, meaning }: Spoken) => `粤语“${word}”读作 ${jyutping}，意思是“${meaning}”。`,
  explanation: (id: string) => `自动校验词条；繁简与港穗表面形式共享稳定 ID ${id}。`,
  focus: '真实词义语境',
};
const ENGLISH: typeof CHINESE = {
  long: ({ word, jyutping, meaning }) => `Cantonese “${word}” is read ${jyutping} and means “${meaning}”.`,
  explanation: (id) => `One entry for all ways of writing and saying this word: ${id}.`,
  focus: 'The word as it is really used',
};

/** An entry as the learner wants it: Hong Kong's or Guangzhou's form, in either script. */
export function toCantoneseWord(
  entry: WordEntry,
  plan: PlanWord,
  { script, dialect }: CantoneseContentPreference,
): ClassroomWord {
  const guangzhou = dialect === 'gz' ? entry.cantonese?.gz : undefined;
  const hongKong = { hant: entry.word, hans: entry.cantonese?.hans ?? entry.word, jyutping: entry.reading };
  const form = guangzhou ?? hongKong;
  const example = entry.senses[0]?.examples[0];
  const sentences = (dialect === 'gz' && example?.cantonese?.gz) || {
    hant: example?.text ?? '',
    hans: example?.cantonese?.hans ?? example?.text ?? '',
  };

  const { jyutping } = form;
  const word = form[script];
  const meaning = plan.translation ?? '';
  const texts = plan.contentLocale === 'en' ? ENGLISH : CHINESE;
  const translationLong = texts.long({ word, jyutping, meaning });
  const { translationCn, translationEn } = plan.classes?.[0]?.examples?.[0] ?? {};
  return {
    id: entry.id,
    word,
    reading: jyutping,
    romanization: jyutping,
    contentLocale: plan.contentLocale,
    wordType: plan.wordType,
    learningType: 'new',
    translation: meaning,
    translationLong,
    explanation: texts.explanation(entry.id),
    memoryTip: `${word} · ${jyutping} · ${meaning}`,
    inlineLookups: plan.inlineLookups,
    classes: [
      {
        id: `${entry.id}-primary`,
        className: plan.wordType,
        classCode: 'phrase',
        translation: meaning,
        translationLong,
        explanation: meaning,
        examples: [
          {
            jp: sentences[script],
            cn: translationCn ?? translationEn,
            difficulty: 'basic',
            focus: texts.focus,
          },
        ],
        grammarPatterns: [],
        confusionPoints: [],
      },
    ],
  };
}
