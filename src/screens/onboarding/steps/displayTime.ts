/** A stored time with both digits of its hour. */
export function displayTime(time: string): string {
  const [hour = '', minutes = '00'] = time.split(':');
  return `${hour.padStart(2, '0')}:${minutes}`;
}
