import { hairline } from './theme/scales';

/** The translucent face of small round controls. */
export const glassControlStyle = (isDark: boolean) => ({
  backgroundColor: isDark ? 'rgba(58,58,62,0.62)' : 'rgba(250,250,250,0.72)',
  borderWidth: hairline,
  borderColor: isDark ? 'rgba(255,255,255,0.1)' : 'rgba(0,0,0,0.06)',
  boxShadow: isDark ? '0px 2px 8px rgba(0,0,0,0.22)' : '0px 2px 8px rgba(22,24,30,0.09)',
});
