import { use } from 'react';
import type { ClassroomWord, ClassroomWordClass } from '../../../core/records/word';
import { ThaiDetailContext } from '../detailContexts';
import { readTip } from '../memory/AidsSection';
import { ThaiClassifierSection } from './ThaiClassifierSection';
import { ThaiLettersSection } from './ThaiLettersSection';
import { ThaiTonesSection } from './ThaiTonesSection';

interface Props {
  tab: 'letters' | 'tones' | 'classifiers';
  word: ClassroomWord;
  sense?: ClassroomWordClass;
}

/** The tabs that only a Thai word has. */
export function ThaiSection({ tab, word, sense }: Props) {
  const detail = use(ThaiDetailContext)?.detail;
  const thai = detail?.thai;
  if (tab === 'letters') return <ThaiLettersSection word={word.word} thai={thai} />;
  if (tab === 'tones') {
    const tips = (sense?.learningAids?.pronunciationTips ?? []).map((tip) => readTip(tip).tip ?? '');
    return <ThaiTonesSection word={word.word} thai={thai} pronunciationTips={tips} />;
  }
  return (
    <ThaiClassifierSection
      word={word.word}
      romanization={thai?.romanization || word.romanization}
      meaning={sense?.translation || word.translation}
      classifiers={detail?.thaiClassifiers ?? []}
    />
  );
}
