/*
 * Offers the levels of a Spanish section in a sheet, with the choice of all levels first. The
 * level lives in `section`, so the sheet keeps no state of its own. The levels stand in the order
 * in which the lessons first name them.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheet } from '../../../ui/AppSheet';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetRadioRow } from '../../../ui/sheet/AppSheetRadioRow';
import { AppSheetRowDivider } from '../../../ui/sheet/AppSheetRowDivider';
import { ALL_LEVELS } from './chapters';
import type { SpanishSection } from './useSpanishSection';

interface Props {
  section: SpanishSection;
  open: boolean;
  onClose(): void;
}

export function LevelSheet({ section, open, onClose }: Props) {
  const { t } = useUiLocale();
  // `levels` comes from all lessons of the section, not from those shown, so the other levels stay
  // on offer after one has been chosen.
  const { level, levels, labels, setLevel } = section;
  return (
    <AppSheet open={open} onClose={onClose} heightPercent={44} title={t('academy.chooseLevel')}>
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        <AppSheetCardGroup choiceOf={t('academy.chooseLevel')}>
          {[ALL_LEVELS, ...levels].map((choice, i) => (
            <View key={choice} testID={`spanish-level-${choice}`}>
              {i > 0 && <AppSheetRowDivider leading={14} />}
              <AppSheetRadioRow
                title={choice === ALL_LEVELS ? labels.all : choice}
                selected={choice === level}
                onPress={() => {
                  // Choosing the current level again changes no state and just closes the sheet.
                  setLevel(choice);
                  onClose();
                }}
              />
            </View>
          ))}
        </AppSheetCardGroup>
      </ScrollView>
    </AppSheet>
  );
}

const styles = StyleSheet.create({ page: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 24 } });
