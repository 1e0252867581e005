import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetRowDivider } from '../../../ui/sheet/AppSheetRowDivider';
import {
  AppSheetSectionHeader,
  type AppSheetSectionHeaderProps,
} from '../../../ui/sheet/AppSheetSectionHeader';

/** Rows under their header. Without a row there is nothing at all. */
export function InboxSection({ children, ...header }: AppSheetSectionHeaderProps & { children: ReactNode }) {
  const rows = Children.toArray(children);
  if (rows.length === 0) return null;
  return (
    <View style={{ gap: 6 }}>
      <AppSheetSectionHeader {...header} />
      <AppSheetCardGroup>
        {rows.flatMap((row, i) =>
          // biome-ignore lint/suspicious/noArrayIndexKey: a line has nothing but its place
          i === 0 ? [row] : [<AppSheetRowDivider key={`line ${i}`} leading={60} />, row],
        )}
      </AppSheetCardGroup>
    </View>
  );
}
