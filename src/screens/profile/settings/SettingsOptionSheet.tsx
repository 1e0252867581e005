/*
 * Lets the user pick one of several values in a sheet, drawn as a group of radio rows. The caller
 * owns the current value, the open flag and the translated texts; nothing is kept here between
 * renders. A tapped row runs choose, which reports a changed value through onSelect and then asks
 * the caller to close through onClose.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { haptics } from '../../../core/device/haptics';
import { AppSheet } from '../../../ui/AppSheet';
import type { Icon } from '../../../ui/icons';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetRadioMark } from '../../../ui/sheet/AppSheetRadioMark';
import { AppSheetRowDivider } from '../../../ui/sheet/AppSheetRowDivider';
import { tint as wash } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/**
 * Value stays a narrow string type, so onSelect gives the caller back exactly the union it put
 * into its options.
 */
export interface SettingsOption<Value extends string> {
  value: Value;
  title: string;
  subtitle?: string;
  icon: Icon;
}

export interface SettingsOptionSheetProps<Value extends string> {
  open: boolean;
  onClose: () => void;
  title: string;
  subtitle: string;
  closeLabel: string;
  /**
   * Each value must be unique in the list, because it serves as the React key of its row.
   */
  options: SettingsOption<Value>[];
  /**
   * Compared strictly with the value of each option; if none matches, no row is marked.
   */
  value: Value;
  tint: string;
  heightPercent: number;
  disabled?: boolean;
  onSelect: (value: Value) => void;
}

/** One setting with all its values; a tap takes effect at once and closes the sheet. */
export function SettingsOptionSheet<Value extends string>(props: SettingsOptionSheetProps<Value>) {
  const { open, onClose, title, subtitle, closeLabel, options, value, tint, heightPercent, disabled } = props;

  // Tapping the value already in force still gives the haptic tick and closes the sheet, but
  // onSelect is skipped. With 'light' in force, a tap on 'light' only closes, while a tap on
  // 'dark' calls onSelect('dark') first and onClose second.
  function choose(next: Value): void {
    haptics.selection();
    if (next !== value) props.onSelect(next);
    onClose();
  }

  return (
    <AppSheet
      open={open}
      onClose={onClose}
      title={title}
      subtitle={subtitle}
      closeAccessibilityLabel={closeLabel}
      heightPercent={heightPercent}
      deferContent={false}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        <AppSheetCardGroup choiceOf={title}>
          {options.map((option, i) => (
            <Fragment key={option.value}>
              {i > 0 && <AppSheetRowDivider leading={58} />}
              <SettingsOptionRow
                option={option}
                selected={option.value === value}
                tint={tint}
                disabled={disabled}
                onPress={() => choose(option.value)}
              />
            </Fragment>
          ))}
        </AppSheetCardGroup>
      </ScrollView>
    </AppSheet>
  );
}

interface RowProps {
  /**
   * Plain string is enough here: the row never hands the value back, since onPress already carries
   * it in its closure.
   */
  option: SettingsOption<string>;
  selected: boolean;
  tint: string;
  disabled?: boolean;
  onPress: () => void;
}

function SettingsOptionRow({ option, selected, tint, disabled, onPress }: RowProps) {
  // The icon needs a capitalised name, because JSX takes a lowercase tag for a built-in element
  // and not for a component.
  const { title, subtitle, icon: OptionIcon } = option;
  const { colors } = useAppTheme();
  // The spoken label joins title and subtitle; filter(Boolean) drops an absent subtitle, so no
  // stray space is left at the end.
  return (
    <Tap
      role="radio"
      on={selected}
      label={[title, subtitle].filter(Boolean).join(' ')}
      disabled={disabled}
      onPress={onPress}
      style={styles.row}
      pressedStyle={styles.pressed}
    >
      <View style={[styles.tile, { backgroundColor: wash(tint, '26') }]}>
        <OptionIcon size={15} strokeWidth={2.3} color={tint} />
      </View>
      <View style={styles.copy}>
        <Text style={[styles.title, { color: colors.ink }]}>{title}</Text>
        {subtitle && <Text style={[styles.subtitle, { color: colors.ink3 }]}>{subtitle}</Text>}
      </View>
      <AppSheetRadioMark selected={selected} />
    </Tap>
  );
}

/**
 * In copy, flex 1 with minWidth 0 lets long texts wrap within the row instead of pushing the radio
 * mark out of it.
 */
const styles = StyleSheet.create({
  body: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 20 },
  row: { minHeight: 56, paddingHorizontal: 14, flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: 0.72 },
  tile: { width: 32, height: 32, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  copy: { flex: 1, minWidth: 0, gap: 1 },
  title: { fontSize: 13, lineHeight: 18, fontWeight: '700' },
  subtitle: { fontSize: 11, lineHeight: 15 },
});
