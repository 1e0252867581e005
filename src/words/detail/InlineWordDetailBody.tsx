import { memo, type ReactNode, useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../core/learningLanguage';
import type { ClassroomWord } from '../../core/records/word';
import { useUiLocale } from '../../i18n/uiLocale';
import { BottomFade } from '../../ui/BottomFade';
import { ErrorState } from '../../ui/ErrorState';
import { useStudyDesign } from '../../ui/theme/useStudyDesign';
import { useLookupScope } from '../lookup/lookupContexts';
import { ActiveSection } from './ActiveSection';
import { DetailContentSkeleton, DetailTabsSkeleton } from './DetailSkeletons';
import { type DetailExample, type ExampleAnalysis, ExampleAnalysisContext } from './detailContexts';
import { isThaiLanguage } from './detailDesign';
import type { DetailTabKey } from './detailTabs';
import { ExampleAnalysisCard } from './examples/ExampleAnalysisCard';
import { KoreanDetailTabBar } from './pieces/KoreanDetailTabBar';
import { KoreanMeaningHeader } from './pieces/KoreanMeaningHeader';
import { SenseSelector } from './SenseSelector';
import { SpanishFactsRow } from './SpanishFactsRow';
import { useDetailContent } from './useDetailContent';
import { type DetailContent, shownTabs } from './wordTabs';

interface Props {
  word: ClassroomWord;
  headerLeading?: ReactNode;
  tabs?: DetailTabKey[];
  examplesFooter?: ReactNode;
  detailLoading: boolean;
  detailFailed: boolean;
  onRetryDetail: () => void;
}

/** Which sense, tab and analysis are open. For a built-in word, the dictionary's answer does not change this. */
export const InlineWordDetailBody = memo(function InlineWordDetailBody({
  word,
  headerLeading,
  tabs: allowed,
  examplesFooter,
  ...load
}: Props) {
  const { t } = useUiLocale();
  const { elevated } = useStudyDesign();
  const language = useLearningLanguage();
  const [chosenSense, setSense] = useState({ wordId: word.id, index: 0 });
  const selected = chosenSense.wordId === word.id ? chosenSense.index : 0;
  const [wanted, setTab] = useState<DetailTabKey>('examples');
  const { content, examples, isLoading: notesAreLoading } = useDetailContent(word, selected);
  const isLoading = load.detailLoading || notesAreLoading;
  const tabs = shownTabs(content, language, allowed);
  const active = (tabs.find(({ key }) => key === wanted) ?? tabs[0])?.key ?? 'examples';
  // Ends the choice when the word has no such tab, but not while it is loading.
  if (!isLoading && active !== wanted) setTab(active);
  const page = `${word.id}:${selected}:${active}`;
  const { analysis, open, close } = useExampleAnalysis(page);

  return (
    <View style={[styles.detail, { backgroundColor: elevated }]}>
      <SenseSelector
        word={word}
        selected={selected}
        onSelect={(index) => {
          setSense({ wordId: word.id, index });
          close();
        }}
        leading={headerLeading}
      />
      <SpanishFactsRow word={word} />
      <View style={styles.area}>
        <ScrollView
          key={page}
          // In a low window the page around it scrolls, too.
          nestedScrollEnabled
          contentContainerStyle={styles.page}
          showsVerticalScrollIndicator={false}
        >
          <ExampleAnalysisContext value={analysis}>
            {isLoading && <DetailContentSkeleton />}
            {!isLoading && active === 'examples' && <MeaningHeader content={content} />}
            {load.detailFailed && <ErrorState onRetry={load.onRetryDetail} />}
            {!isLoading && <ActiveSection active={active} content={content} examples={examples} />}
            {!isLoading && active === 'examples' && examplesFooter}
          </ExampleAnalysisContext>
        </ScrollView>
        <BottomFade color={elevated} height={24} />
      </View>
      <View style={styles.tabs}>
        {isLoading ? (
          <DetailTabsSkeleton />
        ) : (
          <KoreanDetailTabBar
            tabs={tabs.map(({ key, labelKey }) => ({ key, label: t(labelKey) }))}
            active={active}
            onSelect={(key) => {
              setTab(key);
              close();
            }}
          />
        )}
      </View>
      {open && <ExampleAnalysisCard example={open} onClose={close} />}
    </View>
  );
});

/** At most one example is explained at a time, and never beside an open lookup card. `close` ends either. */
function useExampleAnalysis(page: string) {
  const scope = useLookupScope();
  const dismissLookup = scope?.dismiss;
  const selectedToken = scope?.selectedToken ?? null;
  const [open, setOpen] = useState<{ page: string; key: string; example: DetailExample } | null>(null);
  useEffect(() => {
    if (selectedToken !== null) setOpen(null);
  }, [selectedToken]);

  const current = open?.page === page ? open : null;
  const activeKey = current?.key ?? null;
  const analysis = useMemo<ExampleAnalysis>(
    () => ({
      activeKey,
      toggle(key, example) {
        setOpen(key === activeKey ? null : { page, key, example });
        dismissLookup?.();
      },
    }),
    [activeKey, page, dismissLookup],
  );
  const close = () => {
    setOpen(null);
    dismissLookup?.();
  };
  return { analysis, open: current?.example, close };
}

function MeaningHeader({ content: { sense, meaning, collocations } }: { content: DetailContent }) {
  const { t, locale } = useUiLocale();
  const isThai = isThaiLanguage(useLearningLanguage());
  const confusion = isThai ? sense?.confusionPoints[0] : undefined;
  const short = sense?.translation.trim();
  const colon = locale === 'en' ? ': ' : '：';
  return (
    <KoreanMeaningHeader
      meaning={short || meaning}
      note={short && short !== meaning ? meaning : undefined}
      examLevel={sense?.learningAids?.examLevel}
      collocations={collocations.filter(({ type }) => type === 'collocation').slice(0, 4)}
      warning={
        confusion?.difference
          ? {
              label: t('study.thai.confusable'),
              text: `${confusion.confusedWith}${colon}${confusion.difference}`,
            }
          : undefined
      }
    />
  );
}

const styles = StyleSheet.create({
  detail: { flex: 1, minHeight: 0 },
  area: { flex: 1, minHeight: 0 },
  page: { paddingHorizontal: 14, paddingTop: 12, paddingBottom: 26, gap: 16 },
  tabs: { paddingHorizontal: 12, paddingTop: 2, paddingBottom: 12 },
});
