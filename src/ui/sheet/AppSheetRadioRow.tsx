import type { ReactNode } from 'react';
import { Tap } from '../Tap';
import { Text } from '../Text';
import { AppSheetRadioMark } from './AppSheetRadioMark';
import { RowText, rowStyles } from './SheetRow';
import { sheetPalette } from './sheetPalette';

export interface AppSheetRadioRowProps {
  title: string;
  subtitle?: string;
  tag?: string;
  selected: boolean;
  onPress: () => void;
  icon?: ReactNode;
}

export function AppSheetRadioRow({ title, subtitle, tag, selected, onPress, icon }: AppSheetRadioRowProps) {
  return (
    <Tap
      role="radio"
      label={title}
      on={selected}
      onPress={onPress}
      style={[rowStyles.row, { paddingVertical: 10 }]}
    >
      {icon}
      <RowText title={title} subtitle={subtitle} lines={3} />
      {tag ? (
        <Text style={{ fontSize: 10, fontWeight: '700', color: sheetPalette.sageDeep }}>{tag}</Text>
      ) : null}
      <AppSheetRadioMark selected={selected} />
    </Tap>
  );
}
