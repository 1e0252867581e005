import { useLearningLanguage } from '../../../core/learningLanguage';
import type { ClassroomWordClass, LearningAids } from '../../../core/records/word';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Sparkles } from '../../../ui/icons';
import { isKoreanLanguage, isThaiLanguage, splitGlyphHint } from '../detailDesign';
import { EmptyDetail } from '../kit';
import { KoreanChipFlow } from '../pieces/KoreanChipFlow';
import { KoreanGlyphCard } from '../pieces/KoreanGlyphCard';
import { MergedGroup } from '../pieces/MergedGroup';
import { AidsSection } from './AidsSection';
import { KoreanAidsSection } from './KoreanAidsSection';
import { TextGroup } from './TextGroup';
import { ThaiMemorySection } from './ThaiMemorySection';
import { usageScenes } from './usageScenes';

interface Props {
  word: string;
  sense?: ClassroomWordClass;
  /** What the word is remembered by. */
  memory: string;
}

/** Whatever helps to keep the word in mind; each language has help of its own. */
export function MemorySection({ word, sense, memory }: Props) {
  const { t } = useUiLocale();
  const language = useLearningLanguage();
  const aids = sense?.learningAids;
  if (isThaiLanguage(language)) return <ThaiMemorySection aids={aids} memory={memory} />;

  const hasAids = Boolean(aids?.pronunciationTips?.length || aids?.strokeOrderNote);
  if (isKoreanLanguage(language)) {
    return <KoreanMemory word={word} aids={aids} hasAids={hasAids} memory={memory} />;
  }
  if (!memory && !hasAids) return <EmptyDetail icon={Sparkles} text={t('study.emptyMemory')} />;
  return (
    <>
      {memory ? <TextGroup label={hasAids ? t('study.memory') : undefined} text={memory} /> : null}
      <AidsSection aids={aids} />
    </>
  );
}

interface KoreanProps {
  word: string;
  aids?: LearningAids;
  hasAids: boolean;
  memory: string;
}

function KoreanMemory({ word, aids, hasAids, memory }: KoreanProps) {
  const { t } = useUiLocale();
  const hint = splitGlyphHint(aids?.glyphHint);
  const scenes = usageScenes(aids);
  const image = aids?.mnemonicImage;
  if (!hint && !memory && !image && scenes.length === 0 && !hasAids) {
    return <EmptyDetail icon={Sparkles} text={t('study.emptyMemory')} />;
  }
  return (
    <>
      {(hint || memory) && <KoreanGlyphCard hint={hint} memory={memory} />}
      {hint && memory ? <TextGroup label={t('words.memoryMethod')} text={memory} /> : null}
      {image ? <TextGroup label={t('study.association')} text={image} /> : null}
      {scenes.length > 0 && (
        <MergedGroup label={t('study.usageScenes')}>
          <KoreanChipFlow items={scenes} />
        </MergedGroup>
      )}
      <KoreanAidsSection word={word} aids={aids} />
    </>
  );
}
