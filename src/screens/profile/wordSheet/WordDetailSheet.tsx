import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { NotebookEntry } from '../../../core/records/notebook';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useWordAIContent } from '../../../learning/forms/useWordAIContent';
import { useWordDetail } from '../../../learning/forms/useWordDetail';
import { AppSheet } from '../../../ui/AppSheet';
import { ErrorState } from '../../../ui/ErrorState';
import { PenLine } from '../../../ui/icons';
import { Loading } from '../../../ui/Loading';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useEntriesOfWord } from '../notebook/useNotebook';
import { DetailBlock } from './DetailBlock';
import { line } from './detailLines';
import { EmptyHint } from './EmptyHint';
import { EntryContentDetail } from './EntryContentDetail';
import { SectionTabs } from './SectionTabs';
import { wordSections } from './wordSections';

interface Props {
  entry: NotebookEntry | null;
  open: boolean;
  onClose(): void;
}

/** What a notebook entry holds: a word with everything that is known about it, or the piece that was saved. */
export function WordDetailSheet({ entry, open, onClose }: Props) {
  const { t } = useUiLocale();
  if (!entry) return null;
  const { word = '', reading, translation } = entry.wordInfo ?? {};
  return (
    <AppSheet
      open={open}
      onClose={onClose}
      title={word}
      subtitle={[reading, translation].filter(Boolean).join(' · ') || undefined}
      closeAccessibilityLabel={t('profile.closeSavedDetail')}
      heightPercent={72}
    >
      {entry.contentType === 'word' ? (
        <WordContent key={entry.wordId} wordId={entry.wordId} />
      ) : (
        <SavedContent entry={entry} />
      )}
    </AppSheet>
  );
}

function SavedContent({ entry }: { entry: NotebookEntry }) {
  return (
    <ScrollView contentContainerStyle={styles.body}>
      <EntryContentDetail entry={entry} />
      {entry.userNote ? <DetailBlock sign={PenLine} lines={line('body', entry.userNote)} /> : null}
    </ScrollView>
  );
}

function WordContent({ wordId }: { wordId?: string }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const word = useWordDetail(wordId);
  const { data: notes } = useWordAIContent(wordId);
  const { data: entries } = useEntriesOfWord(wordId);
  const [tab, setTab] = useState('overview');
  const sections = useMemo(
    () => wordSections({ detail: word.data, notes, entries }, t),
    [word.data, notes, entries, t],
  );
  const section = sections.find(({ key }) => key === tab) ?? sections[0];
  return (
    <>
      <View style={[styles.tabs, { borderBottomColor: colors.line }]}>
        <SectionTabs sections={sections} active={section?.key} onSelect={setTab} />
      </View>
      <ScrollView contentContainerStyle={styles.body}>
        {word.isLoading ? (
          <Loading label={t('common.loading')} />
        ) : word.isError && !word.data ? (
          <ErrorState onRetry={() => void word.refetch()} />
        ) : section && section.blocks.length > 0 ? (
          section.blocks.map((block, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the blocks of a section never change places
            <DetailBlock key={`${section.key} ${place}`} {...block} />
          ))
        ) : (
          <EmptyHint />
        )}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingBottom: 10, borderBottomWidth: StyleSheet.hairlineWidth },
  body: { padding: 20, paddingTop: 12, gap: 8 },
});
