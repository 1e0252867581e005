import type { ThemeColors } from '../../../ui/theme/colors';

/** The colours of a lesson: paper, ink and one warm tint. */
export function lessonPalette({ bg, ink, ink2, ink3, inkFaint }: ThemeColors, isDark: boolean) {
  const pick = (light: string, dark: string) => (isDark ? dark : light);
  return {
    isDark,
    ink,
    ink2,
    ink3,
    faint: inkFaint,
    bg: pick('#F8F5EF', bg),
    card: pick('#FFFFFF', '#1F2026'),
    ring: pick('#ECE6DA', '#33302A'),
    sheet: pick('#FCFBF8', '#1A1815'),
    muted: pick('#736C5F', '#8F8879'),
    roman: pick('#7A6A4F', '#B5A689'),
    tint: pick('#9C4A32', '#C8694D'),
    olive: pick('#5F6E2E', '#A9B873'),
    amber: pick('#8A5A14', '#D9A85A'),
    green: pick('#2F7A52', '#7DBB98'),
    chip: pick('#F1ECE2', '#2B2A2E'),
    soft: pick('#F6F2EA', '#24231F'),
    track: pick('#E6E0D4', '#37342E'),
    segment: pick('#EDE7DB', '#2B2A2E'),
    hairline: pick('#E6E0D4', '#37342E'),
  };
}

export type LessonPalette = ReturnType<typeof lessonPalette>;
