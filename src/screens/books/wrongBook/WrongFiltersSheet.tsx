import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheet } from '../../../ui/AppSheet';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetRadioRow } from '../../../ui/sheet/AppSheetRadioRow';
import { AppSheetRowDivider } from '../../../ui/sheet/AppSheetRowDivider';
import { AppSheetSectionHeader } from '../../../ui/sheet/AppSheetSectionHeader';
import { AppSheetToggleRow } from '../../../ui/sheet/AppSheetToggleRow';
import type { WrongWordsFilter } from './useWrongWords';
import { CATEGORY_LABELS } from './wrongTexts';

interface Props {
  open: boolean;
  onClose(): void;
  filter: WrongWordsFilter;
  onChange(changes: Partial<WrongWordsFilter>): void;
}

const CATEGORIES = ['forget', 'remember', 'all'] as const;

/** Which missed words are listed; it takes effect at once. */
export function WrongFiltersSheet({ open, onClose, filter, onChange }: Props) {
  const { t } = useUiLocale();
  return (
    <AppSheet open={open} onClose={onClose} heightPercent={52} title={t('profile.wrongFilters')}>
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        <AppSheetSectionHeader title={t('profile.wb.mastery')} />
        <AppSheetCardGroup>
          {CATEGORIES.map((category, at) => (
            <Fragment key={category}>
              {at > 0 && <AppSheetRowDivider leading={14} />}
              <AppSheetRadioRow
                title={t(CATEGORY_LABELS[category])}
                selected={category === filter.category}
                onPress={() => onChange({ category })}
              />
            </Fragment>
          ))}
        </AppSheetCardGroup>
        <AppSheetCardGroup>
          <AppSheetToggleRow
            title={t('profile.highFreqFilter')}
            value={filter.highFrequency}
            onChange={(highFrequency) => onChange({ highFrequency })}
          />
          <AppSheetRowDivider leading={14} />
          <AppSheetToggleRow
            title={t('profile.wrongDue')}
            value={filter.dueOnly}
            disabled={filter.category === 'remember'}
            onChange={(dueOnly) => onChange({ dueOnly })}
          />
        </AppSheetCardGroup>
      </ScrollView>
    </AppSheet>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 24, gap: 10 },
});
