import { use } from 'react';
import type { ClassroomExample } from '../../core/records/word';
import { useUiLocale } from '../../i18n/uiLocale';
import { GitBranch, Network } from '../../ui/icons';
import { OriginSentenceContext, ThaiDetailContext } from './detailContexts';
import type { DetailTabKey } from './detailTabs';
import { EtymologySection } from './etymology/EtymologySection';
import { KoreanDerivativesSection } from './etymology/KoreanDerivativesSection';
import { isSameSentence } from './exampleSentences';
import { ConfusionSection } from './examples/ConfusionSection';
import { MoreExamples } from './examples/MoreExamples';
import { GrammarSection } from './grammar/GrammarSection';
import { EmptyDetail } from './kit';
import { MemorySection } from './memory/MemorySection';
import { MergedGroup } from './pieces/MergedGroup';
import { ThaiParticleGrid } from './thai/ThaiParticleGrid';
import { ThaiSection } from './thai/ThaiSection';
import { KoreanUsageSection } from './usage/KoreanUsageSection';
import type { DetailContent } from './wordTabs';

interface Props {
  active: DetailTabKey;
  content: DetailContent;
  examples: ClassroomExample[];
}

/** What the chosen tab shows for the chosen sense. */
export function ActiveSection({ active, content, examples }: Props) {
  const { t } = useUiLocale();
  const origin = use(OriginSentenceContext);
  const isThai = use(ThaiDetailContext) !== null;
  // The learner may come from a sentence that is not among the word's examples.
  const leadsWithOrigin = origin !== null && isSameSentence(examples[0]?.jp ?? '', origin);
  const { word, sense, memory, collocations, derivatives, relatedGrammar } = content;

  switch (active) {
    case 'examples':
      return (
        examples.length > 0 && (
          <MergedGroup
            label={t('study.examples')}
            hint={t(leadsWithOrigin ? 'study.withOriginSentence' : 'study.tapLookupSlowHint')}
          >
            <MoreExamples examples={examples} />
          </MergedGroup>
        )
      );
    case 'letters':
    case 'tones':
    case 'classifiers':
      return <ThaiSection tab={active} word={word} sense={sense} />;
    case 'usage':
      return (
        <KoreanUsageSection
          word={word.word}
          sense={sense}
          collocations={collocations.filter(({ type }) => type === 'collocation').slice(0, 3)}
          footer={isThai && <ThaiParticleGrid />}
        />
      );
    case 'grammar':
      return <GrammarSection sense={sense} items={relatedGrammar} />;
    case 'confusion':
      return sense?.confusionPoints.length ? (
        <ConfusionSection items={sense.confusionPoints} />
      ) : (
        <EmptyDetail icon={Network} text={t('study.emptyConfusion')} />
      );
    case 'memory':
      return <MemorySection word={word.word} sense={sense} memory={memory} />;
    case 'derivatives':
      return derivatives.length > 0 ? (
        <KoreanDerivativesSection word={word.word} items={derivatives} />
      ) : (
        <EmptyDetail icon={GitBranch} text={t('study.emptyDerivatives')} />
      );
    case 'etymology':
      return <EtymologySection word={word.word} sense={sense} />;
  }
}
