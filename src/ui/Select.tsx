import { memo, useCallback, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { haptics } from '../core/device/haptics';
import { useUiLocale } from '../i18n/uiLocale';
import { AppSheet } from './AppSheet';
import { ChevronRight } from './icons';
import { AppSheetCardGroup } from './sheet/AppSheetCardGroup';
import { AppSheetRadioRow } from './sheet/AppSheetRadioRow';
import { AppSheetRowDivider } from './sheet/AppSheetRowDivider';
import { appSheetListCard } from './sheet/appSheetListCard';
import { Tap } from './Tap';
import { Text } from './Text';
import { useAppTheme } from './theme/useAppTheme';

export interface SelectOption<Value extends string | number = string | number> {
  value: Value;
  label: string;
  /** A second line in the list. */
  sub?: string;
}

export interface SelectProps<Value extends string | number> {
  value: Value | null | undefined;
  options: readonly SelectOption<Value>[];
  onChange: (value: Value) => void;
  title?: string;
  placeholder?: string;
  width?: number;
}

/** The share of the window that shows the rows, seven at most; the rest scrolls. */
export function selectSheetPercent(options: number, windowHeight: number): number {
  const rows = 56 * Math.min(options, 7);
  return Math.round(Math.min(52, Math.max(24, ((86 + rows + 44) / windowHeight) * 100 + 3)));
}

/** A row that shows the chosen option and opens the list of all. */
export function Select<Value extends string | number>(props: SelectProps<Value>) {
  const { value, options, onChange, title, width } = props;
  const { colors, isDark } = useAppTheme();
  const { t } = useUiLocale();
  const window = useWindowDimensions();
  const [open, setOpen] = useState(false);
  const placeholder = props.placeholder ?? t('auth.select.placeholder');
  const name = title || placeholder;
  const chosen = options.find((option) => option.value === value);

  const choose = useCallback(
    (next: Value) => {
      haptics.selection();
      setOpen(false);
      if (next !== value) onChange(next);
    },
    [value, onChange],
  );

  return (
    <>
      <Tap
        label={name}
        value={chosen?.label}
        onPress={() => setOpen(true)}
        style={[styles.trigger, appSheetListCard(isDark), { width }]}
      >
        <Text numberOfLines={1} style={[styles.value, { color: chosen ? colors.ink : colors.inkFaint }]}>
          {chosen?.label ?? placeholder}
        </Text>
        <ChevronRight color={colors.inkFaint} size={15} strokeWidth={2} />
      </Tap>
      <AppSheet
        open={open}
        onClose={() => setOpen(false)}
        title={name}
        closeAccessibilityLabel={title ? t('auth.select.closeNamed', { title }) : t('auth.select.closeList')}
        heightPercent={selectSheetPercent(options.length, window.height)}
        deferContent={false}
      >
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
        >
          <AppSheetCardGroup choiceOf={name}>
            {options.map((option, at) => (
              <SelectChoiceRow
                key={option.value}
                option={option}
                selected={option.value === value}
                divided={at > 0}
                onChoose={choose}
              />
            ))}
          </AppSheetCardGroup>
        </ScrollView>
      </AppSheet>
    </>
  );
}

interface ChoiceProps<Value extends string | number> {
  option: SelectOption<Value>;
  selected: boolean;
  divided: boolean;
  onChoose: (value: Value) => void;
}

const SelectChoiceRow = memo(function SelectChoiceRow<Value extends string | number>(
  props: ChoiceProps<Value>,
) {
  const { option, selected, divided, onChoose } = props;
  return (
    <>
      {divided && <AppSheetRowDivider leading={14} />}
      <AppSheetRadioRow
        title={option.label}
        subtitle={option.sub}
        selected={selected}
        onPress={() => onChoose(option.value)}
      />
    </>
  );
}) as <Value extends string | number>(props: ChoiceProps<Value>) => React.ReactNode;

const styles = StyleSheet.create({
  trigger: {
    minHeight: 40,
    borderRadius: 14,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
  },
  value: { flexShrink: 1, fontSize: 13, fontWeight: '600' },
  list: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 28 },
});
