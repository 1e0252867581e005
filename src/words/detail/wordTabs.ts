import type { WordDetail } from '../../core/records/search';
import type {
  ClassroomWord,
  ClassroomWordClass,
  Collocation,
  Derivative,
  LearningAids,
  RelatedGrammar,
} from '../../core/records/word';
import { firstThaiConsonant } from '../../lang/thai/thaiConsonants';
import { isKoreanLanguage, isThaiLanguage } from './detailDesign';
import { DETAIL_TABS, type DetailTab, type DetailTabKey, THAI_DETAIL_TABS } from './detailTabs';
import { oneSyllable, thaiTones } from './thai/thaiTones';

/** What the tabs of a word show for one of its senses. */
export interface DetailContent {
  word: ClassroomWord;
  sense?: ClassroomWordClass;
  meaning: string;
  memory: string;
  /** How many example sentences there are. */
  examples: number;
  collocations: Collocation[];
  derivatives: Derivative[];
  relatedGrammar: RelatedGrammar[];
  /** The dictionary's word, which alone knows the Thai facts. */
  detail?: WordDetail;
}

export const hasEtymology = ({ etymology }: ClassroomWordClass): boolean => {
  const { origin, loanSource, evolution, culturalNote, components } = etymology ?? {};
  return Boolean(origin || loanSource || evolution || culturalNote || components?.length);
};

function hasUsage({ usageDetails }: ClassroomWordClass): boolean {
  const {
    commonParticles,
    honorificForms: forms,
    spokenVsWritten: style,
    regionVariants,
  } = usageDetails ?? {};
  return Boolean(
    commonParticles?.length ||
      forms?.polite ||
      forms?.respectful ||
      forms?.humble ||
      style?.spoken ||
      style?.written ||
      style?.difference ||
      regionVariants?.length,
  );
}

/** Whether the memory tab has more to show than the memory text. */
function hasAids(aids: LearningAids | undefined, language: string): boolean {
  if (!aids) return false;
  const { mnemonicImage, strokeOrderNote, usageScenarios, examTips, pronunciationTips, glyphHint } = aids;
  if (isThaiLanguage(language)) {
    return Boolean(mnemonicImage || strokeOrderNote || usageScenarios?.length || examTips?.length);
  }
  const korean = isKoreanLanguage(language) && (glyphHint || mnemonicImage || usageScenarios?.length);
  return Boolean(pronunciationTips?.length || strokeOrderNote || korean);
}

/** The tabs that have something to show, in their order. */
export function shownTabs(content: DetailContent, language: string, allowed?: DetailTabKey[]): DetailTab[] {
  const { word, sense, detail } = content;
  const isThai = isThaiLanguage(language);
  const filled: Record<DetailTabKey, boolean> = {
    examples: content.examples > 0 || content.meaning.trim() !== '',
    etymology: sense !== undefined && hasEtymology(sense),
    memory: content.memory !== '' || hasAids(sense?.learningAids, language),
    derivatives: content.derivatives.length > 0,
    usage:
      (sense !== undefined && hasUsage(sense)) ||
      content.collocations.some(({ type }) => type === 'collocation'),
    grammar: Boolean(sense?.grammarPatterns.length) || content.relatedGrammar.length > 0,
    letters: firstThaiConsonant(word.word) !== null,
    tones: thaiTones(detail?.thai).length > 0 || oneSyllable(word.word, detail?.thai) !== null,
    classifiers: Boolean(detail?.thaiClassifiers?.length),
    confusion: Boolean(sense?.confusionPoints.length),
  };
  return (isThai ? THAI_DETAIL_TABS : DETAIL_TABS).filter(
    ({ key }) => filled[key] && (allowed?.includes(key) ?? true),
  );
}
