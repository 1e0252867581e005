import { TickMark } from '../TickMark';
import { sheetPalette, useSheetColors } from './sheetPalette';

export function AppSheetRadioMark({ selected }: { selected: boolean }) {
  const { ring } = useSheetColors();
  return <TickMark isOn={selected} fill={sheetPalette.sage} tick={sheetPalette.cream} ring={ring} />;
}
