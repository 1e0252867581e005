/*
 * Gives sheets a fixed set of colours and a hook that picks those of the current mode. The flat
 * palette keeps light and dark values side by side, for code that chooses by a flag of its own.
 * Two tables built from it name the same roles for both modes, and the hook returns one of them
 * whole.
 */
import { useAppTheme } from '../theme/useAppTheme';

/** The warm paper of the sheets with its sage; it does not follow the wallpaper. */
export const sheetPalette = {
  paperLight: '#FCFBF8',
  paperDark: '#181614',
  cardLight: '#FFFFFF',
  cardDark: '#22201D',
  nestedLight: '#F5F4F0',
  nestedDark: '#2A2723',
  trackOffLight: '#E2DFD8',
  trackOffDark: '#3A352E',
  lineLight: '#ECE9E2',
  lineDark: '#3D3830',
  lineSoftLight: '#F0EDE6',
  lineSoftDark: '#3A352E',
  inkLight: '#1D1A15',
  inkDark: '#F3EEE4',
  inkSecondaryLight: '#443F36',
  inkSecondaryDark: '#CFC6B6',
  ringLight: '#D9D5CC',
  ringDark: '#5C564C',
  cream: '#FFF9F5',
  disabled: '#C7C2B6',
  sage: '#708780',
  sageDeep: '#4E655E',
  sageSoft: '#E8EFED',
  sageSoftDark: '#24302C',
  amber: '#BC8A2F',
} as const;

const p = sheetPalette;

const light = {
  paper: p.paperLight,
  card: p.cardLight,
  nested: p.nestedLight,
  trackOff: p.trackOffLight,
  line: p.lineLight,
  lineSoft: p.lineSoftLight,
  ring: p.ringLight,
  chip: p.inkLight,
  onChip: p.cream,
  chipInk: p.inkSecondaryLight,
  sageFill: p.sageSoft,
  sageInk: p.sageDeep,
  amberInk: '#7A5A1F',
};

/**
 * The key type ties this table to the light one: a role added to only one of them does not
 * compile.
 */
const dark: Record<keyof typeof light, string> = {
  paper: p.paperDark,
  card: p.cardDark,
  nested: p.nestedDark,
  trackOff: p.trackOffDark,
  line: p.lineDark,
  lineSoft: p.lineSoftDark,
  ring: p.ringDark,
  chip: p.inkDark,
  onChip: p.paperDark,
  chipInk: p.inkSecondaryDark,
  sageFill: p.sageSoftDark,
  sageInk: p.sageSoft,
  amberInk: '#E4C98A',
};

/** The palette of the current mode. */
export function useSheetColors() {
  // Both tables are made once, so the result keeps its identity until the mode changes.
  return useAppTheme().isDark ? dark : light;
}
