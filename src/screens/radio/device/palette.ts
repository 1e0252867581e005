import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useRadio } from '../state/radioStore';

export const CREAM = '#FFF9F5';
export const OLIVE = '#6C7A3A';
export const SAGE = '#708780';
export const GOLD = '#BC8A2F';
export const WINE = '#A14362';

const LIGHT = {
  bg: '#F2F3F0',
  ink: '#1D1A15',
  ink2: '#443F36',
  ink3: '#6B665B',
  mute: '#8A8474',
  line: '#ECE9E2',
  accent: '#4E655E',
  accentSoft: 'rgba(112,135,128,0.12)',
  card: 'rgba(255,255,255,0.98)',
  cardRing: 'rgba(236,233,226,0.75)',
  glass: 'rgba(255,255,255,0.9)',
  chip: 'rgba(255,255,255,0.7)',
  soft: 'rgba(29,26,21,0.04)',
  seg: '#F5F4F0',
  segOn: '#FFFFFF',
  sheet: '#FCFBF8',
  handle: '#E2DED5',
};

export type RadioPalette = typeof LIGHT;

const DARK: RadioPalette = {
  bg: '#151412',
  ink: '#F2EFE8',
  ink2: '#D2CCBF',
  ink3: '#ACA697',
  mute: '#948E80',
  line: 'rgba(255,255,255,0.08)',
  accent: '#A9C2B9',
  accentSoft: 'rgba(169,194,185,0.14)',
  card: 'rgba(34,32,29,0.96)',
  cardRing: 'rgba(255,255,255,0.07)',
  glass: 'rgba(38,36,32,0.92)',
  chip: 'rgba(48,45,41,0.82)',
  soft: 'rgba(255,255,255,0.06)',
  seg: 'rgba(255,255,255,0.06)',
  segOn: 'rgba(255,255,255,0.14)',
  sheet: '#201E1B',
  handle: 'rgba(255,255,255,0.18)',
};

export const radioPalette = (dark: boolean): RadioPalette => (dark ? DARK : LIGHT);

/** Also dark while a sleep timer runs: a white page would keep the learner awake. */
export function useNightMode(): boolean {
  const { isDark } = useAppTheme();
  return useRadio(({ deadline }) => deadline !== null) || isDark;
}

export const useRadioPalette = (): RadioPalette => radioPalette(useNightMode());

/** A six-digit colour with an opacity. */
export function alpha(color: string, opacity: number): string {
  const channels = [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
  return `rgba(${[...channels, opacity].join(',')})`;
}
