import type { ViewStyle } from 'react-native';
import { sheetPalette } from './sheetPalette';

/** Fill and border of a card in a sheet's list; the radius is the caller's. */
export const appSheetListCard = (isDark: boolean): ViewStyle => ({
  backgroundColor: isDark ? sheetPalette.cardDark : sheetPalette.cardLight,
  borderColor: isDark ? sheetPalette.lineDark : sheetPalette.lineLight,
  borderWidth: 0.6,
});
