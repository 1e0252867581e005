import { View } from 'react-native';
import { hairline } from '../theme/scales';
import { useSheetColors } from './sheetPalette';

export function AppSheetRowDivider({ leading = 58 }: { leading?: number }) {
  const { lineSoft } = useSheetColors();
  return (
    <View style={{ height: hairline, marginLeft: leading, marginRight: 14, backgroundColor: lineSoft }} />
  );
}
