const LINES: readonly (readonly [light: string, dark: string])[] = [
  ['#3E4E86', '#8E9BD6'],
  ['#3D7A5A', '#7DBB98'],
  ['#B0573A', '#E39274'],
  ['#2C7190', '#6FB2D2'],
  ['#8A6A3A', '#CDAA74'],
  ['#85507A', '#C690BA'],
];

/** A six-digit colour at some percent; any other form stays as it is. */
export function withAlpha(color: string, percent: number): string {
  if (!/^#[\da-f]{6}$/i.test(color)) return color;
  const alpha = Math.round((Math.min(100, Math.max(0, percent)) / 100) * 255);
  return color + alpha.toString(16).padStart(2, '0');
}

/** The colours of the map, from the theme's ink. */
export const routePalette = (ink: string, isDark: boolean) => ({
  isDark,
  /** The colour of a line. */
  line: (index: number): string => LINES[index % LINES.length]?.[isDark ? 1 : 0] ?? ink,
  halo: isDark ? '#1F2026' : '#FFFFFF',
  tile: isDark ? '#26272E' : '#FFFFFF',
  strip: isDark ? '#22232A' : '#FAF9F6',
  lockedInk: isDark ? '#6F695C' : '#A8A293',
  wash: withAlpha(ink, isDark ? 8 : 5),
  dash: withAlpha(ink, isDark ? 26 : 20),
  /** The theme's ink at some percent. */
  ink: (percent: number): string => withAlpha(ink, percent),
});

export type RoutePalette = ReturnType<typeof routePalette>;

// A gate is drawn as a night sky in every theme.
export const NIGHT = '#1F2442';
export const NIGHT_CARD = '#232A4E';
export const CREAM = '#FFF9F5';
export const GOLD = '#E8C27A';
export const BRONZE = '#9C6A1A';
