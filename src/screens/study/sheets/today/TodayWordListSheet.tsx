/*
 * Shows the words of a study run in a sheet and lets the learner jump to one. The run's state is
 * turned into numbered entries, which feed the subtitle, the overview card and the rows. The
 * filter lives in the sheet's content and narrows only the rows. A tap goes through the caller's
 * jump callback, and the sheet closes only when that reports success.
 */
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { haptics } from '../../../../core/device/haptics';
import type { ClassroomWord } from '../../../../core/records/word';
import type { MessageKey } from '../../../../i18n/messages';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { AppSheet } from '../../../../ui/AppSheet';
import { EmptyState } from '../../../../ui/EmptyState';
import { List } from '../../../../ui/icons';
import { AppSheetCardGroup } from '../../../../ui/sheet/AppSheetCardGroup';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import type { StudyFlowState } from '../../studyFlow';
import { todayStudyItems } from '../../todayItems';
import { TodayOverview, type WordFilter } from './TodayOverview';
import { TodayWordRow } from './TodayWordRow';
import type { TodayEntry } from './todayEntry';

interface Props {
  open: boolean;
  /**
   * An id of the run that is missing here gets no row and is not counted.
   */
  wordsById: ReadonlyMap<string, ClassroomWord>;
  state: StudyFlowState;
  /** The run cannot move right now. */
  selectionDisabled?: boolean;
  onClose(): void;
  /** Returns true if the run has jumped to the word. */
  onSelectWord(id: string, target: 'learn' | 'test'): boolean;
}

/**
 * Words without a record are dropped before the numbering, so the ordinals run from 1 without
 * gaps. If the items are 1, 2, 3 and word 2 has no record, words 1 and 3 get the ordinals 1 and 2.
 */
function entriesOf(state: StudyFlowState, wordsById: Props['wordsById']): TodayEntry[] {
  return todayStudyItems(state)
    .flatMap((item) => {
      // Returning an empty array lets flatMap drop the item and narrow the type in one step.
      const word = wordsById.get(item.id);
      return word ? { ...item, word } : [];
    })
    .map((entry, i) => ({ ...entry, ordinal: i + 1 }));
}

/** Every word of the run with its place in it; a tap goes on from there. */
export function TodayWordListSheet(props: Props) {
  const { open, wordsById, state, onClose } = props;
  const { t } = useUiLocale();
  const entries = useMemo(() => entriesOf(state, wordsById), [state, wordsById]);
  // Taken from the full list, so the subtitle does not change with the filter.
  const newCount = entries.filter(({ kind }) => kind === 'new').length;
  const review = entries.length - newCount;
  return (
    <AppSheet
      open={open}
      onClose={onClose}
      heightPercent={64}
      dismissKind="done"
      title={t('study.todayList')}
      subtitle={t('study.todayList.krSummary', { total: entries.length, new: newCount, review })}
      closeAccessibilityLabel={t('study.closeTodayList')}
    >
      <TodayWords {...props} entries={entries} />
    </AppSheet>
  );
}

/** Some words have to wait for others; the hint below the list says why. */
function hintFor({ stage }: StudyFlowState, shown: TodayEntry[]): MessageKey {
  // Only the rows on show count here, so the hint can change with the filter: one shown word
  // without a target is enough for a waiting hint. An empty list would pass this test too, but the
  // hint is rendered only beside at least one row.
  if (shown.every(({ target }) => target)) return 'study.todayList.krHint';
  return stage === 'retry' ? 'study.wordList.retryHint' : 'study.wordList.hint';
}

/** Mounted anew at each opening, which also resets the filter. */
function TodayWords({
  entries,
  state,
  selectionDisabled = false,
  onSelectWord,
  onClose,
}: Props & { entries: TodayEntry[] }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const [filter, setFilter] = useState<WordFilter>('all');
  // The ordinals are already set at this point, so a filtered row keeps its number from the full
  // list.
  const shown = entries.filter(({ kind }) => filter === 'all' || kind === filter);

  function select({ id, target }: TodayEntry): void {
    // The order matters: a word without a target never reaches the callback, and a refused jump
    // returns before the haptic and the closing. The sheet then stays open for another choice.
    if (!target || !onSelectWord(id, target)) return;
    haptics.selection();
    onClose();
  }

  return (
    <ScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
      {entries.length > 0 && <TodayOverview entries={entries} filter={filter} onFilter={setFilter} />}
      {shown.length > 0 ? (
        <>
          <AppSheetCardGroup>
            {shown.map((entry, i) => (
              <TodayWordRow
                key={entry.id}
                entry={entry}
                isFirst={i === 0}
                disabled={selectionDisabled || !entry.target}
                onPress={() => select(entry)}
              />
            ))}
          </AppSheetCardGroup>
          <Text style={[styles.hint, { color: colors.ink3 }]}>
            {t(selectionDisabled ? 'study.wordList.saving' : hintFor(state, shown))}
          </Text>
        </>
      ) : (
        <EmptyState
          icon={List}
          title={t(entries.length > 0 ? 'study.wordList.emptyFilter' : 'study.noTodayWords')}
        />
      )}
    </ScrollView>
  );
}

/**
 * The gap of 12 separates the overview, the card of rows and the hint, so none of them needs a
 * margin of its own.
 */
const styles = StyleSheet.create({
  body: { paddingHorizontal: 20, paddingTop: 6, paddingBottom: 28, gap: 12 },
  hint: { fontSize: 11.5, lineHeight: 17, textAlign: 'center' },
});
