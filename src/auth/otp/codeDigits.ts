export const CODE_LENGTH = 6;

/** The digits of a typed or pasted code; separators and what is too much fall away. */
export const codeDigits = (text: string): string => text.replace(/\D/g, '').slice(0, CODE_LENGTH);

export function maskedPhone(phone: string): string {
  const digits = phone.slice(0, 11);
  return digits.length < 11 ? digits : `${digits.slice(0, 3)}****${digits.slice(7)}`;
}
