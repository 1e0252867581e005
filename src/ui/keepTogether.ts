/**
 * The Chinese font draws ’ as wide as a character, which would tear “l’hôtel” and “I’m” apart. The replacement keeps
 * the length of the text.
 */
export const keepTogether = (text: string): string => text.replace(/([a-zà-öø-ÿœ])’/gi, "$1'");
