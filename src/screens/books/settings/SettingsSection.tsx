import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetRowDivider } from '../../../ui/sheet/AppSheetRowDivider';
import { AppSheetSectionHeader } from '../../../ui/sheet/AppSheetSectionHeader';

/** A header above a card of rows. */
export function SettingsSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <AppSheetSectionHeader title={title} />
      <AppSheetCardGroup>
        {Children.toArray(children).map((row, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows of a section stay where they are
          <View key={i}>
            {i > 0 && <AppSheetRowDivider leading={14} />}
            {row}
          </View>
        ))}
      </AppSheetCardGroup>
    </View>
  );
}
