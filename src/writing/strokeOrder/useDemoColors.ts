import { useAppTheme } from '../../ui/theme/useAppTheme';

/** What a stroke's state looks like: being written, written, still to come. */
export function useDemoColors() {
  const { isDark, colors } = useAppTheme();
  return {
    current: colors.accentInk,
    onCurrent: colors.onAccent,
    done: colors.ink,
    faint: isDark ? 'rgba(255,255,255,0.12)' : 'rgba(29,26,21,0.10)',
    copybook: isDark ? 'rgba(255,255,255,0.08)' : 'rgba(29,26,21,0.07)',
    muted: isDark ? '#7D776B' : '#A39D8E',
    raised: isDark ? '#34312B' : '#FFFFFF',
  };
}
