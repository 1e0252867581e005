/** The characters of a text that take a place in its guide. */
export const visibleChars = (text: string): string[] => [...text.normalize('NFC').replace(/\s/g, '')];
