import { useAppTheme } from '../../ui/theme/useAppTheme';

const LIGHT = {
  card: '#FFFFFF',
  nested: '#F5F4F0',
  ink: '#1D1A15',
  inkSecondary: '#443F36',
  inkTertiary: '#6B665B',
  inkFaint: '#8A8474',
  ring: '#D9D5CC',
  sageSoft: '#E8EFED',
  sageDeep: '#4E655E',
  /** Text on the sage fill and on a feature's own colour. */
  onFill: '#FFF9F5',
};

const DARK: typeof LIGHT = {
  card: '#22201D',
  nested: '#2A2723',
  ink: '#F3EEE4',
  inkSecondary: '#CFC6B6',
  inkTertiary: '#A39989',
  inkFaint: '#8A8274',
  ring: '#5C564C',
  sageSoft: '#24302C',
  sageDeep: '#A8C2B8',
  onFill: '#FFF9F5',
};

/** News of a release look the same whatever wallpaper is chosen. */
export const useReleasePalette = () => (useAppTheme().isDark ? DARK : LIGHT);
