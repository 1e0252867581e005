/** The colours that only the sign-in surfaces have. */
export interface AuthSurfacePalette {
  accent: string;
  link: string;
  onAccent: string;
  pageBase: string;
  chipFill: string;
  panelFill: string;
  panelSheetFill: string;
  panelBorder: string;
  fieldFill: string;
  fieldBorder: string;
  chromeFill: string;
  line: string;
  inkFaint: string;
  muted: string;
  warning: string;
  disabledFill: string;
  placeholder: string;
}

const light: AuthSurfacePalette = {
  accent: '#708780',
  link: '#4E655E',
  onAccent: '#FFF9F5',
  pageBase: '#F5F4F0',
  chipFill: 'rgba(252,251,248,0.8)',
  panelFill: 'rgba(245,244,240,0.92)',
  panelSheetFill: '#F5F4F0',
  panelBorder: 'rgba(255,255,255,0.7)',
  fieldFill: '#FFFFFF',
  fieldBorder: '#ECE9E2',
  chromeFill: '#FFFFFF',
  line: '#ECE9E2',
  inkFaint: '#8A8474',
  muted: '#A39D8F',
  warning: '#8A6A3F',
  disabledFill: '#E2DFD8',
  placeholder: '#B9B3A6',
};

const dark: AuthSurfacePalette = {
  accent: '#8AA59C',
  link: '#A8C2B8',
  onAccent: '#14120E',
  pageBase: '#17140F',
  chipFill: 'rgba(255,255,255,0.10)',
  panelFill: 'rgba(28,27,23,0.92)',
  panelSheetFill: '#1C1B17',
  panelBorder: 'rgba(255,255,255,0.16)',
  fieldFill: '#2A2C33',
  fieldBorder: 'rgba(255,255,255,0.14)',
  chromeFill: 'rgba(255,255,255,0.10)',
  line: 'rgba(255,255,255,0.12)',
  inkFaint: '#7A7366',
  muted: '#6E675B',
  warning: '#E3C59A',
  disabledFill: 'rgba(255,255,255,0.08)',
  placeholder: '#6E675B',
};

export const authSurface = (isDark: boolean): AuthSurfacePalette => (isDark ? dark : light);

/** A six-digit colour with an alpha; other forms stay as they are. */
export function withAlpha(color: string, alpha: number): string {
  if (!/^#[\da-f]{6}$/i.test(color)) return color;
  const value = Number.parseInt(color.slice(1), 16);
  return `rgba(${[value >> 16, (value >> 8) & 255, value & 255, alpha].join(',')})`;
}
