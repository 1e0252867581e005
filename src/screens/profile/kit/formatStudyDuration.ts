/** 59s, 59m, 1.5h, 12h */
export function formatStudyDuration(seconds: number): string {
  if (seconds < 60) return `${Math.floor(seconds)}s`;
  if (seconds < 3600) return `${Math.floor(seconds / 60)}m`;
  const hours = seconds / 3600;
  return hours < 10 ? `${hours.toFixed(1)}h` : `${Math.floor(hours)}h`;
}

/** 12,345 */
export const grouped = (count: number): string => Math.round(count).toLocaleString('en-US');
