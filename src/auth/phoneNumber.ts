/** The digits of a number of mainland China as the learner typed or pasted it, at most 11. */
export function chinaMobileDigits(text: string): string {
  const digits = text.replace(/\D/g, '');
  const national = digits.length > 11 ? digits.replace(/^(0086|86)/, '') : digits;
  return national.slice(0, 11);
}

/** "138 0013 8000", also while it is being typed. */
export function formatChinaMobileDisplay(text: string): string {
  const digits = chinaMobileDigits(text);
  return [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7)].filter(Boolean).join(' ');
}

export function normalizeChinaMobile(text: string): string | null {
  const digits = chinaMobileDigits(text);
  return /^1[3-9]\d{9}$/.test(digits) ? digits : null;
}
