/** Korean written in Latin letters. */
export const isRomanQuery = (text: string): boolean => /^[a-z][a-z -]*$/i.test(text.trim());
