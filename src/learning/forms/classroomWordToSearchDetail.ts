import type { WordDetail, WordDetailClass } from '../../core/records/search';
import type { ClassroomWord, ClassroomWordClass } from '../../core/records/word';

/** A built-in word in the form of the dictionary's, so that one page shows both. */
export function classroomWordToSearchDetail(word: ClassroomWord): WordDetail {
  const now = new Date().toISOString();
  const { reading = '', romanization = '' } = word;

  const toClass = (sense: ClassroomWordClass, i: number): WordDetailClass => {
    const { className = '', classCode = '', explanation = '' } = sense;
    const id = sense.id ?? `${word.id}-class-${i}`;
    return {
      id,
      classInfo: {
        id,
        classCode,
        classNameJp: className,
        classNameCn: className,
        classNameEn: className,
        classAbbr: className,
        description: explanation,
      },
      explanation,
      translation: sense.translation,
      translationLong: sense.translationLong,
      grammarPatterns: sense.grammarPatterns,
      confusionPoints: sense.confusionPoints,
      llmEtymology: sense.etymology,
      llmSemanticNetwork: sense.semanticNetwork,
      llmUsageDetails: sense.usageDetails,
      llmLearningAids: sense.learningAids,
      examples: sense.examples.map(
        ({ jp, cn = '', difficulty, focus, grammarSteps, pronunciation, analysisStatus }, j) => ({
          id: `${word.id}-ex-${j + 1}`,
          sentence: jp,
          translationCn: cn,
          createdAt: now,
          updatedAt: now,
          exampleMeta: { difficulty, focus, grammarSteps, pronunciation, analysisStatus },
        }),
      ),
    };
  };

  return {
    id: word.id,
    word: word.word,
    reading,
    phonetic: reading,
    kanaReading: reading,
    romanization,
    romajiReading: romanization,
    memoryTip: word.memoryTip ?? '',
    title: word.word,
    languageCode: '',
    contentLocale: word.contentLocale,
    createdAt: now,
    updatedAt: now,
    classes: word.classes.map(toClass),
    books: [],
    llmContext: word.llmContext,
    llmCollocations: word.llmCollocations,
    llmDerivatives: word.llmDerivatives,
    llmRelatedGrammar: word.llmRelatedGrammar,
  };
}
