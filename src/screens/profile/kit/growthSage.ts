import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** The colours of the progress pages; a wallpaper does not change them. */
export interface GrowthSagePalette {
  sage: string;
  sageInk: string;
  onFill: string;
  chip: string;
  overdue: string;
}

const LIGHT: GrowthSagePalette = {
  sage: '#708780',
  sageInk: '#4E655E',
  onFill: '#FFF9F5',
  chip: '#F5F4F0',
  overdue: '#C0503A',
};
const DARK: GrowthSagePalette = {
  sage: '#8AA59C',
  sageInk: '#A8C2B8',
  onFill: '#14120E',
  chip: 'rgba(243,238,228,0.06)',
  overdue: '#C0503A',
};

export const useGrowthSage = (): GrowthSagePalette => (useAppTheme().isDark ? DARK : LIGHT);
