/** 7 as “07”. A text stays as it is. */
export const twoDigits = (value: number | string): string =>
  typeof value === 'number' ? String(value).padStart(2, '0') : value;
