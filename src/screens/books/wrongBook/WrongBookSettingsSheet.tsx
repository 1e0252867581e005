import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { WordPracticeSource } from '../../../core/records/study';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheet } from '../../../ui/AppSheet';
import { ErrorState } from '../../../ui/ErrorState';
import { Loading } from '../../../ui/Loading';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetFooter } from '../../../ui/sheet/AppSheetFooter';
import { AppSheetRowDivider } from '../../../ui/sheet/AppSheetRowDivider';
import { AppSheetSectionHeader } from '../../../ui/sheet/AppSheetSectionHeader';
import { AppSheetSegment } from '../../../ui/sheet/AppSheetSegment';
import { AppSheetToggleRow } from '../../../ui/sheet/AppSheetToggleRow';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { PresetButtons } from './PresetButtons';
import { useWrongMatches } from './useWrongMatches';
import { WrongMatchCard } from './WrongMatchCard';
import { isSameFilter } from './wrongPresets';

export interface WrongBookSettingsSheetProps {
  open: boolean;
  /** What is saved now. */
  source?: WordPracticeSource;
  loading: boolean;
  loadError: boolean;
  onRetry(): void;
  saving: boolean;
  saveError: boolean;
  onClose(): void;
  onSave(settings: WordPracticeSource): void;
}

/** Which of the wrong answers are practised, and how many at a time. The caller saves it. */
export function WrongBookSettingsSheet(props: WrongBookSettingsSheetProps) {
  const { t } = useUiLocale();
  return (
    <AppSheet
      open={props.open}
      onClose={() => !props.saving && props.onClose()}
      minHeightPercent={64}
      maxHeightPercent={94}
      title={t('study.wrongSettings')}
      subtitle={t('study.wrongSettingsHint')}
      closeAccessibilityLabel={t('common.close')}
    >
      <LoadedSettings {...props} />
    </AppSheet>
  );
}

/** Edits the settings as they were first loaded, until the sheet closes; later answers do not change the form. */
function LoadedSettings(props: WrongBookSettingsSheetProps) {
  const { t } = useUiLocale();
  const { source, loading, loadError } = props;
  const [first, setFirst] = useState<WordPracticeSource>();
  if (!first && source && !loading && !loadError) setFirst(source);
  if (first) return <SettingsForm {...props} first={first} />;
  return (
    <View style={styles.body}>
      {loadError ? (
        <ErrorState message={t('study.wrongLoadFailed')} onRetry={props.onRetry} />
      ) : (
        <Loading label={t('study.syncingBooks')} />
      )}
    </View>
  );
}

const MASTERIES = ['pending', 'mastered', 'all'] as const;
const RATINGS = ['all', 'forgot', 'hard'] as const;
const ROUND_SIZES = [10, 20, 50];

function SettingsForm({
  first,
  source = first,
  saving,
  saveError,
  onSave,
}: WrongBookSettingsSheetProps & { first: WordPracticeSource }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const [draft, setDraft] = useState(first);
  const change = (changes: Partial<WordPracticeSource>) => setDraft({ ...draft, ...changes });
  const matches = useWrongMatches(draft.languageCode, draft);
  const isChanged = !isSameFilter(draft, source) || draft.roundSize !== source.roundSize;
  const isMastered = draft.mastery === 'mastered';

  return (
    <View style={styles.fill}>
      <ScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
        <WrongMatchCard matches={matches} roundSize={draft.roundSize} />
        <View style={styles.section}>
          <AppSheetSectionHeader title={t('study.wrongQuickPick')} />
          <PresetButtons
            languageCode={source.languageCode}
            filter={draft}
            disabled={saving}
            onChange={change}
          />
        </View>
        <AppSheetCardGroup>
          <AppSheetSegment
            title={t('study.wrongMastery')}
            options={MASTERIES.map((value) => ({ value, label: t(`study.wrongMastery.${value}`) }))}
            value={draft.mastery}
            disabled={saving}
            // Mastered words are never due.
            onChange={(mastery) => change(mastery === 'mastered' ? { mastery, dueOnly: false } : { mastery })}
          />
          <AppSheetRowDivider leading={14} />
          <AppSheetSegment
            title={t('study.wrongLastRating')}
            options={RATINGS.map((value) => ({ value, label: t(`study.wrongRating.${value}`) }))}
            value={draft.lastRating}
            disabled={saving}
            onChange={(lastRating) => change({ lastRating })}
          />
          <AppSheetRowDivider leading={14} />
          <AppSheetToggleRow
            title={t('study.wrongDueOnly')}
            subtitle={t(isMastered ? 'study.wrongDueUnavailable' : 'study.wrongDueHint')}
            value={draft.dueOnly}
            disabled={saving || isMastered}
            onChange={(dueOnly) => change({ dueOnly })}
          />
          <AppSheetRowDivider leading={14} />
          <AppSheetSegment
            title={t('study.wrongRoundSize')}
            options={ROUND_SIZES.map((value) => ({
              value,
              label: t('study.wrongWordCount', { count: value }),
            }))}
            value={draft.roundSize}
            disabled={saving}
            onChange={(roundSize) => change({ roundSize })}
          />
        </AppSheetCardGroup>
        <Text style={[styles.note, { color: colors.ink3 }]}>{t('study.wrongRoundHint')}</Text>
      </ScrollView>
      {saveError && (
        <Text live="alert" style={[styles.error, { color: colors.red }]}>
          {t('study.wrongSaveFailed')}
        </Text>
      )}
      <AppSheetFooter
        title={t(
          saving ? 'study.wrongSaving' : isChanged ? 'study.wrongSaveSettings' : 'study.wrongUnchanged',
        )}
        enabled={isChanged}
        busy={saving}
        onPress={() => onSave(draft)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minHeight: 0 },
  body: { paddingHorizontal: 20, paddingTop: 6, paddingBottom: 22, gap: 14 },
  section: { gap: 8 },
  note: { fontSize: 11.5, lineHeight: 17, textAlign: 'center' },
  error: { fontSize: 12, lineHeight: 18, textAlign: 'center', paddingHorizontal: 20, paddingBottom: 8 },
});
